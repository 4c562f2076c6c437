import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { HeroData } from '#app/data/HeroData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { getMaxBuyNum } from '#app/data/hero/room';
import { ItemData } from '#app/data/ItemData';
import { ShengWuData } from '#app/data/ShengWuData';
import { ItemModel } from '#app/model/ItemModel';
import { HeroTujianPreview } from '#app/view/hero/preview/HeroTujianPreview';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import type { Node } from '#engine';
import { SplitType, TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { HeroTujianBag } from '../HeroTujianBag';
import { HeroBag2 } from './HeroBag2';
import type { BagTabEntry } from './HeroBagTab';
import { KEYS, PAGE_BUTTONS } from './pages';
import { type BagPage, type BagTab, tabsOf } from './tabs';

export interface BagTemplateView extends Nodes<'bag/verson2/BagTemplate'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Bag_Hero_ComboSelected]: { selectedIndex: number };
    [EEvent.Bag_CheckTeamRed]: Record<number, number>;
  }
}

export interface BagRoot {
  tabList: BagTab[];
  /** The tab to show first. */
  showFunType: number;
  rootFunType: EFuncType.Hero | EFuncType.BagProp;
}

/** The bar behind the coins. */
const COINS_HEIGHT = 96;
/** Where the list begins: right below the tabs, below the filter, below the heroes' own line. */
const BELOW_TABS = 210;
const BELOW_FILTER = 292;
const BELOW_HERO_LINE = 346;
/** It ends above the button that rises from the menu's bar, and above the page's own buttons. */
const ABOVE_MENU = 142;
const KEYS_HEIGHT = 84;
const TEXT_ALL = 1400038;
const TEXT_BY_LEVEL = 2000012;
const TEXT_BY_STARS = 2000013;

/** The hero page and the bag: tabs over lists, which share one filter. */
export class BagTemplateView extends AView<BagRoot> {
  override $viewName = 'BagTemplateView';
  private tabs: BagTab[] = [];
  private readonly mapView = new Map<number, BagPage>();
  /** The function of the tab that is shown. */
  private funType = 0;
  /** A window covered the page: the filter stays as it was. */
  private needResetType = false;
  /** The page has just been shown: the filter resets. */
  private isOnEnable = false;

  protected override reactions(): Reactions {
    return {
      [ItemModel.ItemChange]: () => this.checkShowRed(true),
      [EEvent.Bag_PropDisable]: () => this.isItems && this.checkShowRed(false),
      [EEvent.Bag_PieceDisable]: () => this.isItems && this.checkShowRed(false),
      [HeroNav.onHeroMapInfoReq_1250001]: () => this.checkHeroTujianShowRed(),
      [HeroNav.onHeroMapRewardReq_1250002]: () => this.checkHeroTujianShowRed(),
      [HeroNav.hero_1359001]: () => this.checkHeroTujianShowRed(),
      [HeroNav.hero_1359002]: () => this.checkHeroTujianShowRed(),
      [HeroNav.onHeroBagChange]: () => this.onHeroBagChange(),
      // After a lost connection, in which slots may have been bought.
      [HeroNav.onLoadHero]: () => this.onHeroBagChange(),
      // Both pages receive this notification.
      [EEvent.Bag_CheckTeamRed]: marks => {
        if (this.isLive) this.img_red_tujian.visible = this.m_pSortList.showRed(marks);
      },
      [EEvent.Bag_Type_Des]: choice => this.describe(choice),
      [EEvent.MenuVisible]: on => {
        this.needResetType ||= !on;
      },
    };
  }

  private get root(): BagRoot {
    return this.data;
  }
  private get isItems(): boolean {
    return this.root.rootFunType !== EFuncType.Hero;
  }

  // --- Coming and going --------------------------------------------------------------------

  protected override onCreate(): void {
    this.left = this.right = this.top = this.bottom = 0;
    this.keepBelowNotch(this.box_page);
    this.onResize();
    this.showCoins(EFuncType.Bag);
    this.setTitle(L.getLan(TEXT_ALL));
    this.topTab.selectHandler = index => this.onTabSelected(index);
    for (const key of Object.keys(KEYS) as (keyof typeof KEYS)[])
      this[key].on('click', this, this.onCallbackClick, [KEYS[key]]);
  }

  override onResize(): void {
    this.img_top.height = COINS_HEIGHT + GameConst.notch;
  }

  /** At each showing, also when a window that covered the page has closed. */
  protected override onEnable(): void {
    this.isOnEnable = true;
    this.takeTabs();
    this.checkShowRed(true);
    const target = Math.max(0, this.indexOf(this.wanted));
    if (this.topTab.selectedIndex === target) this.onTabSelected(target);
    else this.topTab.selectedIndex = target;
    HeroTujianPreview.isClose = false;
  }

  protected override onDisable(): void {
    this.checkShowRed(false);
  }

  protected override doDestroy(): void {
    // The shown view is a child, and is destroyed with this one.
    for (const view of this.mapView.values()) view.destroy();
  }

  /** The bag stays where the player left it, unless the guide is about to point at pieces. */
  private get wanted(): number {
    if (this.isItems && ports.guide.asks('heroPieces')) return EFuncType.BagHeroPiece;
    if (!this.isItems && HeroTujianPreview.isClose) return EFuncType.HeroTuJian;
    return (this.isItems && this.funType) || this.root.showFunType;
  }
  private indexOf(funType: number): number {
    return this.tabs.findIndex(tab => tab.funType === funType);
  }

  /** Functions may have opened since. */
  private takeTabs(): void {
    const tabs = this.tabs.length ? tabsOf(this.root.rootFunType) : this.root.tabList;
    if (tabs.length === this.tabs.length) return;
    this.tabs = tabs;
    this.v_title.visible = !this.isItems && tabs.at(-1)?.funType !== EFuncType.ShengWu;
    this.topTab.update(tabs.map(({ title, funType }) => ({ text: title, funType, showRed: false })));
    // The shown tab may stand elsewhere now.
    this.topTab.selectQuietly(this.indexOf(this.funType));
  }

  // --- Tabs --------------------------------------------------------------------------------

  get curView(): Node | null {
    return this.box_child.childAt(0) ?? null;
  }

  onTabSelected(index: number): void {
    const tab = this.tabs[index];
    if (!tab) return;
    this.funType = tab.funType;
    const known = this.mapView.get(tab.funType);
    const view = known ?? new tab.clazz();
    this.mapView.set(tab.funType, view);
    this.style(view);
    // To take the shown list off and on would mark its props as seen.
    if (view !== this.curView) {
      this.box_child.removeChildren();
      this.box_child.addChild(view);
    }

    this.m_pSortList.hideAllRed();
    const keepsFilter = this.needResetType || !this.isOnEnable;
    this.needResetType = this.isOnEnable = false;
    this.m_pSortList.init(view.m_pSortType, keepsFilter ? view.m_pType : view.defaultType, tab.funType);
    if (!known && tab.funType === EFuncType.Hero) this.m_pSortList.onlyTweenOnce();
    if (index === 0 || index === this.tabs.length - 1) this.topTab.tweenTo(index, 300);
  }

  /** Makes room for the page, and shows what belongs to it. */
  private style({ funType, m_pSortType }: BagPage): void {
    const isHeroes = funType === EFuncType.Hero;
    const shown: readonly string[] = PAGE_BUTTONS[funType]?.() ?? [];
    for (const key of Object.keys(KEYS) as (keyof typeof KEYS)[]) this[key].visible = shown.includes(key);
    const hasLine = isHeroes || (this.v_title.visible && funType !== EFuncType.ShengWu);
    this.box_child.top = hasLine ? BELOW_HERO_LINE : m_pSortType === TypeSort.None ? BELOW_TABS : BELOW_FILTER;
    this.box_child.bottom = ABOVE_MENU + (shown.length ? KEYS_HEIGHT : 0);
    this.box_bag_num.visible = this.combo.visible = isHeroes;
    if (!isHeroes) return;
    this.onHeroBagChange();
    HeroData.bagComboList = [L.getLan(TEXT_BY_LEVEL), L.getLan(TEXT_BY_STARS)];
    const { bagComboList: arr, bagComboSelected: index } = HeroData;
    this.combo.setData({ arr, index, handle: selected => this.onComboSelected(selected) }, this);
  }

  private onCallbackClick(event: (typeof KEYS)[keyof typeof KEYS]): void {
    const isManager = event === EEvent.Equip_EquipOneKeyManager;
    const isMing = this.funType === EFuncType.BagMing;
    const funcType = isMing ? EFuncType.HeroMingOneKeyManager : this.funType;
    R.notifyView(event, isManager ? { funcType } : undefined);
  }

  // --- Heroes ------------------------------------------------------------------------------

  private onHeroBagChange(): void {
    this.lbl_bag_num.text = `${getHeroByTeam().length}/${HeroData.bagNum}`;
    this.img_add.visible = HeroData.buyCount < getMaxBuyNum();
  }

  private onComboSelected(selectedIndex: number): void {
    R.notifyView(EEvent.Bag_Hero_ComboSelected, { selectedIndex });
  }

  /** Shows the chosen camp or job above the heroes. */
  private describe({ funType, sortType, type }: FilterChoice): void {
    if (this.isItems) return;
    if (funType === EFuncType.Hero) this.checkShowRed(false);
    const name = sortType === TypeSort.Job ? ItemData.getJobName : ItemData.getTeamName;
    this.setTitle(type ? name(type) : L.getLan(TEXT_ALL));
  }

  private setTitle(text: string): void {
    this.v_title.setTextCon(text, 27, '#93928c', SplitType.Gray);
  }

  // --- Red points --------------------------------------------------------------------------

  /** `withShown` counts points that show already, though the next look takes them away. */
  private checkShowRed(withShown: boolean): void {
    const entries = this.topTab.array as BagTabEntry[];
    for (const entry of entries) entry.showRed = this.isRed(entry.funType, withShown);
    this.topTab.redraw();
    const visible = entries.some(({ showRed }) => showRed);
    R.notifyView(this.isItems ? EEvent.MenuUpdateBagRedPoint : EEvent.MenuUpdateHeroBagRedPoint, { visible });
  }

  private checkHeroTujianShowRed(): void {
    if (!this.isItems) this.checkShowRed(false);
  }

  private isRed(funType: number, withShown: boolean): boolean {
    if (funType === EFuncType.BagProp) return ItemData.checkPropShowRed(withShown);
    if (funType === EFuncType.BagHeroPiece) return ItemData.checkPieceShowRed();
    if (funType === EFuncType.ShengWu) return ShengWuData.checkRed();
    if (funType === EFuncType.HeroTuJian) return HeroTujianBag.checkRed();
    return funType === EFuncType.Hero && HeroBag2.checkHeroShowRed();
  }
}
