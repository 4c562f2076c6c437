import { ItemTimeLimit } from '#app/components/extend/ItemTimeLimit';
import { itemLook } from '#app/components/icon/itemLook';
import { ChargeData } from '#app/data/ChargeData';
import { ItemData } from '#app/data/ItemData';
import { type Coupon, sellingTableOf, targetOf } from '#app/data/item/coupons';
import { heldOf } from '#app/data/item/props';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface CouponView extends Nodes<'charge/CouponView'> {}

const TEXT_USE = 6101005;
const TEXT_TIME_LEFT = 6101009;

/** The main screen's card that points out one coupon. Closing it brings the next one of the item store's queue. */
export class CouponView extends AView {
  couponData: Coupon | null = null;
  private timeLimit: ItemTimeLimit | null = null;

  protected override onCreate(): void {
    this.btn_go.on('click', this, this.goClick);
    this.btn_close.on('click', this, this.closeSelf);
    this.img_icon.on('click', this, this.couponTips);
  }

  override getObservers(): NotificationName[] {
    return [ItemModel.ItemChange];
  }

  override handleMessage(): void {
    this.checkExist();
  }

  /** Shows `couponData`. One that expired in the queue, or whose offer is not on sale, is skipped for the next one. */
  initView(): void {
    const coupon = this.couponData!;
    const row = ChargeData.getCouponCfg(coupon.propId);
    const hasExpired = coupon.overDueTime > 0 && coupon.overDueTime <= TimeUtils.getServerTime();
    if (!row || hasExpired || !sellingTableOf(targetOf(coupon)?.func ?? 0)) {
      this.closeSelf();
      return;
    }
    this.visible = true;
    this.img_icon.src = itemLook({ attr: RoleAttrEnum.Prop, id: row.id, num: 0 })?.picture ?? '';
    this.lbl_des.text = L.getLanFM(TEXT_USE, L.getLan(row.name));
    this.stopCounting();
    if (!coupon.overDueTime) return;
    this.timeLimit = new ItemTimeLimit(coupon.overDueTime, coupon.propCode, coupon.propId);
    this.timeLimit.timerCb = left => this.countTime(left);
    this.addChild(this.timeLimit);
  }

  private stopCounting(): void {
    this.lbl_time.text = '';
    this.timeLimit?.destroy();
    this.timeLimit = null;
  }

  private countTime(left: number): void {
    if (left > 0) this.lbl_time.text = L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format2(left, true));
    else this.checkExist(true);
  }

  private checkExist(hasExpired = false): void {
    if (this.couponData && (hasExpired || !ItemData.haveProp(this.couponData.propCode))) this.closeSelf();
  }

  private couponTips(): void {
    const id = this.couponData?.propId ?? 0;
    const unit = heldOf(ItemData.propData, id).at(-1);
    if (unit) R.notifyView(EEvent.ItemInfo, { data: { ...unit, id, attr: RoleAttrEnum.Prop } });
  }

  private goClick(): void {
    const jumps = ChargeData.getCouponCfg(this.couponData?.propId ?? 0)?.interid ?? [];
    if (jumps.length) FuncUtils.funJump2Arr(jumps, this.couponData);
    this.closeSelf();
  }

  private closeSelf(): void {
    this.visible = false;
    this.couponData = null;
    this.stopCounting();
    ItemData.showCoupons();
  }
}
