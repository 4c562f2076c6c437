import type { Offer } from '#app/components/offers/Offer';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { checkRunning } from '../checkRunning';
import { highlighted } from '../tiers/highlighted';

export interface GiftItem extends Nodes<'activity/gifts/GiftItem'> {}

/** A pack that can be bought, or taken for free, a limited number of times. */
export interface Gift {
  activityId: number;
  offer: Offer;
  rewards: readonly GItem[];
  left: number;
  /** The id of the text that shows `left`. */
  leftText: number;
  vipExp: number;
  /** Its button ignores taps. */
  isLocked?: boolean;
  /** Set for a free pack. */
  take?: () => void;
  redraw(): void;
}

const TEXT_SOLD_OUT = 6101006;
const MOST_ICONS = 4;
const GREEN = '#008409';

/** A row of the daily and the weekly gifts. */
export class GiftItem extends ItemBox<Gift> {
  protected override onCreate(): void {
    this.btn_buy.mayBuy = () => this.buyClick();
    // The button's own light green is made for dark grounds.
    this.btn_buy.coupon.textColor = GREEN;
    this.icon_vip.setItem(RoleAttrEnum.Vip, 0, 0);
    this.icon_vip.iconStateOnly();
    this.icon_vip.hideNum();
  }

  protected override dataChanged(): void {
    const { offer, rewards, left, leftText, vipExp, take, redraw } = this.item;
    const isOnSale = left > 0;
    this.rewards.show(rewards.slice(0, MOST_ICONS));
    this.lbl_limit.text = L.getLanFM(leftText, highlighted(left, isOnSale ? GREEN : '#e01b06'));
    this.lbl_vip.text = `+${vipExp}`;
    this.btn_buy.show(offer, redraw);
    this.btn_buy.btn_pay.gray = !isOnSale;
    this.img_red.visible = isOnSale && take !== undefined;
  }

  /** Returns whether a payment may start. */
  private buyClick(): boolean {
    const { activityId, left, isLocked, take } = this.item;
    if (left <= 0) {
      MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
      return false;
    }
    if (isLocked || !checkRunning(activityId)) return false;
    // A free pack is taken without a payment.
    if (!take) return true;
    take();
    return false;
  }
}
