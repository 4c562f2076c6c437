import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { type Label, subjects } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface DiscountBtn extends Nodes<'components/DiscountBtn'> {}

/** A price in real money, crossed out beside the lower one where the player has a coupon. */
export class DiscountBtn extends AComponent {
  /** The second id is that of the goods with the coupon; 0 is none. */
  setDiscount(shopId: number, couponShopId = 0): void {
    const { box_normal, box_coupon, lab_cost, lab_normalCost, lab_couponCost } = this;
    box_normal.visible = !couponShopId;
    box_coupon.visible = couponShopId > 0;
    subjects.set(this, couponShopId || shopId, 'decision');
    showPrice(lab_cost, shopId);
    showPrice(lab_normalCost, shopId);
    showPrice(lab_couponCost, couponShopId);
  }
}

/** Unknown goods leave the label unchanged. */
function showPrice(label: Label, shopId: number): void {
  const goods = C.RechargeShopCfg[shopId];
  if (goods) label.text = `￥${goods.rmb}`;
}
