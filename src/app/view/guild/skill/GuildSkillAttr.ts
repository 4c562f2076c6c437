import { AComponent } from '#core/component/AComponent';
import type { SkillGain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { attrName, gainText } from './gainTexts';

export interface GuildSkillAttr extends Nodes<'guild/skill/GuildSkillAttr'> {}

/** An attribute of the selected skill: its gain now, and at the next level. */
export class GuildSkillAttr extends AComponent {
  show(entry: SkillGain, level: number): void {
    const { lbl_name, lbl_now, lbl_next } = this;
    lbl_name.text = attrName(entry.attr);
    lbl_now.text = gainText(entry, level);
    lbl_next.text = gainText(entry, level + 1);
  }
}
