import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { type Node, nextId } from '#engine';
import { TabItem1 } from '../extend/TabItem1';
import type { PopUpComp } from '../pop/PopUpComp';
import type { BaseList } from './BaseList';
import type { TabCell } from './TabCell';
import { TabHost } from './TabHost';
import { TabInfo } from './TabInfo';

/** A tab with a page of its own, also where another one has the same scene. */
class PopTab extends TabInfo {
  override readonly hashCode = nextId();
  /** The rules that the frame offers while the tab is chosen. */
  gameRule?: number;
}

export interface TabViewData {
  tabList: TabInfo[];
  title?: string;
  /** The function of the tab to open on. */
  openType?: number;
  tabItemRender?: new () => TabCell;
}

/** What the scene of each such window has. */
export interface TabViewBase {
  m_popCom: PopUpComp;
  m_ListTab: BaseList;
  m_BoxChild: Node;
}

/** A window of several pages inside a pop-up's frame. */
export abstract class TabViewBase extends TabHost<TabViewData> {
  static createTab(
    skinKey: string,
    funcType?: number,
    text?: string,
    gameRule?: number,
    clazz?: new () => AView,
  ): TabInfo {
    return Object.assign(new PopTab(skinKey, '', funcType, text), { gameRule, clazz });
  }

  get tabList(): BaseList {
    return this.m_ListTab;
  }
  protected override get pageBox(): Node {
    return this.m_BoxChild;
  }

  protected override onCreate(): void {
    const { tabList = [], title, openType, tabItemRender = TabItem1 } = this.viewInfo?.data ?? {};
    if (!this.m_popCom || !this.m_ListTab || !this.m_BoxChild) {
      sayError('缺少必要控件  请检查皮肤');
      return;
    }
    if (title) this.m_popCom.title = title;
    const wanted = openType ? tabList.findIndex(({ funcType }) => funcType === openType) : 0;
    this.initTabView(tabList, wanted, tabItemRender);
  }

  protected override onChosen({ gameRule }: PopTab): void {
    if (gameRule) this.m_popCom.ruleType = gameRule;
    else this.m_popCom.setWhShow(false);
  }

  protected override onViewResize(page: AView): void {
    page.onResize();
  }
}
