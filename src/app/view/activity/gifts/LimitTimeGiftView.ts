import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EActValueType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { checkRunning } from '../checkRunning';
import { highlighted } from '../tiers/highlighted';

export interface LimitTimeGiftView extends Nodes<'activity/limitTimeGift/LimitTimeGiftView'> {}

/** One pack for the time of the activity. The page stays after the end, but sells no more. */
export class LimitTimeGiftView extends ActivityBase<Cfg<'BusActRecGiftCfg'>> {
  private buyNum = 0;

  protected override onCreate(): void {
    this.m_imgBg.src = this.bgSkinPath;
    this.m_lblDesc.text = L.getLan(this.getBusActCfgValue(EActValueType.LangId));
    this.m_ListReward.show(this.config?.reward ?? []);
    this.btn_buy.mayBuy = () => checkRunning(this.activityId);
  }

  override onTabSelect(): void {
    this.runTimer();
  }

  override onRefresh(): void {
    super.onRefresh();
    this.showOffer();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_1324000]: body => {
        // It names no activity, and the page of another limited gift may be shown.
        if (!this.parent) return;
        this.buyNum = body.buyNum ?? 0;
        this.showOffer();
      },
    };
  }

  protected override updateTimer(): void {
    const left = this.endTimeDiff;
    this.m_lblTime.text = left > 0 ? TimeUtils.format2(left, true) : '';
    if (left <= 0) this.removeTimer();
  }

  private showOffer(): void {
    const row = this.config;
    if (!row) return;
    const isBought = this.buyNum > 0;
    const price = () => (isBought ? { goodsId: row.shopId } : couponPrice(row));
    const offer = new Offer({ funId: EFuncType.LimitGift, cfgId: row.id, actId: this.activityId, price });
    this.btn_buy.show(offer, () => this.showOffer());
    this.btn_buy.enabled = !isBought;
    this.showLimit(Math.max(0, row.lim - this.buyNum), isBought);
    if (!isBought) payDot(this, [offer]);
  }

  protected showLimit(left: number, isBought: boolean): void {
    this.lbl_limit.text = `限购：${highlighted(left, isBought ? '#e01b06' : '#008409')}`;
  }
}
