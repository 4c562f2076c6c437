import { couponPrice, Offer } from '#app/components/offers/Offer';
import type { ChargeTier } from '#app/data/ChargeData';
import type { Coupon } from '#app/data/item/coupons';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { subjects } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';

export interface ChargeItem extends Nodes<'charge/ChargeItem'> {}

/** A tier, and the coupon that the window was opened with. */
export type ChargeCard = ChargeTier & { coupon?: Coupon };

export const offerOf = (card: ChargeCard): Offer =>
  new Offer({ funId: EFuncType.Charge, cfgId: card.id, price: () => couponPrice(card, card.coupon) });

/** Beside the card's picture, measured from the button. There is room for a larger coupon. */
const COUPON = { y: -140, scaleX: 1.3, scaleY: 1.3 };

/** One diamond tier. A tap anywhere on it buys. */
export class ChargeItem extends ItemBox<ChargeCard> {
  protected override onCreate(): void {
    this.img_bg.on('click', this, () => this.btn_buy.onTap());
    // Above the button is only room for the full price.
    Object.assign(this.btn_buy.box_coupon, COUPON);
  }

  protected override dataChanged(): void {
    const card = this.item;
    this.img_goods.src = PathMgr.getChargeRes(card.pic);
    this.lbl_diamonds.text = card.dia;
    this.lbl_vipExp.text = `VIP经验+${card.vipExp}`;
    this.box_first.visible = card.isFirst;
    // The bonus comes with the first purchase of the week.
    this.box_bonus.visible = card.isFirst && card.exDia !== 0;
    this.lbl_bonus.text = card.exDia;
    const offer = offerOf(card);
    this.btn_buy.show(offer, () => this.dataChanged());
    subjects.set(this.img_bg, offer.price.goodsId, 'decision');
  }
}
