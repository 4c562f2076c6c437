import type { BaseList } from '#app/components/base/BaseList';
import { TabHost } from '#app/components/base/TabHost';
import { ActivityData, type ButtonEntry } from '#app/data/ActivityData';
import { RedPointData } from '#app/data/RedPointData';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import type { ActivityTab, TabParams } from '#app/manager/activity/ActivityTab';
import { GameConst } from '#client/GameConst';
import type { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { DESIGN, type Node, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from './ActivityBase';
import { ActivityIcon } from './ActivityIcon';
import { checkRunning } from './checkRunning';

export interface ActivityMainView extends Nodes<'activity/base/ActivityMainView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateRedPointByMainID]: number;
  }
}

export interface OpenRequest extends ButtonEntry {
  /** The activity or the function whose tab opens first. */
  openActId?: number;
  openFuncType?: number;
  /** Handed to every page as `ext`. */
  cusParams?: unknown;
  /** Above 0 it overrides the target. */
  index?: number;
}

const COINS_Y = 10;
/** So much of a page lies under the back button's bar. */
const UNDER_BAR = 67;

/** The window of one main-screen button: a tab for each of its functions and open activities. */
export class ActivityMainView extends TabHost<OpenRequest> {
  override $viewName = 'ActivityMainView';

  private mainUICfgId = 0;
  /** The last tab that showed a page. The window returns to it after a pop-up tab. */
  private lastPageTab: ActivityTab | null = null;

  get tabList(): BaseList {
    return this.list_tab;
  }
  protected get pageBox(): Node {
    return this.m_BoxChild;
  }
  private get tabs(): ActivityTab[] {
    return this.list_tab.array as ActivityTab[];
  }
  get selectedTab(): ActivityTab | undefined {
    return this.tabs[this.list_tab.selectedIndex];
  }

  override get visible(): boolean {
    return super.visible;
  }
  /** The chat button leaves its place beside the header while another screen hides the window. */
  override set visible(isShown: boolean) {
    super.visible = isShown;
    if (this.isAwaked) R.notifyView(EEvent.chat_changeIconPos, isShown);
  }

  /** The page that is shown. The guide's paths start here. */
  get curViewNode(): AView | undefined {
    return this.m_BoxChild.children[0] as AView | undefined;
  }

  /** The guide points at this. */
  get vipTaskTab(): Node | false {
    const isVipTask = (cell: Node) => (cell as ActivityIcon).itemData?.funcType === EFuncType.VipTask;
    return this.list_tab.cells.find(isVipTask) ?? false;
  }

  // --- Life --------------------------------------------------------------------------------

  protected override onCreate(): void {
    R.notifyView(EEvent.chat_changeIconPos, true);
    this.m_CoinList.setCoinFun(EFuncType.Activity);
    this.showBack();
    this.onResize();
  }

  override onShow({ data, tab = [], tabIndex = 0 }: ViewInfo<OpenRequest>): void {
    const tabs = tab as ActivityTab[];
    if (this.mainUICfgId) {
      // A reused window gets `onRefresh` next, which shows the page.
      this.list_tab.array = tabs;
      this.list_tab.selectQuietly(tabs[tabIndex] ? tabIndex : 0);
      this.list_tab.scrollIntoView(this.list_tab.selectedIndex);
      // But that leaves a pop-up tab without opening it. The window must be on top first, to lie below the pop-up.
      if (this.selectedTab?.param.popPanel) timers.frameOnce(1, this, this.onViewSelect, [this.list_tab.selectedIndex]);
      return;
    }
    const { mainUICfgId, redPoint, openActId, openFuncType } = data!;
    this.mainUICfgId = mainUICfgId;
    const wantsRed = redPoint && !openActId && !openFuncType;
    const firstRed = wantsRed ? tabs.findIndex(({ redPointKey }) => RedPointData.check(redPointKey)) : -1;
    this.initTabView(tabs, firstRed < 0 ? tabIndex : firstRed, ActivityIcon);
  }

  /** The window is on top again. */
  override onRefresh(): void {
    const page = this.curViewNode;
    // A page that ends while it is shown stays until the player turns to another tab.
    if (page && page.viewInfo === this.selectedTab && hasEnded(page)) return;
    const index = this.selectedTab?.param.popPanel ? this.getSelectIndex() : this.list_tab.selectedIndex;
    if (index < 0) {
      this.close();
      return;
    }
    if (index !== this.list_tab.selectedIndex) this.list_tab.selectQuietly(index);
    if (!ScreenUpdate.isRunning) this.list_tab.scrollIntoView(index);
    this.onViewSelect(index);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.UpdateActivityMainTab];
  }

  override handleMessage(): void {
    for (const page of this.pages) if (hasEnded(page)) OpeningRequests.forget(page);
    this.updateTab();
  }

  override toDestroy(): void {
    R.notifyView(EEvent.RedCheck, { key: EFuncType.MainCity, isAll: true });
  }

  protected override doDestroy(): void {
    super.doDestroy();
    R.notifyView(EEvent.UpdateRedPointByMainID, this.mainUICfgId);
    R.notifyView(EEvent.chat_changeIconPos, false);
  }

  // --- Tabs --------------------------------------------------------------------------------

  /** Builds the tabs anew, after an activity or an offer has ended. */
  private updateTab(): void {
    const tabs = ActivityData.getTabListByType(this.mainUICfgId);
    if (tabs.length) this.initTabView(tabs, 0, ActivityIcon);
    else {
      alog('活动标签列表为空', this.mainUICfgId);
      this.close();
    }
  }

  /** The tab to return to from a pop-up tab, or -1 if no tab has a page. */
  private getSelectIndex(): number {
    const before = this.tabs.indexOf(this.lastPageTab!);
    return before < 0 ? this.tabs.findIndex(({ param }) => !param.popPanel) : before;
  }

  protected override onViewSelect(index: number): void {
    const tab = this.tabs[index];
    // Its activity may have ended under another tab.
    if (tab?.param.activityId && !checkRunning(tab.param.activityId)) {
      this.updateTab();
      return;
    }
    if (!tab?.param.popPanel) {
      super.onViewSelect(index);
      return;
    }
    this.leavePage();
    // The name keeps a jump from inside the pop-up from opening a second one.
    ViewMgr.popView(Object.assign(new ViewInfo(tab.url, tab.param, PopEnum.Comm), { name: tab.url }));
  }

  protected override onChosen(tab: ActivityTab): void {
    this.leavePage();
    this.lastPageTab = tab;
    tab.data = tab.param;
    this.dropPageOfOtherActivity(tab);
    this.m_CoinList.setCoinAct(tab.param.activityId, tab.param.funcType);
  }

  private leavePage(): void {
    if (this.curViewNode instanceof ActivityBase) this.curViewNode.switchOtherTab();
  }

  /** Pages read their contents and prices at creation, so a page serves one activity and period only. */
  private dropPageOfOtherActivity({ hashCode, param }: ActivityTab): void {
    const page = this._viewMap.get(hashCode);
    if (typeof page !== 'object') return;
    const served = page.viewInfo?.data as TabParams;
    if (served.activityId === param.activityId && served.activityNum === param.activityNum) return;
    this._viewMap.delete(hashCode);
    page.destroyAll();
  }

  // --- Pages -------------------------------------------------------------------------------

  protected override showPage(page: AView): void {
    const before = this.curViewNode;
    page.viewInfo = this.selectedTab!;
    if (page !== before) {
      this.m_BoxChild.removeChildren();
      this.onViewResize(page);
      this.m_BoxChild.addChild(page);
    }
    // Its creation may have rebuilt the tabs.
    if (page === this.curViewNode) page.showAsPage(this.list_tab.selectedIndex);
    if (before && before !== page) this.doGuideStep('next');
  }

  override onResize(): void {
    const notch = GameConst.notch;
    this.m_BoxMain.top = notch;
    this.m_CoinList.y = notch + COINS_Y;
    if (this.curViewNode) this.onViewResize(this.curViewNode);
  }

  /**
   * A page as wide as the stage takes all the height; a narrower one, made as a pop-up, is centred. One that is scaled
   * down is narrower than the window, but its pictures reach over its sides.
   */
  protected override onViewResize(page: AView): void {
    const aroundPage = this.m_BoxChild.top! + this.m_BoxChild.bottom!;
    const room = this.height - this.m_BoxMain.top! - aroundPage;
    const scale = Math.min(1, (room - UNDER_BAR) / (DESIGN.height - aroundPage - UNDER_BAR));
    if (page.width >= DESIGN.width) page.height = room / scale;
    ATools.setAnchorCenter(page);
    page.setScale(scale);
    page.moveTo(this.width / 2, room / 2);
    if (page.isAwaked) page.onResize();
  }
}

/** The window keeps such a page, but its requests would be refused. */
function hasEnded({ viewInfo }: AView): boolean {
  const { activityId } = (viewInfo as ActivityTab).param;
  return activityId > 0 && !ActivityOpen.checkActIsOpenById(activityId);
}
