import { ActivityData } from '#app/data/ActivityData';
import { DailyData } from '#app/data/DailyData';
import type { Coupon } from '#app/data/item/coupons';
import { MainMoreData } from '#app/data/MainMoreData';
import { RoleData } from '#app/data/RoleData';
import { BattleModel } from '#app/model/BattleModel';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { DotPlatformUtils, ELoginDotType } from '#client/net/DotPlatformUtils';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import { isWhole, type Node, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { CouponView } from '../charge/CouponView';
import { ButtonLists } from './ButtonLists';
import { FirstAd } from './FirstAd';
import { sendFirstRequests } from './firstRequests';
import { flyDrops } from './flyDrops';
import { MainBtnComp } from './MainBtnComp';
import { MainLeftMore } from './MainLeftMore';
import { isPage, makePage } from './pages';

export interface MainMenu extends Nodes<'a__main/MainMenu'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MenuUpdateBagRedPoint]: { visible: boolean };
    [EEvent.MenuUpdateHeroBagRedPoint]: { visible: boolean };
    [EEvent.MeunSelect]: Selection;
  }
}

/** What `MeunSelect` carries: a page, and the function of the tab to show on it. */
interface Selection {
  btnType: number;
  funType?: number;
}

/** Props that activate a totem. */
const TOTEM_PROPS = [11011, 11012];

/** The main menu: five pages, and the buttons around the city. */
export class MainMenu extends AView {
  override $viewName = 'MainMenu';
  private readonly m_pViewDict: Record<string, AView> = {};
  private m_pCurView: AView | null = null;
  private m_pMainIndex?: MainBtnType;
  private lists!: ButtonLists;
  private ad!: FirstAd;
  private couponView?: CouponView;

  protected override reactions(): Reactions {
    return {
      [EEvent.MeunSelect]: selection => this.doSelectView(selection),
      [EEvent.MenuVisible]: on => this.show(on),
      [EEvent.MenuTopVisible]: () => this.showTopBar(),

      [EEvent.Activity_UpdateList]: () => this.lists.fill(),
      [EEvent.PayUpdateShow]: () => this.lists.fill(),
      [EEvent.ShareUpdateShow]: () => this.lists.fill(),
      [EEvent.LevelUp]: () => this.onLevelUp(),
      [EEvent.UpdateRedPointByMainID]: row => this.lists.refresh(row),
      [EEvent.UpdateRedPointByFunID]: func => this.lists.refresh(ActivityData.getMainBtnId(func)),
      [EEvent.UpdateMBtnEff]: ({ funType }) => this.lists.refresh(ActivityData.getMainBtnId(funType)),
      [EEvent.TriggerBobbleTips]: () => this.showMore(),

      [EEvent.UpdateOnlineRewards]: () => this.showRewardIcons(),
      [EEvent.AdvOnlineUpdate]: () => this.showRewardIcons(),

      [EEvent.UpdateGuildRedPoint]: () => this.updateRedPoints(),
      [EEvent.ZeroReset]: () => this.updateRedPoints(),
      [EEvent.MenuUpdateBagRedPoint]: body => this.m_pBag.img_red.setVisible(body.visible),
      [EEvent.MenuUpdateHeroBagRedPoint]: body => this.m_pHero.img_red.setVisible(body.visible),
      [EEvent.onUpdateRedDotSystem]: () => this.onServerFlags(),
      [ItemModel.ItemChange]: gained => this.onPropsChanged(gained?.list ?? []),
      [EEvent.onPropertyUpdate]: body => this.onMoney(body.pro ?? []),

      [EEvent.ChargeInfo]: () => this.isCity && this.ad.onChargeInfo(),
      [EEvent.ShowFirstAd]: place => this.ad.moveBeside(place),
      [EEvent.ShowCouponTips]: coupon => this.showCoupon(coupon),
      [EEvent.HideFirstAd]: () => this.ad.close(),
      // It would lie over the building that a guide points at.
      [EEvent.IsGuiding]: body => body.isShow || this.ad.hide(),
      [EEvent.HangUpDrop2]: drops => flyDrops(drops, this.m_pBag.toStage(40, 50)),
    };
  }

  // --- Opening and layout ------------------------------------------------------------------

  override doOpen(): void {
    R.app.menuLayer.addChildAt(this, 1);
    R.app.menu = this;
    this.doSelectView({ btnType: MainBtnType.City });
  }

  protected override onCreate(): void {
    const dot = GameConst.IsNewAccount ? ELoginDotType.Dot1700 : ELoginDotType.Dot15000;
    DotPlatformUtils.loginDot(dot, RoleData.rid, RoleData.level);
    this.lists = new ButtonLists(this);
    this.ad = new FirstAd(this);
    this.m_pBattle.setASkeleton('menu/iconZhanYi', MainBtnType.Battle);
    this.m_pMainCity.setInfo('a__mainMenu/main_city.png', MainBtnType.City);
    this.m_pHero.setInfo('a__mainMenu/main_hero.png', MainBtnType.Hero);
    this.m_pBag.setInfo('a__mainMenu/main_bag.png', MainBtnType.Bag);
    this.m_pFaction.setInfo('a__mainMenu/main_faction.png', MainBtnType.Faction);
    this.m_pGm.on('click', this, () => R.notifyView(EEvent.Demo_GMView));
    this.m_pFight.on('click', this, () => BattleModel.testBattle());
    MainMoreData.init();
    this.lists.fill();
    this.onResize();
    this.styleButtons();
    this.updateRedPoints();
    sendFirstRequests();
  }

  override onResize(): void {
    const { width, height } = R.app.stage;
    this.resize(width, height);
    const lower = GameConst.mainNotch;
    // Tall phones have more room below.
    const higher = GameConst.isTall ? 50 : 0;
    const { list_left, list_right, list_top, list_top2, list_top3, list_top4, boxArrow, m_pGm, m_pFight } = this;
    list_left.bottom = this.img_left.bottom = 270 + higher;
    this.chatcomp.showSendBox(GameConst.isTall);
    list_right.top = list_top.y = list_top2.top = 128 + lower;
    list_top3.top = 228 + lower;
    list_top4.top = 328 + lower;
    boxArrow.top = 138 + lower;
    this.box_rewardIcons.bottom = 275 + higher;
    m_pGm.bottom = m_pFight.bottom = 280 + higher;
    // Pages that are not shown would keep the old size.
    for (const page of Object.values(this.m_pViewDict)) {
      page.fitStage();
      page.onResize();
    }
  }

  protected override doDestroy(): void {
    // The page that is shown goes with the menu's own children.
    for (const page of Object.values(this.m_pViewDict)) page.destroy();
  }

  private show(on: boolean): void {
    this.visible = this.active = on;
  }

  // --- Pages -------------------------------------------------------------------------------

  /** The page that is shown. */
  get view(): AView | null {
    return this.m_pCurView;
  }
  /** The pages that were opened so far, by their type. */
  get viewMap(): Readonly<Record<string, AView>> {
    return this.m_pViewDict;
  }
  getView(type: MainBtnType): AView | null {
    return this.m_pViewDict[type] ?? null;
  }
  private get isCity(): boolean {
    return this.m_pMainIndex === MainBtnType.City;
  }

  doSelectView({ btnType, funType = 0 }: Selection): void {
    if (ports.guide.asks('samePage')) return;
    if (!isPage(btnType)) {
      sayError('不存在的索引', btnType);
      return;
    }
    if (btnType === this.m_pMainIndex) {
      ports.guide.onSamePage(this);
      return;
    }
    this.m_pMainIndex = btnType;
    this.styleButtons();
    for (const page of [...this.m_pViewBox.children]) {
      page.visible = false;
      page.removeSelf();
    }
    this.m_pViewDict[btnType] ??= makePage(btnType, funType);
    const page = this.m_pViewDict[btnType];
    const data = page.viewInfo?.data as { showFunType?: number } | undefined;
    if (data) data.showFunType = funType;
    const show = () => {
      this.m_pViewBox.addChild(page);
      page.visible = true;
      this.changeView(page);
    };
    if (!ViewMgr.attempt(page, show)) {
      this.leaveFailed(btnType);
      return;
    }
    ViewMgr.runAddHandler();
    // The first page appears with the end of the loading screen.
    if (this.m_pCurView) R.app.stage.await(() => isWhole(page));
    this.m_pCurView = page;
    this.doGuideStep('next');
    ViewMgr.checkChatIcon();
  }

  /** Back to the city. The next tap on the page's button makes it anew. */
  private leaveFailed(btnType: MainBtnType): void {
    delete this.m_pViewDict[btnType];
    this.m_pMainIndex = undefined;
    if (btnType !== MainBtnType.City) this.doSelectView({ btnType: MainBtnType.City });
  }

  /** The city has its buttons around it; the other pages stand alone. */
  private changeView(page: AView): void {
    const { isCity } = this;
    this.lists.visible = this.chatcomp.visible = this.menuPop.visible = isCity;
    this.m_pGm.visible = this.m_pFight.visible = isCity && GameConst.showGM;
    this.showRewardIcons();
    if (isCity) {
      (page as AView & { showView?(): void }).showView?.();
      this.ad.offer();
    } else this.ad.hide();
    if (this.m_pMainIndex === MainBtnType.Battle) R.notifyView(EEvent.refreshHu, { isReset: true });
    this.showTopBar();
  }

  private showTopBar(): void {
    R.notifyView(EEvent.MainTopUpVisible, this.isCity || this.m_pMainIndex === MainBtnType.Battle);
  }

  // --- The bar -----------------------------------------------------------------------------

  private get buttons(): MainBtnComp[] {
    return this.box_bottom.children.filter(child => child instanceof MainBtnComp);
  }

  private styleButtons(): void {
    for (const [i, button] of this.buttons.entries()) button.setSelected(i === this.m_pMainIndex, i + 1);
  }

  private updateRedPoints(): void {
    for (const button of this.buttons) button.updateRedPoint();
  }

  /** What the level unlocks may have something to do at once. */
  private onLevelUp(): void {
    this.lists.fill();
    this.updateRedPoints();
  }

  /** Called when the server's red point flags arrive, after the player's goods. */
  private onServerFlags(): void {
    this.updateRedPoints();
    DailyData.checkRoleUpgradeShowRed();
  }

  private onPropsChanged(gained: readonly { propId: number }[]): void {
    this.m_pBag.updateRedPoint();
    if (gained.some(({ propId }) => TOTEM_PROPS.includes(propId))) this.checkTotem();
  }

  private onMoney(changed: readonly { id: number }[]): void {
    if (changed.some(({ id }) => id === RoleAttrEnum.Gold)) this.checkTotem();
  }

  private checkTotem(): void {
    if (!FuncUtils.FuncOpen(EFuncType.Totem)) return;
    R.notifyView(EEvent.RedCheck, { key: EFuncType.Totem, isAll: false });
  }

  // --- Buttons around the city -------------------------------------------------------------

  /** They stand in a row, so the video's takes the other's place while that is hidden. */
  private showRewardIcons(): void {
    this.onlineNode.updateInfo(this.isCity);
    this.advNode.updateInfo(this.isCity);
  }

  private showMore(): void {
    const node = this.leftMoreNode;
    if (node) MainLeftMore.showTips(this, node, MainMoreData.moreLists);
  }

  private showCoupon(coupon: Coupon): void {
    const isReused = this.couponView !== undefined;
    this.couponView ??= this.menuPop.addChild(new CouponView());
    const card = this.couponView;
    ATools.setAnchorCenter(card);
    card.moveTo(-card.width / 2, -card.height / 2);
    card.couponData = coupon;
    card.initView();
    if (!isReused) return;
    card.alpha = 0.5;
    card.setScale(0.7);
    tweens.to(card, { alpha: 1, scaleX: 1, scaleY: 1 }, 300);
  }

  /** The button of a function, and the list in which it stands. */
  findFunNode(func: number): ReturnType<ButtonLists['find']> {
    return this.lists.find(func);
  }

  // --- What the guide points at ------------------------------------------------------------

  get mainCityMenu(): Node {
    return this.m_pMainCity;
  }
  get heroMenu(): Node {
    return this.m_pHero;
  }
  get battleMenu(): Node {
    return this.m_pBattle;
  }
  get bagMenu(): Node {
    return this.m_pBag;
  }
  get guildMenu(): Node {
    return this.m_pFaction;
  }
  get strongerNode(): Node | undefined {
    return this.findFunNode(EFuncType.Stronger)?.node;
  }
  get signNode(): Node | undefined {
    return this.findFunNode(EFuncType.Sign)?.node;
  }
  get dailyTaskNode(): Node | undefined {
    return this.findFunNode(EFuncType.DailyTasks)?.node;
  }
  get leftMoreNode(): Node | undefined {
    return this.findFunNode(EFuncType.More)?.node;
  }
}
