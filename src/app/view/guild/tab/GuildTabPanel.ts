import type { GuildTabInfo } from '#app/components/base/TabInfo';
import type { GuildTabRecord } from '#app/controllers/guildRoutes';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';
import { GuildTab } from './GuildTab';

export interface GuildTabPanel extends Nodes<'guild/tab/GuildTabPanel'> {}

/** Stands for a page whose scene is still loading. */
const LOADING = 1;
const STRIP_TOP = { titled: 68, plain: 45 };

/** The frame of every guild window with several pages. Tabs with one screen key share one page. */
export class GuildTabPanel extends GuildView {
  /** The last tab of each `cacheIndexType`. It outlives the panel. */
  private static readonly cacheIndexDic = new Map<number, number>();

  override $viewName = 'GuildTabPanel';
  private tabs: GuildTabInfo[] = [];
  private buttons: GuildTab[] = [];
  private readonly _viewMap = new Map<number | string, AView | typeof LOADING>();
  private selectedIndex = -1;

  private get record(): GuildTabRecord {
    return this.viewInfo as GuildTabRecord;
  }

  private get pages(): AView[] {
    return [...this._viewMap.values()].filter(page => page !== LOADING);
  }

  protected override onCreate(): void {
    const { title = '', gameRuleType, tab = [] } = this.record;
    this.popUp.title = title;
    this.btn_help.visible = Boolean(gameRuleType);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, gameRuleType!));
    this.scroll_tabs.top = title ? STRIP_TOP.titled : STRIP_TOP.plain;
    this.box_content.top = this.scroll_tabs.top + this.scroll_tabs.height;
    this.tabs = tab;
    this.initTab();
  }

  private initTab(): void {
    let x = 0;
    this.buttons = this.tabs.map((tab, index) => {
      const button = this.box_tabs.addChild(new GuildTab());
      button.name = `guildTab_${index}`;
      button.setTab(tab, index, this.tabs.length);
      button.on('click', this, () => this.setTabSelectedIndex(index));
      button.x = x;
      x += button.width;
      return button;
    });
    this.box_tabs.width = x;
    this.box_tabs.x = Math.max(0, (this.scroll_tabs.width - x) / 2);
  }

  /** Also runs when a panel of the same name is requested while this one is open. */
  override onShow(): void {
    const { cacheIndexType, tabIndex = 0 } = this.record;
    const wanted = cacheIndexType ? (GuildTabPanel.cacheIndexDic.get(cacheIndexType) ?? 0) : tabIndex;
    this.setTabSelectedIndex(this.tabs[wanted] ? wanted : 0);
  }

  /** A tab whose function is locked shows the reason, and the selection stays. */
  setTabSelectedIndex(index: number): void {
    const tab = this.tabs[index];
    if (!tab || tab.isLock || (tab.funcType && !FuncUtils.FuncOpen(tab.funcType, true))) return;
    this.selectedIndex = index;
    for (const [i, button] of this.buttons.entries()) button.selected = i === index;
    if (tab.gameRule) this.popUp.ruleType = tab.gameRule;
    else this.popUp.setWhShow(false);
    const { cacheIndexType, data } = this.record;
    if (cacheIndexType) GuildTabPanel.cacheIndexDic.set(cacheIndexType, index);
    tab.data = data;
    const page = this._viewMap.get(tab.hashCode);
    if (!page) this.loadPage(tab);
    else if (page !== LOADING) this.tryPage(tab.hashCode, page);
  }

  private loadPage(tab: GuildTabInfo): void {
    this._viewMap.set(tab.hashCode, LOADING);
    ViewMgr.popView(tab, new Handler(this, this.onPageLoaded, [tab.hashCode]));
  }

  /** A page that failed is requested again at the next tap on its tab. */
  private onPageLoaded(key: number | string, page: AView | null): void {
    if (this.$isClosed) page?.destroy();
    else if (!page) this._viewMap.delete(key);
    else {
      this._viewMap.set(key, page);
      page.tabView = this;
      if (this.tabs[this.selectedIndex].hashCode === key) this.tryPage(key, page);
    }
  }

  private tryPage(key: number | string, page: AView): void {
    if (!ViewMgr.attempt(page, () => this.showPage(page))) this._viewMap.delete(key);
  }

  private showPage(page: AView): void {
    page.viewInfo = this.tabs[this.selectedIndex];
    if (!page.parent) {
      this.box_content.removeChildren();
      page.centerX = page.centerY = 0;
      this.box_content.addChild(page);
    }
    page.showAsPage(this.selectedIndex);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveBattleBoxInfo];
  }

  override handleMessage(): void {
    for (const { redKey } of this.tabs) if (redKey) RedPointMgr.updateRedPoint(redKey);
  }

  override toDestroyAll(): void {
    for (const page of this.pages) page.toDestroyAll();
    this.toDestroy();
  }

  protected override doDestroy(): void {
    for (const page of this.pages) page.destroy();
    this._viewMap.clear();
  }
}
