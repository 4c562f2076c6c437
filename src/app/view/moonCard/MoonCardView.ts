import { payDot } from '#app/components/offers/Offer';
import type { Coupon } from '#app/data/item/coupons';
import type { TabParams } from '#app/manager/activity/ActivityTab';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { ItemModel } from '#app/model/ItemModel';
import { MoonCardModel } from '#app/model/MoonCardModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface MoonCardView extends Nodes<'moonCard/MoonCardView'> {}

/** The tab of the two month cards. */
export class MoonCardView extends AView<TabParams<Coupon> | undefined> {
  private isDrawn = false;

  protected override onCreate(): void {
    LocalSaveData.setDayLimit(EFuncType.MoonCard);
    MoonCardModel.MonthCardInfoReq();
  }

  /** The tab may have been opened again, with another coupon. */
  override onRefresh(): void {
    if (this.isDrawn) this.showCards();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.MoonCardData, EEvent.VipUp, ItemModel.ItemChange];
  }

  override handleMessage(name: string): void {
    this.showCards();
    if (name === EEvent.MoonCardData) RedPointMgr.updateRedPoint(EFuncType.MoonCard);
  }

  private showCards(): void {
    this.isDrawn = true;
    const offers = [this.card1, this.card2].flatMap((card, i) => {
      const row = C.MonthCfg[i + 1];
      card.visible = Boolean(row);
      return row ? card.show(row, this.viewInfo?.data?.ext) : [];
    });
    payDot(this, offers);
  }
}
