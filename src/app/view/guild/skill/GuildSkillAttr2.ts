import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface GuildSkillAttr2 extends Nodes<'guild/skill/GuildSkillAttr2'> {}

/** A line of the all-attributes page. */
export class GuildSkillAttr2 extends AComponent {
  set text(text: string) {
    this.lbl_text.text = text;
  }
}
