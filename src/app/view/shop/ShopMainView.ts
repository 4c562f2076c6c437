import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { ShopData } from '#app/data/ShopData';
import { VipData } from '#app/data/VipData';
import { ShopModel } from '#app/model/ShopModel';
import { AView } from '#core/base/AView';
import { alog, sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Image, Skeleton, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { isMarketList } from '#enums/shop';
import { SoundIds } from '#enums/sound';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { recordsOf, startPurchase } from './goods';
import type { ShopListItemView } from './ShopListItemView';
import type { GoodsRow, ShopPlateItemView } from './ShopPlateItemView';
import { ShopTabItem2 } from './ShopTabItem2';
import { groupIntoTabs, type ShopRow } from './shopTabs';

export interface ShopMainView extends Nodes<'shop/ShopMain'> {}

export interface ShopOpening {
  funId: EFuncType;
  /** The first sub-tab; only the sacred shop reads it. */
  tabIndex?: number;
}

const TEXT_REFRESHED = 1040004;
const TEXT_MARKET_LEVEL = 1040007;

const PAGE_SIZE = 9;
const ROW_SIZE = 3;
const LIST_TOP = { plain: 20, belowPlate: 270 };
const MASK_RETRY_MS = 100;
/** From the stage's lower edge up to the foot of the wall. */
const WALL_FOOT = 1004;
/** Height of the wall below the upper edge of its awning. */
const AWNING_TOP = 260;
/** Moments of the upgrade show. */
const SHOW_MS = { sound: 1000, redraw: 1500, end: 2000 };

/** The window of all shops: a main tab for each, sub-tabs for those that share one. */
export class ShopMainView extends AView<ShopOpening> {
  override $viewName = 'ShopMainView';

  /** The shops of each main tab. */
  private tabs: ShopRow[][] = [];
  private type = 0;
  private page = 0;
  /** Whether the next draw plays the card turn. */
  private readonly turns = { list: false, plate: false };
  /** While true, a page change is only a redraw. */
  private isRedrawing = false;
  /** From the upgrade's reply until its show reveals the new goods. */
  private isUpgrading = false;
  private guideMask: { clear(): void } | null = null;

  protected override reactions(): Reactions {
    return {
      [EEvent.ShopSelectGoods]: startPurchase,
      [EEvent.ShopBuyGoodsSucc]: ({ msgGoods }) => {
        ShopData.updateGoods(C.ShopGoodsCfg[msgGoods.id]?.type ?? this.type, msgGoods);
        this.redraw();
      },
      [EEvent.ShopDataReqSucc]: () => this.onReloaded(),
      [EEvent.ShopGoodsByTypeId]: () => this.redraw(),
      // The eternity tower's stars unlock some goods.
      [EEvent.TowerEternityUpdate]: () => this.onRefresh(),
      [EEvent.ShopAddFreeNumReqSucc]: () => this.com_refresh.show(this.type),
      [EEvent.ShopFreeUpShopReqSucc]: () => this.onRefreshed(),
      [EEvent.ShopPayUpShopReqSucc]: () => this.onRefreshed(),
      [EEvent.ShopChangePage]: ({ page, selector }) => selector === this.com_shopPage && this.turnPage(page),
      [EEvent.ShopUpgradeSucc]: reply => this.onUpgraded(reply),
      [EEvent.GuideSkin]: () => this.onGuideEnd(),
    };
  }

  protected override onCreate(): void {
    const opening = this.data;
    this.keepBelowNotch(this.img_close, this.img_signboard);
    this.box_keeper.addChild(new Skeleton(PathMgr.getDragonbone('ShopKeeper'))).play('1', true);
    this.img_close.on('click', this, this.close);
    this.vipScore.on('click', this, () => R.notifyView(EEvent.VipExpLogView));
    this.btn_upgrade.on('click', this, () => R.notifyView(EEvent.ShopUpgradeView, { typeId: this.type }));
    this.showCoins(opening.funId, opening.funId);
    this.entrance.play();
    this.tab.selectHandler = index => this.chooseTab(index);
    this.showShop(opening);
    OpeningRequests.record(() => ShopModel.ShopDataReq());
  }

  /**
   * On a low stage everything shrinks but the wall behind it. On the tallest the wall grows up to the edge. The signboard
   * hangs between the coins and the awning, if there is room.
   */
  override onResize(): void {
    const { img_stall, img_signboard: sign, box_fixed, height } = this;
    img_stall.setScale(Math.max(1 / box_fixed.scaleX, (height - WALL_FOOT) / img_stall.height));
    sign.visible = sign.y + sign.height < height - WALL_FOOT - AWNING_TOP * img_stall.scaleY;
  }

  showShop({ funId, tabIndex = 0 }: ShopOpening): void {
    this.showTabs(funId, funId === EFuncType.Sacred_Shop ? tabIndex : 0);
    this.tab.scrollTo(Math.max(0, this.tab.selectedIndex - 2));
  }

  private showTabs(funId: EFuncType, subIndex: number): void {
    this.tabs = groupIntoTabs(ShopData.getGoodsTypeList());
    this.tab.update(this.tabs.map(([first]) => first));
    if (!this.tabs.length) return;
    const wanted = this.tabs.findIndex(([first]) => first.funId === funId);
    const index = Math.max(0, wanted);
    this.tab.selectQuietly(index);
    this.chooseTab(index, subIndex);
  }

  /** At midnight, and after a reconnect: purchases, and even an upgrade, may have gone through unanswered. */
  private onReloaded(): void {
    const { type, page, shopsOfTab: shops = [] } = this;
    this.showTabs(
      shops[0]?.funId ?? this.data.funId,
      shops.findIndex(({ typeId }) => typeId === type),
    );
    if (this.type !== type) return;
    this.page = page;
    this.redraw();
  }

  /** Prices may have come within reach under another screen. */
  override onRefresh(): void {
    if (this.isUpgrading) return;
    this.turns.list = this.turns.plate = false;
    this.redraw();
  }

  // --- Tabs --------------------------------------------------------------------------------

  private chooseTab(index: number, subIndex = 0): void {
    const shops = this.tabs[index];
    const { funId, showMT, des } = shops[0];
    this.showCoins(funId, funId);
    this.v_coinComp.visible = funId === EFuncType.MineShop;
    if (this.v_coinComp.visible) this.v_coinComp.setCfgCoins(showMT);
    this.img_welcome.show(des);
    this.turns.plate = true;
    this.chooseShop(shops[subIndex] ?? shops[0]);
  }

  private chooseShop({ typeId }: ShopRow): void {
    this.type = typeId;
    this.page = 0;
    this.turns.list = true;
    this.showSubTabs();
    this.redraw();
  }

  private get shopsOfTab(): ShopRow[] {
    return this.tabs[this.tab.selectedIndex];
  }

  /** Spare buttons are hidden, and used again for the next tab. */
  private showSubTabs(): void {
    const { sp_tab, shopsOfTab: shops } = this;
    sp_tab.visible = shops.length > 1;
    for (let i = sp_tab.numChildren; i < shops.length; i++)
      sp_tab.addChild(new ShopTabItem2()).on('click', this, () => this.chooseShop(this.shopsOfTab[i]));
    for (const [i, button] of (sp_tab.children as ShopTabItem2[]).entries()) {
      button.visible = sp_tab.visible && i < shops.length;
      if (button.visible) button.show(L.getLan(shops[i].pageName), shops[i].typeId === this.type);
    }
    // More than five become smaller, so that all are in sight.
    sp_tab.setScale(Math.min(1, 714 / sp_tab.width));
  }

  // --- Goods -------------------------------------------------------------------------------

  private redraw(): void {
    if (!this.type) return;
    this.com_refresh.show(this.type);
    this.tab.redraw();
    const shop = C.ShopTypeCfg[this.type];
    if (shop?.show !== 1) {
      sayError('shopTypeCfg.show != 1', this.type);
      return;
    }
    this.showMarket();
    this.vipScore.visible = this.curLevel.visible = shop.funId === EFuncType.VipShop;
    this.lbl_vip.text = `v${Math.min(RoleData.vipLv, VipData.maxVipLv)}`;

    const pages = Math.ceil(this.goods.length / PAGE_SIZE);
    this.com_shopPage.visible = pages > 1;
    this.isRedrawing = true;
    if (pages > 1) this.com_shopPage.setData(pages, this.page);
    else this.turnPage(0);
    this.isRedrawing = false;
  }

  private get goods() {
    return ShopData.getGoodsDataByType(this.type)?.msgGoods ?? [];
  }

  private turnPage(page: number): void {
    this.page = page;
    const shown = this.goods.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);
    const records = recordsOf(shown, this.turns.list || !this.isRedrawing);
    this.turns.list = false;
    this.list_goods.array = Array.from(
      { length: Math.ceil(records.length / ROW_SIZE) },
      (_, i): GoodsRow => ({ arrData: records.slice(i * ROW_SIZE, (i + 1) * ROW_SIZE) }),
    );
  }

  private onRefreshed(): void {
    this.turns.list = true;
    this.redraw();
    MsgTips.tipsInfo2Tag(TEXT_REFRESHED);
  }

  // --- The super market --------------------------------------------------------------------

  private showMarket(): void {
    const isMarket = ShopData.checkSuperMarketType(this.type);
    this.com_plate.visible = this.box_market.visible = isMarket;
    this.list_goods.top = isMarket ? LIST_TOP.belowPlate : LIST_TOP.plain;
    if (!isMarket) return;
    this.showUpgradeButton();
    this.lbl_lv.text = L.getLanFM(TEXT_MARKET_LEVEL, ShopData.marketLv);
    this.com_plate.setData(recordsOf(ShopData.plate?.msgGoods ?? [], this.turns.plate));
    this.turns.plate = false;
  }

  private showUpgradeButton(): void {
    this.btn_upgrade.visible = ShopData.marketLv < ShopData.marketMaxLv;
    this.btn_upgrade.redPoint = ShopData.checkSuperShowRed();
  }

  private onUpgraded({ msgShop }: Reply<ProtoDef.onShopUpgradeShopReq>): void {
    ShopData.storeUpgrade(msgShop);
    const list = C.ShopTypeCfg[msgShop.find(({ type }) => isMarketList(type))?.type ?? 0];
    const index = this.tabs.findIndex(([{ typeId }]) => isMarketList(typeId));
    if (list && index >= 0) {
      this.tabs[index] = [list];
      this.tab.setItem(index, list);
      if (index === this.tab.selectedIndex) this.type = list.typeId;
    }
    this.showUpgradeButton();
    this.playUpgradeShow();
  }

  /** The show takes all taps: the goods beneath it are still those of the old level. */
  private playUpgradeShow(): void {
    this.isUpgrading = this.box_upgrade_succ.visible = this.box_upgrade_succ.mouseEnabled = true;
    this.addChild(this.box_upgrade_succ);
    this.upgradeShow.play();
    timers.once(SHOW_MS.sound, this, () => SoundUtils.play(SoundIds.Sound_1004));
    timers.once(SHOW_MS.redraw, this, () => {
      this.isUpgrading = this.box_upgrade_succ.mouseEnabled = false;
      this.turns.list = this.turns.plate = true;
      this.redraw();
    });
    timers.once(SHOW_MS.end, this, () => (this.box_upgrade_succ.visible = false));
  }

  // --- For the guide -----------------------------------------------------------------------

  override get btnBack(): Image {
    return this.img_close;
  }

  /** The first goods of the list with exactly one buy left. */
  get canBuyNode(): ShopListItemView | undefined {
    const rows = (this.list_goods.cells as ShopPlateItemView[]).filter(row => row.visible);
    const cells = rows.sort((a, b) => a.index - b.index).flatMap(row => row.cells);
    return cells.find(cell => cell.visible && cell.record?.goodsNum === 1);
  }

  showShopMask(): void {
    const node = this.canBuyNode;
    if (node) this.guideMask ??= ports.guide.showMask({ node, scale: 1 }, this);
    else timers.once(MASK_RETRY_MS, this, this.showShopMask);
  }

  hideShopMask(): void {
    timers.clear(this, this.showShopMask);
    this.guideMask?.clear();
    this.guideMask = null;
  }

  /** Its goods are no longer free. */
  private onGuideEnd(): void {
    this.hideShopMask();
    this.onRefresh();
  }

  changeCost(): void {
    alog('更改商品价格');
    this.redraw();
  }
}
