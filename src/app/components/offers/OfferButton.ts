import { setEnabled } from '#app/components/base/setEnabled';
import { ChargeData } from '#app/data/ChargeData';
import { AComponent } from '#core/component/AComponent';
import { subjects } from '#engine';
import type { Nodes } from '#generated/nodes';
import { type Offer, priceText } from './Offer';

export interface OfferButton extends Nodes<'charge/OfferButton'> {}

/** Shows the price of an offer, and buys it. A discount shows above the button: the coupon, and the full price. */
export class OfferButton extends AComponent {
  /** Stands before the amount of the full price. */
  fullPrefix = '￥';
  /** Stands before a price with a coupon. */
  couponPrefix = '';
  /** Called before each purchase. It shows the player the reason of a refusal. */
  mayBuy = (): boolean => true;
  private buy: (() => void) | null = null;

  protected override onCreate(): void {
    this.btn_pay.on('click', this, this.onTap);
  }

  /** `redraw` must show a new offer; it is called when a tap finds the price changed. */
  show(offer: Offer, redraw: () => void): void {
    const { lbl_price, box_full, lbl_full, box_coupon, coupon } = this;
    const { goodsId, fullGoodsId, couponId } = offer.price;
    this.buy = () => offer.buy(redraw);
    subjects.set(this.btn_pay, goodsId, 'decision');
    lbl_price.text = (couponId ? this.couponPrefix : '') + priceText(goodsId);
    box_full.visible = fullGoodsId !== undefined;
    if (fullGoodsId !== undefined) lbl_full.text = this.fullPrefix + ChargeData.getRmb(fullGoodsId);
    box_coupon.visible = couponId !== undefined;
    if (couponId) coupon.setCoupon(couponId);
  }

  /** A disabled button is grey, and ignores taps. */
  set enabled(enabled: boolean) {
    setEnabled(this.btn_pay, enabled);
  }

  onTap(): void {
    if (this.mayBuy()) this.buy?.();
  }
}
