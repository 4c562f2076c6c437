import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import type { AView } from '#core/base/AView';
import { AppConst } from '#core/common/AppConst';
import { alog } from '#core/common/log';
import type { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { easing, Node, tweens } from '#engine';
import { AdaptEnum, TabType } from '#enums/view';
import type { Nodes } from '#generated/nodes';
import { ATabItem } from '../extend/ATabItem';
import { ATabItem1 } from '../extend/ATabItem1';
import { TabItem1 } from '../extend/TabItem1';
import type { BaseList } from './BaseList';
import { TabHost } from './TabHost';
import type { TabInfo } from './TabInfo';

type Bare = Nodes<'a__comp/TabView2'>;
/** The window whose tabs stand on a border has no foot. */
export interface ATabView extends Bare, Partial<Omit<Nodes<'a__comp/TabView'>, keyof Bare>> {}

const CELLS = { [TabType.normal]: ATabItem, [TabType.top]: ATabItem1, [TabType.borderTop]: TabItem1 };
/** The width of a tab in a strip at the top, and the most that the strip takes. */
const STRIP_TAB = 202;
const STRIP_WIDTH = 710;
const STRIP_TOP = 110;
/** Parts of a page that stand right below the strip (`belowTabs` of `screens/kit/`). */
const BELOW_TABS = 'box_belowTabs';
const STRIP_GAP = 8;

/** The common window of several pages. A record of `Ctrl.getTabView` opens it, in one of three looks. */
export class ATabView extends TabHost {
  override $viewName = 'TabView';
  private isShown = false;

  get tabList(): BaseList {
    return this.list_tab;
  }
  protected override get pageBox(): Node {
    return this.viewBox;
  }
  get curView(): Node | undefined {
    return this.viewBox.childAt(0);
  }

  private get type(): TabType {
    return this.viewInfo?.tabType ?? TabType.normal;
  }
  /** The tabs stand on the page's border, and the window is as high as its page. */
  private get isOnBorder(): boolean {
    return this.type === TabType.borderTop;
  }

  protected override onCreate(): void {
    this.img_close?.on('click', this, this.close);
    this.touchBox.on('click', this, this.close);
  }

  /** Also when the open window is requested again, with other tabs or data. */
  override onShow(record: ViewInfo | null): void {
    const { tabs, wanted } = visibleTabs((record?.tab ?? []) as TabInfo[], record?.tabIndex ?? 0);
    if (this.type === TabType.top) this.makeStrip(tabs);
    if (this.isOnBorder) this.list_tab.visible = this.isShown;
    this.initTabView(tabs, wanted, CELLS[this.type]);
  }

  private makeStrip(tabs: TabInfo[]): void {
    const list = this.list_tab;
    for (const [i, tab] of tabs.entries()) tab.type = i === 0 ? 0 : i === tabs.length - 1 ? 2 : 1;
    list.y = STRIP_TOP;
    this.keepBelowNotch(list);
    list.width = Math.min(STRIP_WIDTH, STRIP_TAB * tabs.length);
    list.visible = tabs.length > 1;
  }

  // --- Pages -------------------------------------------------------------------------------

  protected override pageParams(): Record<string, unknown> {
    return { anchor2X: 0.5, anchor2Y: 0.5 };
  }

  protected override showPage(page: AView): void {
    super.showPage(page);
    this.appear();
    // With another height it may need another scale.
    if (this.isOnBorder) ViewMgr.resize(this);
  }

  protected override onPageMissing(): void {
    this.appear();
  }

  /** The first page slides in, and the tabs on its border rise. */
  private appear(): void {
    if (this.isShown) return;
    this.isShown = true;
    if (!this.isOnBorder) return;
    const { viewBox, list_tab: list } = this;
    const { x } = viewBox;
    viewBox.x = -viewBox.width;
    tweens.to(viewBox, { x }, 300, { ease: easing.back.out });

    const window = new Node().resize(list.width, list.height + 2).moveTo(list.x, list.y);
    window.clipRect = { x: 0, y: 0, width: window.width, height: window.height };
    this.addChildAt(window, this.childIndex(list));
    window.addChild(list).moveTo(0, list.height);
    list.visible = true;
    tweens.to(list, { y: 0 }, 250, { delay: 250, ease: easing.quad.out });
  }

  override onResize(): void {
    alog('重置窗体宽高');
    const page = this.curView as AView | undefined;
    if (page) this.onViewResize(page);
    else if (!this.isOnBorder) AUtils.setViewFull(this);
  }

  /** A window with tabs on its border takes the scale of its page, so that tabs and closing mark stay on the frame. */
  override onResizeAfter(): void {
    const page = this.curView as AView | undefined;
    if (page && this.isOnBorder) this.setScale(this.scaleX * scaleOf(page));
    page?.onResizeAfter();
  }

  protected override onViewResize(page: AView): void {
    const { viewBox, isOnBorder } = this;
    const scale = isOnBorder ? 1 : scaleOf(page);
    if (!isOnBorder) page.fitStage(scale);
    page.onResize();
    page.anchor2X = page.anchor2Y = 0.5;
    if (isOnBorder) {
      viewBox.height = page.height;
      this.height = viewBox.y + page.height;
    } else AUtils.setViewFull(this);
    const room = isOnBorder ? viewBox : this;
    page.moveTo(Math.floor(room.width / 2), Math.floor(room.height / 2));
    alog('view height', page.height);

    page.setScale(scale);
    // A page that is scaled down is narrower than the window. Its scenery still fills that.
    const ground = page.childAt(0);
    if (ground?.centerX === 0 && ground.width >= this.width) ground.width = this.width / scale;
    if (this.type === TabType.top) this.fitBelowStrip(page);
    this.m_lblTouchTips.y = (isOnBorder ? viewBox.y : 0) + page.y + (page.height * page.scaleY) / 2 + 25;
    this.pivotY = Math.floor(this.height / 2);
  }

  /** Shrinks what the strip would cover, onto its lower edge. */
  private fitBelowStrip(page: AView): void {
    const list = this.list_tab;
    const { x, y } = list.toStage(0, list.height + STRIP_GAP);
    const edge = list.visible ? page.fromStage(x, y).y : 0;
    for (const place of page.children) {
      const part = place.childNamed(BELOW_TABS);
      part?.setScale(Math.min(1, (place.y + place.height - edge) / part.height));
    }
  }

  /** The window is narrower than this view, and begins below the tabs. */
  protected override get smallBackPlace(): { top: number; right: number } {
    return { top: this.viewBox.y - 22, right: 14 };
  }

  // --- For its pages -----------------------------------------------------------------------

  showTouchTips(shown: boolean, text?: string): void {
    this.m_lblTouchTips.visible = shown;
    if (text) this.m_lblTouchTips.text = text;
  }

  /** The page of that name, for the guide. */
  getGuideView(name: string): AView | null {
    const page = this.pages.find(({ $viewName }) => $viewName === name);
    if (page) return page;
    for (const { clazz } of this.list_tab.array as TabInfo[])
      if (clazz?.name === name) alog('还没找到对象实例', name, '但存在tabview里');
    return null;
  }
}

/** Pages shrink on a low stage. */
function scaleOf({ viewInfo }: AView): number {
  const isFitted = viewInfo?.adaptType === AdaptEnum.Comm && GameConst.sizeRatio > 1.5;
  return isFitted ? AppConst.getCompScale() : 1;
}

/** Filters out hidden tabs, and returns the wanted tab's new index. */
function visibleTabs(all: readonly TabInfo[], index: number): { tabs: TabInfo[]; wanted: number } {
  const tabs = [...all];
  let wanted = index;
  for (let i = tabs.length - 1; i >= 0; i--) {
    const { funcType } = tabs[i];
    if (!funcType || FuncUtils.FuncBtnShow(funcType)) continue;
    tabs.splice(i, 1);
    if (wanted === 1) wanted = 0;
    else if (wanted > i) wanted--;
  }
  return { tabs, wanted };
}
