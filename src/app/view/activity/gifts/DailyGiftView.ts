import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { ActGiftData } from '#app/data/ActGiftData';
import { ActGiftModel } from '#app/model/ActGiftModel';
import { GameConst } from '#client/GameConst';
import type { NotificationName } from '#core/notifications';
import { DAILY_GIFT_STEPS, EActivityType, EActRowType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { Gift } from './GiftItem';
import { GiftPage } from './GiftPage';

export interface DailyGiftView
  extends Pick<Nodes<'activity/dailyGift/DailyGiftView'>, 'list_track' | 'rewards' | 'img_given' | 'lbl_reset'> {}

type Row = Cfg<'DailyGiftCfg'>;

const TEXT_LEFT = 6207005;

/** Packs with a limit for each day, and a track of purchases that leads to a prize. */
export class DailyGiftView extends GiftPage<Row> {
  protected readonly updateEvent = EEvent.DailyInfoResp;

  protected override onCreate(): void {
    Object.assign(this.bgcomp, { showDesc: false, showTime: false });
    this.showTrack();
  }

  /** It has no countdown. */
  override onTabSelect(): void {}

  /** The track stands between the header and the list. */
  protected override updateCompPos(): void {}

  override getObservers(): NotificationName[] {
    return [...super.getObservers(), EEvent.DailyGetResp];
  }

  protected updateView(): void {
    const packs = ActGiftData.getDailyRows(this.configList, EActRowType.Single).sort((a, b) => a.shopId - b.shopId);
    const gifts = packs.map(row => this.giftOf(row));
    this.list.update(gifts);
    this.rewards.show(ActGiftData.getDailyRows(this.configList, EActRowType.Overall).at(-1)?.buy ?? []);
    this.img_given.visible = ActGiftData.isReward;
    this.showTrack();
    payDot(
      this,
      gifts.filter(({ left, take }) => left > 0 && !take).map(({ offer }) => offer),
    );
    this.sendRedPointCheck();
  }

  private giftOf(row: Row): Gift {
    const { id, busActId, shopId, buy, vipExp } = row;
    const { coupon } = this;
    return {
      activityId: busActId,
      offer: new Offer({
        funId: EActivityType.DailyGift,
        cfgId: id,
        actId: busActId,
        price: () => couponPrice(row, coupon),
      }),
      rewards: buy,
      left: ActGiftData.getDailyLeft(row),
      leftText: TEXT_LEFT,
      vipExp,
      isLocked: !GameConst.isCanPayAct(),
      take: shopId ? undefined : () => ActGiftModel.RewardReq(busActId),
      redraw: () => this.updateView(),
    };
  }

  private showTrack(): void {
    const position = ((ActGiftData.dailyGiftPurNum - 1) % DAILY_GIFT_STEPS) + 1;
    this.list_track.update(Array.from({ length: DAILY_GIFT_STEPS }, (_, i) => ({ step: i + 1, position })));
    this.lbl_reset.visible = position === DAILY_GIFT_STEPS;
  }
}
