import { ShengWuData } from '#app/data/ShengWuData';
import { attrName, attrValue } from '#app/utils/attrText';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface ShengWuPreviewListItem extends Nodes<'shengWu/ShengWuPreviewListItem'> {}

export interface PreviewGrade {
  camp: number;
  grade: number;
  isReached: boolean;
}

const TEXT_GRADE = 2200009;
const REACHED = { color: '#5dd035', stroke: 1, strokeColor: '#1d5210' };
const AHEAD = { color: '#666666', stroke: 0 };

export class ShengWuPreviewListItem extends ItemBox<PreviewGrade> {
  protected override dataChanged(): void {
    const { camp, grade, isReached } = this.item;
    const gains = ShengWuData.getAdvanceConfig(camp, grade)?.attr ?? [];
    this.img_relic.src = PathMgr.getUnRes(`shengWu/relic_${camp}.png`);
    this.img_relic.gray = !isReached;
    this.lbl_title.text = L.getLanFM(TEXT_GRADE, ShengWuData.getNameByCamp(camp), grade);
    for (const i of [0, 1, 2, 3] as const) {
      const gain = gains[i];
      this[`lbl_name${i}`].text = gain ? attrName(gain) : '';
      this[`lbl_value${i}`].text = gain ? attrValue(gain) : '';
      Object.assign(this[`lbl_value${i}`], isReached ? REACHED : AHEAD);
    }
  }
}
