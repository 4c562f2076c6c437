import { VipData } from '#app/data/VipData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { VipTaskState } from '#enums/vip';
import type { Nodes } from '#generated/nodes';

export interface VipLevelItem extends Nodes<'vip/VipLevelItem'> {}

/** A level in the VIP tab's list. */
export class VipLevelItem extends ItemBox<number> {
  protected override dataChanged(): void {
    const level = this.item;
    this.lbl_level.text = `VIP${level}`;
    this.lbl_des.text = L.getLan(C.VIPCfg[level]?.extraDes ?? 0);
    this.img_red.visible = VipData.getLevelReward(level) === VipTaskState.Get;
  }

  protected override showSelected(selected: boolean): void {
    this.img_bg.src = PathMgr.getRes(selected ? 'vip/selectBg.png' : 'vip/taskBg.png');
  }
}
