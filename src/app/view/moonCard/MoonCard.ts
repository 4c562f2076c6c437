import { couponPrice, Offer, type Price } from '#app/components/offers/Offer';
import type { RewardRow } from '#app/components/rewards/RewardRow';
import type { Coupon } from '#app/data/item/coupons';
import { MoonCardData } from '#app/data/MoonCardData';
import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, type Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CARD_DAYS } from '#enums/offers';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface MoonCard extends Nodes<'moonCard/MoonCard'> {}

type Row = Cfg<'MonthCfg'>;

const TEXT_DAYS_LEFT = 1802003;
const TEXT_INACTIVE = 1802015;
/** The card whose daily rewards grow with the VIP level. */
const VIP_CARD = 1;

const recordOf = (row: Row) => MoonCardData.cardData.at(row.id - 1);

/** A first purchase has its own price, and takes no coupon. */
const priceOf = (row: Row, coupon?: Coupon): Price =>
  recordOf(row)?.isFirst ? { goodsId: row.firstShopId, fullGoodsId: row.shopId } : couponPrice(row, coupon);

/** One month card: what it gives, its state and its price. */
export class MoonCard extends AComponent {
  protected override onCreate(): void {
    for (const node of [this.btn_detail, this.lbl_daily])
      node.on('click', this, () => {
        if (this.btn_detail.visible) R.notifyView(EEvent.MoonCardRewardView);
      });
  }

  /** Returns the offer that it shows. */
  show(row: Row, coupon?: Coupon): Offer {
    const record = recordOf(row);
    this.img_bg.src = PathMgr.getAImages(`moonCard/card${row.id}.png`);
    this.showRewards(row);
    if (record) this.showDaysLeft(record.day);

    const offer = new Offer({ funId: EFuncType.MoonCard, cfgId: row.id, price: () => priceOf(row, coupon) });
    this.img_first.visible = Boolean(record?.isFirst);
    this.btn_buy.fullPrefix = record?.isFirst ? '原价:￥' : '原价';
    this.btn_buy.show(offer, () => this.show(row, coupon));
    return offer;
  }

  private showRewards({ id, showReward1, showReward2, reward1, reward2 }: Row): void {
    const isVipCard = id === VIP_CARD;
    const extras = isVipCard ? (C.VIPCfg[RoleData.vipLv]?.otherRew ?? []) : [];
    showMarked(this.rewards_now, showReward1, false);
    showMarked(this.rewards_daily, [...showReward2, ...extras], isVipCard);
    this.btn_detail.visible = isVipCard;
    const daily = (reward2[0]?.num ?? 0) + (RoleData.vipLv > 0 ? (extras[0]?.num ?? 0) : 0);
    this.lbl_total.text = `累计：     ${(reward1[0]?.num ?? 0) + CARD_DAYS * daily}`;
  }

  private showDaysLeft(day: number): void {
    this.lbl_state.text = day >= 0 ? L.getLanFM(TEXT_DAYS_LEFT, day) : L.getLan(TEXT_INACTIVE);
    this.lbl_state.color = day >= 0 ? '#8dff5a' : '#ff7a66';
  }
}

/** An entry without an amount is a privilege. With `hasVipExtras` each entry after the first is one of those. */
function showMarked(row: RewardRow, entries: readonly GItem[], hasVipExtras: boolean): void {
  row.show(entries);
  for (const [i, { num }] of entries.entries()) {
    showMark(row.icons[i], 'sp', num === 0);
    showMark(row.icons[i], 'vip', hasVipExtras && i > 0);
  }
}

function showMark(icon: Node, name: string, isShown: boolean): void {
  const mark = icon.childNamed(name) ?? icon.addChild(new Image(PathMgr.getRes(`moonCard/${name}.png`)));
  mark.name = name;
  mark.visible = isShown;
}
