import { AView } from '#core/base/AView';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import type { TabInfo } from './TabInfo';

/** Placeholder for a page whose scene is loading. */
const LOADING = 1;

/**
 * A window with one page per tab. A page is created when its tab is first selected, and kept until the window closes.
 * Tabs with the same key share a page, whose `onTabSelect` receives the tab.
 *
 * A page gets `onRefresh()` when its tab is selected, and `onRefresh(1)` when the window is on top again.
 */
export abstract class PageHost<Data = unknown> extends AView<Data> {
  /** The page that was made or shown last. */
  view: AView | null = null;
  protected readonly _viewMap = new Map<number | string, AView | typeof LOADING>();

  protected abstract get pageBox(): Node;
  protected abstract get selectedIndex(): number;
  protected abstract tabAt(index: number): TabInfo | undefined;
  /** Gives a page its place. */
  protected onViewResize(_page: AView): void {}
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

  override onRefresh(): void {
    (this.pageBox.childAt(0) as AView | undefined)?.onRefresh(1);
  }

  /** Shows the page of the selected tab, which is made first if need be. */
  protected openPage(tab: TabInfo): void {
    tab.data = this.viewInfo?.data;
    this.onChosen(tab);
    const page = this._viewMap.get(tab.hashCode);
    if (!page) this.makePage(tab);
    else if (page !== LOADING) this.tryPage(tab, page);
  }

  private makePage(tab: TabInfo): void {
    tab.viewParams = this.pageParams();
    if (tab.clazz) {
      const page = new tab.clazz();
      page.open(tab);
      this.onViewCreate(tab, page);
      return;
    }
    this._viewMap.set(tab.hashCode, LOADING);
    ViewMgr.popView(tab, ATools.handler(this, this.onViewCreate, [tab]));
  }

  private onViewCreate(tab: TabInfo, page: AView | null): void {
    if (this.$isClosed) page?.destroy();
    else if (page) {
      this._viewMap.set(tab.hashCode, page);
      page.tabView = this;
      this.view = page;
      // The player may have gone on to another tab meanwhile.
      if (this.tabAt(this.selectedIndex)?.hashCode === tab.hashCode) this.tryPage(tab, page);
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
    const { pageBox, selectedIndex } = this;
    this.view = page;
    page.viewInfo = this.tabAt(selectedIndex)!;
    if (page.parent !== pageBox) {
      pageBox.removeChildren();
      pageBox.addChild(page);
    }
    this.onViewResize(page);
    page.showAsPage(selectedIndex);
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
