import { MsgTips } from '#app/components/pop/MsgTips';
import { ChargeData, type CouponChoice, type OfferRow, ORDER_LOCK_MS } from '#app/data/ChargeData';
import { ItemData } from '#app/data/ItemData';
import type { Coupon } from '#app/data/item/coupons';
import { PayUtils } from '#app/utils/PayUtils';
import { type ChargeDot, EDotTriggerType, EPayDotType } from '#client/net/DotPlatformUtils';
import type { AView } from '#core/base/AView';
import { TimeUtils } from '#core/utils/TimeUtils';

export interface Price {
  /** The goods to buy. */
  goodsId: number;
  /** The goods at the full price, where `goodsId` is discounted. */
  fullGoodsId?: number;
  /** The prop id of the coupon that discounts it. */
  couponId?: number;
}

interface OfferOptions {
  funId: number;
  /** The offer's row in the table of its function. */
  cfgId: number;
  actId?: number;
  /** The game opened the offer by itself. */
  isSysPop?: boolean;
  /** Works out the price as it is now. */
  price: () => Price;
}

/** An offer for real money, at the price that it had when it was drawn. Make a new one at each redraw. */
export class Offer {
  readonly price: Price;

  constructor(private readonly options: OfferOptions) {
    this.price = options.price();
  }

  private get triggerType(): EDotTriggerType {
    return this.options.isSysPop ? EDotTriggerType.AutoOpen : EDotTriggerType.ClickOpen;
  }

  /** Orders the goods whose price was drawn. If a coupon or a discount has run out since, it only calls `redraw`. */
  buy(redraw: () => void): void {
    const { funId, cfgId, actId, price } = this.options;
    if (price().goodsId !== this.price.goodsId) {
      redraw();
      return;
    }
    const now = TimeUtils.getServerTimeMill();
    if (PayUtils.isOrdering || Math.abs(now - ChargeData.lastOrderMs) < ORDER_LOCK_MS) {
      MsgTips.tipsError('点的太快了');
      return;
    }
    ChargeData.lastOrderMs = now;
    PayUtils.callRecharge(this.price.goodsId, funId, cfgId, actId, this.triggerType);
  }

  /** The report that the player has seen it. */
  get showDot(): ChargeDot {
    const { funId, cfgId, actId } = this.options;
    const { goodsId } = this.price;
    const money = Math.round(100 * ChargeData.getRmb(goodsId));
    return { type: EPayDotType.Show, triggerType: this.triggerType, goodsId, money, cfgId, funId, actId };
  }
}

/** Reports offers as seen, once in the life of a view. */
export function payDot(view: AView, offers: readonly Offer[]): void {
  if (offers.length && view.startPayDotCount()) PayUtils.payReport(offers.map(({ showDot }) => showDot));
}

/** "￥30", or "￥0" for the goods 0 of free packs. */
export const priceText = (goodsId: number): string => `￥${ChargeData.getRmb(goodsId)}`;

/** The price of a row with the cheapest held coupon. The coupon that the offer was opened with wins over that one. */
export function couponPrice(row: OfferRow, opener?: Partial<Coupon>): Price {
  const choice = openerChoice(row, opener) ?? ChargeData.checkCoupon(row);
  if (!choice) return { goodsId: row.shopId };
  return { goodsId: choice.shopId, fullGoodsId: row.shopId, couponId: choice.disItemId };
}

function openerChoice({ disItemId = [], disShopId = [] }: OfferRow, coupon?: Partial<Coupon>): CouponChoice | null {
  if (!coupon?.id || !ItemData.haveProp(coupon.propCode ?? 0)) return null;
  if (coupon.overDueTime && coupon.overDueTime <= TimeUtils.getServerTime()) return null;
  const shopId = disShopId[disItemId.lastIndexOf(coupon.id)];
  return shopId ? { shopId, disItemId: coupon.id } : null;
}
