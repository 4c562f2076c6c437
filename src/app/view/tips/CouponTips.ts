import { ItemTimeLimit } from '#app/components/extend/ItemTimeLimit';
import { ItemData } from '#app/data/ItemData';
import { heldOf } from '#app/data/item/props';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { TipsCard } from './TipsCard';

export interface CouponTips extends Nodes<'tips/CouponTips'> {}

/** The card of a coupon, opened with its prop id. */
export class CouponTips extends TipsCard<number> {
  override $viewName = 'CouponTips';

  protected override onCreate(): void {
    super.onCreate();
    const id = this.data;
    const row = C.PropCfg[id];
    if (!row) return;
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(RoleAttrEnum.Prop, id, 0);
    this.showName(L.getLan(row.name), ItemData.getColorByQua(row.quality, true));
    this.lbl_num.text = `拥有：${ItemData.getPropNum(id)}`;
    this.lbl_des.text = row.des ? L.getLan(row.des) : '';
    this.offer(this.btn_2, '前往使用', () => ports.activities.openFunction(row.value[0].func));
    this.addPaths(row.getPath);
    this.countDown(id);
  }

  private countDown(id: number): void {
    const latest = heldOf(ItemData.propData, id).at(-1);
    if (!latest || latest.overDueTime <= TimeUtils.getServerTime()) return;
    const clock = new ItemTimeLimit(latest.overDueTime, latest.propCode, id);
    clock.visible = false;
    clock.timerCb = (seconds: number) => {
      this.lbl_time.text = seconds > 0 ? `${TimeUtils.format2(seconds, true)}后过期` : '已过期';
    };
    this.lbl_time.visible = true;
    this.addChild(clock);
  }
}
