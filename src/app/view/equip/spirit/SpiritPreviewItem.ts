import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import { showSkill } from './casting';

export interface SpiritPreviewItem extends Nodes<'equip/spirit/SpiritPreviewItem'> {}

interface PreviewRow {
  level: number;
  skillId: number;
  isCurrent: boolean;
}

const LEAST_HEIGHT = 154;
const ROOM_BELOW_TEXT = 20;

/** One casting level of a part. It is as high as its text. */
export class SpiritPreviewItem extends ItemBox<PreviewRow> {
  protected override dataChanged(): void {
    const { level, skillId, isCurrent } = this.item;
    this.lbl_title.text = `铸魂${level}级`;
    this.lbl_desc.text = showSkill(this.skill, skillId).desc;
    this.lbl_desc.color = isCurrent ? '#5dd035' : '#ffffff';
    this.height = Math.max(LEAST_HEIGHT, Math.ceil(this.lbl_desc.y + this.lbl_desc.height + ROOM_BELOW_TEXT));
  }
}
