import { type FuncTab, placeInStrip } from '#app/components/extend/ListFuncTabItem';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { RankListType } from '#enums/rank';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RankPage extends Nodes<'rank/CurRankView'> {}

const TAB_WIDTH = 138;
const MAX_STRIP_WIDTH = 600;
const TOP_WITHOUT_STRIP = 30;

/** The rows of a kind whose function is open. */
export const openRows = (listType: RankListType): Cfg<'ListRewardCfg'>[] =>
  rowsOf(C.ListRewardCfg).filter(row => row.listType === listType && FuncUtils.FuncOpen(row.funId));

/** A page of the rankings window: a strip of functions over one list. */
export abstract class RankPage extends AView<{ funcType: number }> {
  private functions: number[] = [];

  /** One for each tab. */
  protected abstract tabRows(): Cfg<'ListRewardCfg'>[];
  protected abstract showFunction(funId: number): void;

  protected isRed(_funId: number): boolean {
    return false;
  }

  protected override onCreate(): void {
    const { list_tab } = this;
    this.tabView?.showSmallBack();
    const functions = this.tabRows()
      .sort((a, b) => a.order - b.order)
      .map(({ funId }) => funId);
    this.functions = functions;
    list_tab.visible = functions.length > 1;
    if (!list_tab.visible) this.box_ranks.top = TOP_WITHOUT_STRIP;
    if (!functions.length) return;
    list_tab.width = Math.min(TAB_WIDTH * functions.length, MAX_STRIP_WIDTH);
    this.showTabs();
    list_tab.selectHandler = index => this.showFunction(functions[index]);
    list_tab.selectedIndex = Math.max(0, functions.indexOf(this.viewInfo?.data?.funcType ?? 0));
    list_tab.scrollTo(list_tab.selectedIndex);
  }

  protected showTabs(): void {
    const tabs = this.functions.map(
      (funId, i, all): FuncTab => ({
        funcName: FuncUtils.getFuncName(funId),
        type: placeInStrip(i, all.length),
        red: this.isRed(funId),
      }),
    );
    this.list_tab.update(tabs);
  }
}
