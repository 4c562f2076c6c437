import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { ActGiftData } from '#app/data/ActGiftData';
import type { Coupon } from '#app/data/item/coupons';
import { ActGiftModel } from '#app/model/ActGiftModel';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Gift } from './GiftItem';
import { GiftPage } from './GiftPage';

type Row = Cfg<'WeekGiftCfg'>;

const TEXT_LEFT = 6101004;

const offerOf = (row: Row, coupon?: Partial<Coupon>): Offer =>
  new Offer({ funId: EFuncType.WeekGift, cfgId: row.id, price: () => couponPrice(row, coupon) });

/** Packs with a limit for each period. */
export class WeekGiftView extends GiftPage<Row> {
  protected readonly updateEvent = EEvent.Activity_WeekGift;

  protected override onCreate(): void {
    this.bgcomp.showDesc = false;
  }

  override onRefresh(): void {
    super.onRefresh(false);
  }

  protected updateView(): void {
    const { activityId } = this;
    const packs = this.configList.flatMap(row => {
      const cell = ActGiftData.getWeekGiftData(activityId, row.id);
      return cell ? [{ row, left: cell.leftTimes }] : [];
    });
    this.list.update(
      packs.map(
        ({ row, left }): Gift => ({
          activityId,
          offer: offerOf(row, this.coupon),
          rewards: row.reward,
          left,
          leftText: TEXT_LEFT,
          vipExp: row.exp,
          take: row.shopId ? undefined : () => ActGiftModel.GetWeekRechargeAwardReq(activityId, row.id),
          redraw: () => this.updateView(),
        }),
      ),
    );
    // The report ignores the coupon that opened the window.
    payDot(
      this,
      packs.filter(({ row, left }) => row.shopId && left > 0).map(({ row }) => offerOf(row)),
    );
    this.updateRedPoint();
  }
}
