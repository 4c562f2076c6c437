import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler, type Node } from '#engine';
import type { BaseList } from './BaseList';
import type { TabCell } from './TabCell';
import type { TabInfo } from './TabInfo';

/** Placeholder for a page whose scene is loading. */
const LOADING = 1;

/**
 * A window with one page per tab. A page is created when its tab is first selected, and kept until the window closes.
 * Tabs with the same key share a page, whose `onTabSelect` receives the tab.
 */
export abstract class TabHost<Data = unknown> extends AView<Data> {
  /** The page that was made or shown last. */
  view: AView | null = null;
  protected readonly _viewMap = new Map<number | string, AView | typeof LOADING>();
  protected _lastSelIndex = 0;

  abstract get tabList(): BaseList;
  protected abstract get pageBox(): Node;
  /** Gives a page its place. */
  protected abstract placePage(page: AView): void;
  /** Properties to copy onto a page when it opens. */
  protected pageParams(): Record<string, unknown> | null {
    return null;
  }
  /** A tab was chosen, and nothing forbids it. */
  protected onChosen(_tab: TabInfo): void {}
  /** A page could not be loaded, or failed. */
  protected onPageMissing(): void {}

  protected get pages(): AView[] {
    return [...this._viewMap.values()].filter(page => page !== LOADING);
  }

  /** Falls back to the first tab if the wanted one is missing. */
  protected showTabs(tabs: TabInfo[], wanted: number, cell: new () => TabCell): void {
    const list = this.tabList;
    list.cell = cell;
    list.selectable = true;
    list.selectHandler = index => this.onViewSelect(index);
    list.on('tap', this, this.onTap);
    list.array = tabs;
    list.selectQuietly(-1);
    list.selectedIndex = tabs[wanted] ? wanted : 0;
    // Shows the tab before it, too: nobody would look for tabs beyond the left edge.
    list.scrollTo(Math.max(0, list.selectedIndex - 1));
  }

  /** Retries a page that failed. */
  private onTap(index: number): void {
    const tab = this.tabAt(index);
    if (tab && index === this.tabList.selectedIndex && !this._viewMap.has(tab.hashCode)) this.onViewSelect(index);
  }

  protected onViewSelect(index: number): void {
    const tab = this.tabAt(index);
    if (!tab) return;
    if (!canOpen(tab, true)) {
      const tabs = this.tabList.array as TabInfo[];
      const last = tabs[this._lastSelIndex];
      this.tabList.selectedIndex = last && canOpen(last) ? this._lastSelIndex : tabs.findIndex(each => canOpen(each));
      return;
    }
    this._lastSelIndex = index;
    tab.data = this.viewInfo?.data;
    this.onChosen(tab);
    const page = this._viewMap.get(tab.hashCode);
    if (!page) this.makePage(tab);
    else if (page !== LOADING) this.tryPage(tab, page);
  }

  private tabAt(index: number): TabInfo | undefined {
    return this.tabList.getItem<TabInfo>(index);
  }

  private makePage(tab: TabInfo): void {
    tab.viewParams = this.pageParams();
    if (tab.clazz) {
      const page = new tab.clazz();
      page.open(tab);
      this.onPage(tab, page);
      return;
    }
    this._viewMap.set(tab.hashCode, LOADING);
    ViewMgr.popView(tab, new Handler(this, this.onPage, [tab]));
  }

  private onPage(tab: TabInfo, page: AView | null): void {
    if (this.$isClosed) page?.destroy();
    else if (page) {
      this._viewMap.set(tab.hashCode, page);
      page.tabView = this;
      this.view = page;
      // The player may have gone on to another tab meanwhile.
      if (this.tabAt(this.tabList.selectedIndex)?.hashCode === tab.hashCode) this.tryPage(tab, page);
    } else this.dropPage(tab);
  }

  /** The window stays open if a page fails. */
  private tryPage(tab: TabInfo, page: AView): void {
    if (ViewMgr.attempt(page, () => this.showPage(page))) return;
    this.view = null;
    this.dropPage(tab);
  }

  private dropPage(tab: TabInfo): void {
    this._viewMap.delete(tab.hashCode);
    this.onPageMissing();
  }

  /** Shows a page for the selected tab. */
  protected showPage(page: AView): void {
    const index = this.tabList.selectedIndex;
    const { pageBox } = this;
    this.view = page;
    page.viewInfo = this.tabAt(index)!;
    if (page.parent !== pageBox) {
      pageBox.removeChildren();
      pageBox.addChild(page);
    }
    this.placePage(page);
    page.showAsPage(index);
    page.doGuideStep('open');
  }

  override toDestroyAll(): void {
    for (const page of this.pages) page.toDestroyAll();
    this.toDestroy();
  }

  protected override doDestroy(): void {
    for (const page of this.pages) page.destroy();
    this._viewMap.clear();
    this.view = null;
  }
}

/** With `showTips`, a locked function shows the reason. */
const canOpen = ({ isLock, funcType }: TabInfo, showTips = false): boolean =>
  !isLock && (!funcType || FuncUtils.FuncOpen(funcType, showTips));
