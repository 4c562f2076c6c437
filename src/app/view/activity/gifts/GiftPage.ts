import type { Coupon } from '#app/data/item/coupons';
import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { ActivityModel } from '#app/model/ActivityModel';
import { ItemModel } from '#app/model/ItemModel';
import type { NotificationName } from '#core/notifications';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { TierPage } from '../tiers/TierPage';

/** A purchase changes several properties, one after the other. */
const BURST_MS = 200;

/** Base of the pages that list gift packs. The window may have been opened with a coupon. */
export abstract class GiftPage<Row extends KindRow> extends TierPage<Row, Partial<Coupon>> {
  protected get coupon(): Partial<Coupon> | undefined {
    return this.viewInfo?.data?.ext;
  }

  /** Coupons may come and go with the items. */
  override getObservers(): NotificationName[] {
    return [this.updateEvent, ItemModel.ItemChange, EEvent.onPropertyUpdate];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.onPropertyUpdate) timers.once(BURST_MS, this, this.askAgain);
    else super.handleMessage(name);
  }

  /** The server does not send what is left after a purchase. */
  private askAgain(): void {
    if (ActivityOpen.checkActIsOpenById(this.activityId)) ActivityModel.RequestActivityData(this.activityId);
  }
}
