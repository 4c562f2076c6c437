import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import type { BaseList } from './BaseList';
import { PageHost } from './PageHost';
import type { TabCell } from './TabCell';
import type { TabInfo } from './TabInfo';

/** A window whose tabs are a list. A tab whose function is locked can't be selected. */
export abstract class TabHost<Data = unknown> extends PageHost<Data> {
  protected _lastSelIndex = 0;

  abstract get tabList(): BaseList;

  protected override get selectedIndex(): number {
    return this.tabList.selectedIndex;
  }
  protected override tabAt(index: number): TabInfo | undefined {
    return this.tabList.getItem<TabInfo>(index);
  }

  /** Falls back to the first tab if the wanted one is missing. */
  protected initTabView(tabs: TabInfo[], wanted: number, cell: new () => TabCell): void {
    const list = this.tabList;
    list.cell = cell;
    list.selectEnable = true;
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
    if (tab && index === this.selectedIndex && !this._viewMap.has(tab.hashCode)) this.onViewSelect(index);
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
    this.openPage(tab);
  }

  protected override showPage(page: AView): void {
    super.showPage(page);
    page.doGuideStep('open');
  }
}

/** With `showTips`, a locked function shows the reason. */
const canOpen = ({ isLock, funcType }: TabInfo, showTips = false): boolean =>
  !isLock && (!funcType || FuncUtils.FuncOpen(funcType, showTips));
