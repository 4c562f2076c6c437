import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import { showSkill } from './casting';

export interface SpiritPreviewItem extends Nodes<'equip/spirit/SpiritPreviewItem'> {}

export interface PreviewRow {
  level: number;
  skillId: number;
  isCurrent: boolean;
}

export class SpiritPreviewItem extends ItemBox<PreviewRow> {
  protected override dataChanged(): void {
    const { level, skillId, isCurrent } = this.item;
    this.lbl_title.text = `铸魂${level}级`;
    this.lbl_desc.text = showSkill(this.skill, skillId).desc;
    this.lbl_desc.color = isCurrent ? '#5dd035' : '#ffffff';
  }
}
