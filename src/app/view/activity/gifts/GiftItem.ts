import { L } from '#app/config/L';
import type { Offer } from '#app/view/charge/Offer';
import { GameConst } from '#client/GameConst';
import { ItemBox } from '#core/component/ItemBox';
import { ports } from '#core/ports';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { stressed } from '../tiers/stressed';
import { checkRunning } from './checkRunning';

export interface GiftItem extends Nodes<'activity/gifts/GiftItem'> {}

/** A pack that can be bought, or taken for free, a limited number of times. */
export interface Gift {
  activityId: number;
  offer: Offer;
  rewards: readonly GItem[];
  left: number;
  /** The id of the text that tells `left`. */
  leftText: number;
  vipExp: number;
  /** Set for a free pack. */
  take?: () => void;
  redraw(): void;
}

const TEXT_SOLD_OUT = 6101006;
const MOST_ICONS = 4;

/** A row of the daily and the weekly gifts. */
export class GiftItem extends ItemBox<Gift> {
  protected override onCreate(): void {
    this.btn_buy.mayBuy = () => this.onTap();
    this.icon_vip.setItem(RoleAttrEnum.Vip, 0, 0);
    this.icon_vip.iconStateOnly();
    this.icon_vip.hideNum();
  }

  protected override dataChanged(): void {
    const { offer, rewards, left, leftText, vipExp, take, redraw } = this.itemData!;
    const isOnSale = left > 0;
    this.rewards.show(rewards.slice(0, MOST_ICONS));
    this.lbl_limit.text = L.getLanFM(leftText, stressed(left, isOnSale ? '#008409' : '#e01b06'));
    this.lbl_vip.text = `+${vipExp}`;
    this.btn_buy.show(offer, redraw);
    this.btn_buy.btn_pay.gray = !isOnSale;
    this.img_red.visible = isOnSale && take !== undefined;
  }

  /** Returns whether a payment may start. */
  private onTap(): boolean {
    const { activityId, left, take } = this.itemData!;
    if (left <= 0) {
      ports.toasts.tipsError(L.getLan(TEXT_SOLD_OUT));
      return false;
    }
    if (!GameConst.isCanPayAct() || !checkRunning(activityId)) return false;
    take?.();
    return !take;
  }
}
