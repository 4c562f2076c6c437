import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { GuideControll } from '#app/view/guide/GuideControll';
import { handsOverTo } from '#app/view/guide/handOver';
import type { GuideAction } from '#core/base/viewGuide';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { GuideId } from '#enums/guide';
import { PClkSource, PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { type PropAction, propActions } from './propActions';
import { TipsCard } from './TipsCard';

export interface ItemTips extends Nodes<'tips/ItemTips'> {}

/** A prop as its tips take it: one from the store says more than its id. */
export interface TipsProp extends ItemEntry {
  overDueTime?: number;
  sendRname?: string;
}

export interface ItemTipsData {
  data: TipsProp;
  clkSource?: PClkSource;
  /** Of a currency that is shown as a prop: its kind. Of a gift in the chat: its expiry and its giver. */
  param?: { resAttr?: RoleAttrEnum; overTime?: number; sendRid?: number; showWt?: string };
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

/** Tells of a prop: what it is for, where there is more, what it holds, and what can be done with it. */
export class ItemTips extends TipsCard<ItemTipsData> {
  override $viewName = 'ItemTips';

  private get prop(): TipsProp {
    return this.viewInfo!.data!.data;
  }

  protected override onCreate(): void {
    super.onCreate();
    // The guide covers the mask, and points at the card itself to close it.
    if (GuideControll.isGuideStep(GuideId.HeroHandle)) this.m_pMainBox.on('click', this, () => ViewMgr.history(this));
    const { id } = this.prop;
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(RoleAttrEnum.Prop, id, 0);
    const row = C.PropCfg[id];
    if (!row) return;
    this.showName(L.getLan(row.name), ItemData.getColorByQua(row.quality, true));
    this.showCount(row);
    this.lbl_des.text = row.des ? L.getLan(row.des) : '';
    this.showLife();
    this.showPrice(row);
    this.showPanels(row);
    this.showActions();
  }

  private showCount({ showNum }: Cfg<'PropCfg'>): void {
    const { param, clkSource } = this.viewInfo!.data!;
    const { id, num } = this.prop;
    const owned = param?.resAttr ? MoneyMgr.getMoneyNum(param.resAttr) : ItemData.getPropNum(id);
    const count = clkSource === PClkSource.Bag ? num || owned : owned;
    this.lbl_num.text = showNum ? L.getLanFM(2320001, AUtils.numberFormat(count)) : '';
  }

  /** How long it lasts, and who gave it. */
  private showLife(): void {
    const { id, propCode = 0, overDueTime, sendRname } = this.prop;
    this.m_pTime.visible = Boolean(overDueTime);
    if (overDueTime) this.m_pTime.setData(overDueTime, propCode, id);
    this.box_giver.visible = Boolean(sendRname);
    if (sendRname) this.lbl_giver.text = L.getLanFM(1806014, TextUtils.fromPlayer(sendRname));
  }

  private showPrice({ type, value }: Cfg<'PropCfg'>): void {
    const price = type === PropType.PayGift && value?.[0];
    if (!price) return;
    this.box_price.visible = true;
    this.img_price.src = PathMgr.getIconJSON(price.attr, price.id);
    this.lbl_price.text = `*${price.num}`;
  }

  private showPanels({ type, value, getPath }: Cfg<'PropCfg'>): void {
    if (GIFTS.has(type)) {
      this.m_pGiftComp.setGiftId(value?.[0]?.giftId);
      this.addPanel(this.m_pGift, this.m_pGiftComp, 'com_preview');
    }
    const hasPaths = this.addPaths(getPath);
    const isTarget = this.viewInfo!.data!.clkSource === PClkSource.QiriTarget;
    if (isTarget && GIFTS.has(type)) this.unfold(this.m_pGiftComp);
    else if (hasPaths) this.unfold(this.m_pPathComp);
  }

  // --- What can be done --------------------------------------------------------------------

  private showActions(): void {
    const { data, clkSource = PClkSource.Common } = this.viewInfo!.data!;
    const [other, main] = propActions(data, clkSource);
    for (const [button, action] of [
      [this.btn_1, other],
      [this.btn_2, main],
    ] as const)
      if (action) this.offer(button, action.text, () => this.act(action));
    this.fitButtons();
  }

  private act({ run }: PropAction): void {
    if (run() !== false) ViewMgr.history(this);
  }

  /** For the guide. */
  get btn2(): Node {
    return this.btn_2;
  }
  override doGuideStep(action: GuideAction): void {
    if (!handsOverTo('ComposeReward', action)) super.doGuideStep(action);
  }
  get guideTapNode(): Node {
    return this.m_pMainBox;
  }
  get fingerNode(): Node {
    return this.m_pMainBox;
  }
}
