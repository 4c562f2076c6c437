import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { ChatData } from '#app/data/ChatData';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemModel } from '#app/model/ItemModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource, PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { OfferedGoods } from './goodsOffer';
import { type PropAction, propActions } from './propActions';
import { TipsCard } from './TipsCard';

export interface ItemTips extends Nodes<'tips/ItemTips'> {}

/** A prop as its tips take it. Only a held one has more than an id. */
export interface TipsProp extends ItemEntry {
  overDueTime?: number;
  sendRname?: string;
}

export interface ItemTipsData {
  data: TipsProp;
  clkSource?: PClkSource;
  param?: OfferedGoods & {
    /** Of a currency that is shown as a prop. */
    resAttr?: RoleAttrEnum;
    /** Of a gift in the chat: its expiry and its giver. */
    overTime?: number;
    sendRid?: number;
    /** Of a prize: its odds, as text. */
    showWt?: string;
  };
}

/** Kinds whose contents can be looked at before. */
const GIFTS: ReadonlySet<PropType> = new Set([
  PropType.HeroPieceGift,
  PropType.AutoOpenGift,
  PropType.CommonGift,
  PropType.SkinPieceGift,
  PropType.ShenqiPieceGift,
  PropType.SelectGift,
]);

/** From these sources the get paths do not unfold by themselves. */
const FOLDED: readonly (PClkSource | undefined)[] = [
  PClkSource.Shop,
  PClkSource.DungeoShop,
  PClkSource.Act6210,
  PClkSource.Act6018,
  PClkSource.SendView,
  PClkSource.GetProp,
];

const SKIN_PIECES: readonly PropType[] = [PropType.SkinPiece, PropType.SkinPieceGift, PropType.SkinPieceAll];

const TEXT_ODDS = 2021005;
const TEXT_OWNED = 2320001;
const TEXT_GIVEN_BY = 1806014;

/** A prop's tip: description, sources, contents and actions. */
export class ItemTips extends TipsCard<ItemTipsData> {
  override $viewName = 'ItemTips';

  override getObservers(): NotificationName[] {
    return [EEvent.chat_updateSendProp];
  }
  override handleMessage(): void {
    this.showClaim();
  }

  private get prop(): TipsProp {
    return this.data.data;
  }

  protected override onCreate(): void {
    super.onCreate();
    const { id } = this.prop;
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(RoleAttrEnum.Prop, id, 0);
    const row = C.PropCfg[id];
    if (!row) return;
    this.showName(L.getLan(row.name), ItemData.getColorByQua(row.quality, true));
    this.showCount();
    this.lbl_des.text = row.des ? L.getLan(row.des) : '';
    this.showKind(row);
    this.showLife();
    this.showPrice(row);
    this.showPanels(row);
    this.showActions();
  }

  /** What it leads to may have changed how many the player owns. */
  override onRefresh(): void {
    this.showCount();
  }

  private showCount(): void {
    const { param, clkSource } = this.data;
    const { id, num, propCode } = this.prop;
    const isPrize = clkSource === PClkSource.Fountain || clkSource === PClkSource.Lottery;
    if (isPrize && param?.showWt && FuncUtils.FuncOpen(EFuncType.Probability)) {
      this.lbl_num.text = L.getLan(TEXT_ODDS) + param.showWt;
      return;
    }
    const owned = param?.resAttr ? MoneyMgr.getMoneyNum(param.resAttr) : ItemData.getPropNum(id);
    // A record without a code is offered or promised, and holds that amount.
    const count = (propCode !== undefined && num) || owned;
    this.lbl_num.text = C.PropCfg[id]?.showNum ? L.getLanFM(TEXT_OWNED, AUtils.numberFormat(count)) : '';
  }

  private showKind({ type, value }: Cfg<'PropCfg'>): void {
    const kind = SKIN_PIECES.includes(type) ? C.HeroSkinCfg[value[0]?.skinId]?.skinDesId : 0;
    this.lbl_kind.visible = Boolean(kind);
    if (kind) this.lbl_kind.text = L.getLan(kind);
  }

  /** Shows its expiry and its sender. */
  private showLife(): void {
    const { id, propCode = 0, overDueTime, sendRname } = this.prop;
    this.m_pTime.visible = Boolean(overDueTime);
    if (overDueTime) this.m_pTime.setData(overDueTime, propCode, id);
    this.box_giver.visible = Boolean(sendRname);
    if (sendRname) this.lbl_giver.text = L.getLanFM(TEXT_GIVEN_BY, TextUtils.fromPlayer(sendRname));
  }

  private showPrice({ type, value }: Cfg<'PropCfg'>): void {
    const price = type === PropType.PayGift && value[0];
    if (!price) return;
    this.box_price.visible = true;
    this.img_price.src = PathMgr.getIconJSON(price.attr, price.id);
    this.lbl_price.text = `*${price.num}`;
  }

  private showPanels({ type, value, getPath }: Cfg<'PropCfg'>): void {
    if (GIFTS.has(type)) {
      this.m_pGiftComp.setGiftId(value[0]?.giftId);
      this.addPanel(this.m_pGift, this.m_pGiftComp, 'com_preview');
    }
    const hasPaths = this.addPaths(getPath);
    const { clkSource } = this.data;
    if (clkSource === PClkSource.QiriTarget && GIFTS.has(type)) this.unfold(this.m_pGiftComp);
    else if (hasPaths && !FOLDED.includes(clkSource)) this.unfold(this.m_pPathComp);
  }

  // --- What can be done --------------------------------------------------------------------

  private showActions(): void {
    const { data, clkSource = PClkSource.Common, param } = this.data;
    const [other, main] = propActions(data, clkSource);
    for (const [button, action] of [
      [this.btn_1, other],
      [this.btn_2, main],
    ] as const)
      if (action) this.offer(button, action.text, () => this.act(action));
    if (this.isClaimable) {
      this.offer(this.btn_1, '', () => ItemModel.getSendProp(Number(data.propCode)));
      this.dimWhileWaiting(this.btn_1, ProtoDef.onGetSendProp);
    }
    this.showClaim();
    this.fitButtons();
    this.offerGoods(PClkSource[clkSource], param);
  }

  /** Another player's gift in the chat. Pieces and totems keep their preview button. */
  private get isClaimable(): boolean {
    const { clkSource, param } = this.data;
    const isPlain = !propActions(this.prop, PClkSource.GetProp).some(Boolean);
    return clkSource === PClkSource.GetProp && isPlain && !RoleData.checkIsMy(param?.sendRid ?? 0);
  }

  private showClaim(): void {
    if (!this.isClaimable) return;
    const isExpired = ChatData.isGiftExpired(this.data.param?.overTime);
    const isClaimed = ChatData.gotProp.includes(Number(this.prop.propCode));
    const isOpen = !isExpired && !isClaimed;
    this.btn_1.text = isOpen ? '领取' : isExpired ? '已过期' : '已领取';
    this.btn_1.currentState = isOpen ? 'yellow_small' : 'gray_small';
    this.btn_1.mouseEnabled = isOpen;
  }

  private act({ run }: PropAction): void {
    if (run() !== false) this.close();
  }

  /** For the guide. */
  get btn2(): Node {
    return this.btn_2;
  }
  get guideTapNode(): Node {
    return this.m_pMainBox;
  }
  get fingerNode(): Node {
    return this.m_pMainBox;
  }
}
