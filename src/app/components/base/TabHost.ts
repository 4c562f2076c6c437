import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler, type Node } from '#engine';
import type { BaseList } from './BaseList';
import type { TabCell } from './TabCell';
import type { TabInfo } from './TabInfo';

/** Stands for a page whose scene is on its way. */
const LOADING = 1;

/**
 * A window of several pages, one for each tab: made when its tab is first chosen, and kept until the window
 * closes. Tabs of one key share a page, which hears from `onTabSelect` whom it serves.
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
  /** What a page takes on when it opens. */
  protected pageParams(): Record<string, unknown> | null {
    return null;
  }
  /** A tab was chosen, and nothing forbids it. */
  protected onChosen(_tab: TabInfo): void {}
  /** No scene could be loaded. */
  protected onPageMissing(): void {}

  protected get pages(): AView[] {
    return [...this._viewMap.values()].filter(page => page !== LOADING);
  }

  /** A wanted tab that is not there gives way to the first one. */
  protected showTabs(tabs: TabInfo[], wanted: number, cell: new () => TabCell): void {
    const list = this.tabList;
    list.cell = cell;
    list.selectable = true;
    list.selectHandler = index => this.onViewSelect(index);
    list.on('tap', this, this.onTap);
    list.array = tabs;
    list.selectQuietly(-1);
    list.selectedIndex = tabs[wanted] ? wanted : 0;
    list.scrollTo(Math.max(0, list.selectedIndex));
  }

  /** A page that did not come is asked for again. */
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
    else if (page !== LOADING) this.showPage(page);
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
      if (this.tabAt(this.tabList.selectedIndex)?.hashCode === tab.hashCode) this.showPage(page);
    } else {
      this._viewMap.delete(tab.hashCode);
      this.onPageMissing();
    }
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
    page.onTabSelect(index);
    page.onRefresh();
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

/** With tips a function that is not open says why. */
const canOpen = ({ isLock, funcType }: TabInfo, showTips = false): boolean =>
  !isLock && (!funcType || FuncUtils.FuncOpen(funcType, showTips));
