import { showPrizeLight } from '#app/components/icon/prizeLight';
import { Offer, type Price, payDot } from '#app/components/offers/Offer';
import { MsgTips } from '#app/components/pop/MsgTips';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Pointer } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { TriggerGType } from '#enums/offers';
import type { MsgPackData } from '#formats/messages/offers';
import type { Nodes } from '#generated/nodes';

export interface TriggerGiftView extends Nodes<'triggerGift/TriggerGiftView'> {}

interface GiftPageData {
  /** Without it the page stands alone, and shows the first gift. */
  data?: MsgPackData;
  isSysPop?: boolean;
}

/** How far the light behind a reward may reach beyond it. */
const LIGHT_ROOM = 70;
const TEXT_PURCHASES_LEFT = 1805003;
const TEXT_SOLD_OUT = 1805007;

function priceOf(gift: MsgPackData): Price {
  const { shopId, disShopId } = C.SparkGiftCfg[gift.id]!;
  const isDiscounted = disShopId > 0 && TriggerGiftData.discountEndOf(gift) > TimeUtils.getServerTime();
  return isDiscounted ? { goodsId: disShopId, fullGoodsId: shopId } : { goodsId: shopId };
}

/** The page of one triggered gift. */
export class TriggerGiftView extends AView<GiftPageData | undefined> {
  /** The store's last record of the gift. It stays when the store drops the gift. */
  private gift?: MsgPackData;
  private offer?: Offer;
  private isOnShow = false;

  protected override onCreate(): void {
    const given = this.viewInfo?.data?.data;
    this.gift = given ?? TriggerGiftData.sortedGifts[0];
    this.isOnShow ||= !given;
    this.btn_buy.on('click', this, this.onBuy);
    this.rewards.headroom = LIGHT_ROOM;
    this.updateView();
  }

  protected override doDestroy(): void {
    TriggerGiftData.clearDeletGift();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TriggerGiftUpdate];
  }

  override handleMessage(): void {
    this.updateView();
  }

  tabShow(): void {
    this.isOnShow = true;
    if (this.offer) payDot(this, [this.offer]);
  }

  tabHide(): void {
    this.isOnShow = false;
  }

  private updateView(): void {
    const gift = this.gift && (TriggerGiftData.getGift(this.gift.id) ?? this.gift);
    const row = gift && C.SparkGiftCfg[gift.id];
    this.box_main.visible = Boolean(row);
    if (!gift || !row) return;
    this.gift = gift;
    TriggerGiftData.removeNewGift(gift.id);
    this.img_bg.src = PathMgr.getAImages(`triggerGift/${row.bg}`);
    this.lbl_star.text = row.type === TriggerGType.Grow ? `${row.star}星英雄专属` : '';
    this.rewards.show(row.reward);
    for (const [i, icon] of this.rewards.icons.entries()) showPrizeLight(icon, row.tx.includes(i + 1));
    this.lbl_left.text = L.getLanFM(TEXT_PURCHASES_LEFT, row.limit - gift.buyNum);
    this.lbl_time.start(TriggerGiftData.endOf(gift), { onEnd: () => this.updateView() });
    this.btn_buy.gray = TriggerGiftData.isOutDate(gift) || TriggerGiftData.isOutNum(gift);
    this.showPrice(gift);
  }

  private showPrice(gift: MsgPackData): void {
    const isSysPop = this.viewInfo?.data?.isSysPop;
    this.offer = new Offer({ funId: EFuncType.TriggerGift, cfgId: gift.id, isSysPop, price: () => priceOf(gift) });
    const { goodsId, fullGoodsId } = this.offer.price;
    this.box_discount.visible = fullGoodsId !== undefined;
    if (fullGoodsId === undefined) {
      this.btn_buy.setDiscount(goodsId);
      this.lbl_discount.stop();
    } else {
      this.btn_buy.setDiscount(fullGoodsId, goodsId);
      this.lbl_discount.start(TriggerGiftData.discountEndOf(gift), { onEnd: () => this.updateView() });
    }
    if (this.isOnShow) payDot(this, [this.offer]);
  }

  private onBuy({ hasMoved }: Pointer): void {
    const { gift } = this;
    // A finger that has dragged the page buys nothing when it lifts.
    if (!gift || hasMoved) return;
    if (TriggerGiftData.isOutNum(gift)) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
    else if (TriggerGiftData.isOutDate(gift)) MsgTips.tipsError('礼包已过期');
    else if (!TriggerGiftData.getGift(gift.id)) MsgTips.tipsError('礼包已失效');
    else this.offer?.buy(() => this.updateView());
  }
}
