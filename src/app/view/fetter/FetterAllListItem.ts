import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import { FetterSlot } from './FetterSlot';

export interface FetterAllListItem extends Nodes<'fetter/FetterAllListItem'> {}

export class FetterAllListItem extends ItemBox<number> {
  protected override dataChanged(): void {
    const { type, name, des, back, outLine } = C.HeroFetterTypeCfg[this.item]!;
    this.img_bg.src = PathMgr.getAImages(`fetter/${back}`);
    this.lbl_name.text = name ? L.getLan(name) : '';
    this.lbl_des.text = des ? L.getLan(des) : '';
    this.lbl_name.strokeColor = this.lbl_des.strokeColor = `#${outLine}`;
    FetterSlot.fill(this.box_slots, { type });
  }
}
