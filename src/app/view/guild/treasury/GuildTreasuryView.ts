import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { GuildData } from '#app/data/GuildData';
import type { Coupon } from '#app/data/item/coupons';
import { GuildModel } from '#app/model/GuildModel';
import { ItemModel } from '#app/model/ItemModel';
import { TextUtils } from '#app/utils/TextUtils';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EColor } from '#enums/EColor';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting, GuildTreasuryType, TREASURY_OFFER } from '#enums/guild';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { FBodBox } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { ensure } from '../checks';
import { GuildView } from '../GuildView';

export interface GuildTreasuryView extends Nodes<'guild/treasury/GuildTreasuryView'> {}

const TEXT_PURCHASES_LEFT = 5000161;
const TEXT_SOLD_OUT = 5000228;

const purchasesLeft = (): number => Math.max(0, setting(GuildSetting.TreasuryPurchases) - GuildData.getBuyCount());

/** The offer that leaves a box for the guild, and the boxes that members have left. */
export class GuildTreasuryView extends GuildView<{ cusParams?: Coupon }> {
  private offer?: Offer;

  protected override onCreate(): void {
    LocalSaveData.setDayLimit(EFuncType.GuildTreasure);
    this.popUp.ruleType = GameRuleType.GuildTreasury;
    this.btn_explain.on('click', this, () => R.notifyView(EEvent.GuildTreasuryExplainOpen));
    this.btn_buy.mayBuy = () => ensure(purchasesLeft() > 0, TEXT_SOLD_OUT);
    this.list.on('tap', this, this.onBox);
    this.showOffer();
    GuildModel.ReqFBodInfo();
  }

  override toDestroy(): void {
    R.notifyView(EEvent.UpdateGuildRedPoint);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveTreasuryInfo, ItemModel.ItemChange];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.ReceiveTreasuryInfo) this.showTreasury();
    else this.showOffer();
  }

  private showOffer(): void {
    const row = C.SociatyRechargeCfg[TREASURY_OFFER];
    this.btn_buy.visible = Boolean(row);
    if (!row) return;
    const coupon = this.viewInfo?.data?.cusParams;
    this.offer = new Offer({ funId: EFuncType.Guild, cfgId: row.id, price: () => couponPrice(row, coupon) });
    this.btn_buy.show(this.offer, () => this.showOffer());
    this.rewards.show([...row.dia, { attr: RoleAttrEnum.Vip, id: 0, num: row.vipExp }]);
  }

  private showTreasury(): void {
    const left = purchasesLeft();
    this.list.update([...GuildData.getTreasuryBoxs()]);
    this.list.startAt<FBodBox>(({ type }) => type === GuildTreasuryType.CanReceive);
    this.lbl_left.text = L.getLanFM(TEXT_PURCHASES_LEFT, TextUtils.setColorString(left, EColor.Quality_2_Dark));
    if (left && this.offer) payDot(this, [this.offer]);
  }

  private onBox(place: number): void {
    const { index, type } = GuildData.getTreasuryBoxs()[place];
    if (type === GuildTreasuryType.CanReceive) GuildModel.ReqFBodBoxOpen(index);
    else R.notifyView(EEvent.GuildTreasuryBoxInfoOpen, index);
  }
}
