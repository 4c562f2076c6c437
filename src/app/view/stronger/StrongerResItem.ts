import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { FoldRow } from './FoldRow';
import { StrongerResItemS } from './StrongerResItemS';

export interface StrongerResItem extends Nodes<'stronger/StrongerResItem'> {}

const WAY_STEP = 160;
const WAY_GAP = 10;

/** A kind of resource, which unfolds the ways to get it. */
export class StrongerResItem extends FoldRow<Cfg<'StrengthzyCfg'>> {
  setData({ id, img1, typenId, des1Id }: Cfg<'StrengthzyCfg'>): void {
    this.img_icon.src = PathMgr.getPropIcon(img1);
    this.lbl_title.text = L.getLan(typenId);
    this.lbl_des.text = L.getLan(des1Id);
    for (const [i, way] of rowsOf(C.StrengthzytjCfg)
      .filter(({ type }) => type === id)
      .entries()) {
      const cell = this.box_detail.addChild(new StrongerResItemS());
      cell.y = i * WAY_STEP;
      cell.updateCell(way);
    }
    this.box_detail.height = this.detailHeight;
  }

  protected get detailHeight(): number {
    return Math.max(0, this.box_detail.numChildren * WAY_STEP - WAY_GAP);
  }
}
