import { type FuncTab, placeInStrip } from '#app/components/extend/ListFuncTabItem';
import { DayLimitData } from '#app/data/DayLimitData';
import { AView } from '#core/base/AView';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';
import { StrongerFormView } from './StrongerFormView';
import { StrongerQuesView } from './StrongerQuesView';
import { StrongerResView } from './StrongerResView';
import { StrongerShopView } from './StrongerShopView';

export interface StrongerView extends Nodes<'stronger/StrongerView'> {}

const TABS = [
  ['推荐阵容', StrongerFormView],
  ['获取资源', StrongerResView],
  ['市场攻略', StrongerShopView],
  ['发展攻略', StrongerQuesView],
] as const;

/** The become-stronger guide. A tab's page is made at its first selection, and kept until the window closes. */
export class StrongerView extends AView {
  override $viewName = 'StrongerView';
  private readonly pages = new Map<number, Node>();

  protected override onCreate(): void {
    this.list_tab.array = TABS.map(([funcName], i): FuncTab => ({ funcName, type: placeInStrip(i, TABS.length) }));
    this.list_tab.selectHandler = index => this.showPage(index);
    this.list_tab.selectedIndex = 0;
    DayLimitData.setDayLimit(`red${EFuncType.Stronger}`);
  }

  private showPage(index: number): void {
    if (!this.pages.has(index)) this.pages.set(index, this.box_page.addChild(new TABS[index][1]()));
    for (const [i, page] of this.pages) page.visible = i === index;
    this.img_inner.visible = index > 0;
  }
}
