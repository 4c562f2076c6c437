import { payDot } from '#app/components/offers/Offer';
import { ChargeData } from '#app/data/ChargeData';
import type { Coupon } from '#app/data/item/coupons';
import type { TabParams } from '#app/manager/activity/ActivityTab';
import { ChargeModel } from '#app/model/ChargeModel';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { type ChargeCard, offerOf } from './ChargeItem';

export interface ChargeView extends Nodes<'charge/ChargeView'> {}

/** The tab that sells diamonds. */
export class ChargeView extends AView<TabParams<Coupon> | undefined> {
  protected override onCreate(): void {
    ChargeModel.RechargeInfoReq();
  }

  /** The tab may have been opened again, with another coupon. */
  override onRefresh(): void {
    if (this.list.array.length) this.updataList();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ChargeInfo, EEvent.ChargeInfoUpd, EEvent.onPropertyUpdate, ItemModel.ItemChange];
  }

  override handleMessage(): void {
    this.updataList();
  }

  private updataList(): void {
    const coupon = this.viewInfo?.data?.ext;
    const cards = ChargeData.chargeList.flatMap((tier): ChargeCard[] => (tier ? [{ ...tier, coupon }] : []));
    this.list.update(cards);
    payDot(this, cards.map(offerOf));
  }
}
