import { ItemBox } from '#core/component/ItemBox';
import type { SkillGain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { attrName, gainText } from './gainTexts';

export interface GuildSkillMaxAttrItem extends Nodes<'guild/skill/GuildSkillMaxAttr'> {}

/** An attribute of a skill at its highest level. */
export class GuildSkillMaxAttrItem extends ItemBox<{ entry: SkillGain; level: number }> {
  protected override dataChanged(): void {
    const { entry, level } = this.item;
    this.lbl_name.text = attrName(entry.attr);
    this.lbl_value.text = `+${gainText(entry, level)}`;
  }
}
