import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { Ctrl } from '#core/Ctrl';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { classes, clock, files } from '#engine';
import { PopEnum, TabType } from '#enums/view';
import { stage, tap } from '../../../../tests/stage';
import { ATabItem2 } from '../extend/ATabItem2';
import { TabItem1 } from '../extend/TabItem1';
import type { ATabView } from './ATabView';
import { TabInfo } from './TabInfo';
import { TabViewBase } from './TabViewBase';

/** The pages' hook calls, in order. */
const shown: string[] = [];
const pages: Page[] = [];
/** The page that throws as it is shown. */
let faulty = '';

class Page extends AView<{ name: string }> {
  constructor() {
    super();
    pages.push(this);
  }
  override onTabSelect(index: number): void {
    if (this.$viewName === faulty) throw new Error('a fault of the page');
    shown.push(`${this.$viewName}${index}`);
  }
}
for (const name of ['A', 'B']) {
  classes.add(name, Page);
  files.addScenes({
    [`res/skins/app/${name}.scene`]: { type: name, props: { $viewName: name, width: 600, height: 400 } },
  });
}

const HIDDEN = 1;
const SHUT = 2;
vi.spyOn(FuncUtils, 'FuncBtnShow').mockImplementation(id => id !== HIDDEN);
vi.spyOn(FuncUtils, 'FuncOpen').mockImplementation(id => id !== SHUT);
vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  shown.length = pages.length = 0;
});
afterEach(() => ViewMgr.close(true));

function open(tabs: TabInfo[], index = 0, type = TabType.normal): ATabView {
  ViewMgr.popView(new Ctrl().getTabView('window', tabs, undefined, index, type, PopEnum.Comm));
  clock.tick(50);
  return ViewMgr.view as ATabView;
}
const choose = (host: ATabView, index: number) => {
  tap(host.list_tab.getCell(index)!);
  clock.tick(50);
};
const tab = (skin: string, funcType = 0) => new TabInfo(skin, '', funcType || undefined, skin);

test.each<[hidden: number, wanted: number, chosen: string]>([
  [2, 1, 'A0'],
  [0, 2, 'A1'],
  [2, 2, 'A0'],
])('a tab that the player may not see is left out: %d of A, B, A, wanted is %d', (hidden, wanted, chosen) => {
  const tabs = ['A', 'B', 'A'].map((skin, i) => tab(skin, i === hidden ? HIDDEN : 0));
  const host = open(tabs, wanted);
  expect([shown, host.list_tab.array.length]).toEqual([[chosen], 2]);
});

test('tab pages are created at their first selection, shared by tabs of one scene, and destroyed with the window', () => {
  const host = open([tab('A'), tab('B'), tab('A')]);
  expect(pages.length).toBe(1);
  for (const index of [2, 1, 0]) choose(host, index);
  expect([shown, pages.length, host.curView]).toEqual([['A0', 'A2', 'B1', 'A0'], 2, pages[0]]);
  expect(pages[0]).toMatchObject({ tabView: host, x: 375, pivotX: 300, pivotY: 200 });
  tap(host.img_close!);
  expect([pages.every(page => page.destroyed), ViewMgr.view]).toEqual([true, null]);
});

test('a page that closes takes its window along', () => {
  open([tab('A')]);
  pages[0].close();
  expect([pages[0].destroyed, ViewMgr.view]).toEqual([true, null]);
});

test('selecting a locked tab returns to the last one; a locked first tab is replaced by an open one', () => {
  const host = open([tab('A', SHUT), tab('B'), Object.assign(tab('A'), { isLock: true })]);
  expect([shown, host.list_tab.selectedIndex]).toEqual([['B1'], 1]);
  for (const index of [0, 2]) choose(host, index);
  expect([shown, host.list_tab.selectedIndex, pages.length]).toEqual([['B1', 'B1', 'B1'], 1, 1]);
});

test('a page that loads late is shown only if its tab is still selected and the window open', () => {
  const host = open([tab('A'), tab('B')]);
  host.list_tab.selectedIndex = 1;
  host.list_tab.selectedIndex = 0;
  clock.tick(50);
  expect([shown, pages.length]).toEqual([['A0', 'A0'], 2]);

  ViewMgr.close(true);
  ViewMgr.popView(new Ctrl().getTabView('window', [tab('B')]));
  while (!ViewMgr.view) clock.tick(17);
  ViewMgr.history();
  expect(ViewMgr.preViewUrl.size).toBe(1);
  expect(open([tab('B')]).curView).toMatchObject({ $viewName: 'B', destroyed: false });
  expect(pages.map(page => page.destroyed)).toEqual([true, true, true, false]);
});

test('a tap on the tab retries a page that failed to load', () => {
  const host = open([tab('C')], 0, TabType.borderTop);
  const load = vi.spyOn(ViewMgr, 'popView');
  const asked = () => load.mock.calls.length;
  expect([host.list_tab.visible, asked()]).toEqual([false, 0]);
  (host as unknown as { onViewCreate(tab: unknown, page: null): void }).onViewCreate(host.list_tab.array[0], null);
  clock.tick(600);
  expect(host.list_tab.visible).toBe(true);
  choose(host, 0);
  expect(asked()).toBe(1);
  load.mockRestore();
});

test('a page that fails is removed, the other tabs work, and a tap on its tab makes it anew', () => {
  const host = open([tab('A'), tab('B')]);
  faulty = 'B';
  choose(host, 1);
  expect([pages[1].destroyed, host.curView, ViewMgr.view]).toEqual([true, undefined, host]);
  choose(host, 0);
  faulty = '';
  choose(host, 1);
  expect([shown, pages.length]).toEqual([['A0', 'A0', 'B1'], 3]);
});

test('the shown page is told when another window has closed over its own', () => {
  const host = open([tab('A'), tab('B')]);
  choose(host, 1);
  const told = pages.map(page => vi.spyOn(page, 'onRefresh'));
  ViewMgr.popView(new ViewInfo('res/skins/app/A.scene', undefined, PopEnum.Full));
  clock.tick(50);
  ViewMgr.history();
  expect([ViewMgr.view, told.map(({ mock }) => mock.calls)]).toEqual([host, [[], [[1]]]]);
});

test('a tab strip fits its tabs, sets their position styles, and is hidden for a single tab', () => {
  const types = (host: ATabView) => (host.list_tab.array as TabInfo[]).map(({ type }) => type);
  const one = open([tab('A')], 0, TabType.top);
  expect([one.list_tab.visible, types(one)]).toEqual([false, [0]]);
  // Requested again after a level-up, the open window has more tabs.
  const three = open([tab('A'), tab('B'), tab('A')], 0, TabType.top);
  expect([three.list_tab.width, three.list_tab.x, types(three)]).toEqual([606, 72, [0, 1, 2]]);
});

test('a window with tabs on its border slides in its first page, then raises the tabs', () => {
  const host = open([tab('A'), tab('B')], 0, TabType.borderTop);
  expect(host.viewBox.x).toBeLessThan(0);
  clock.tick(600);
  expect([host.viewBox.x, host.list_tab.y, host.height]).toEqual([0, 0, 452]);
  choose(host, 1);
  expect([host.viewBox.x, shown]).toEqual([0, ['A0', 'B1']]);
});

test('on a low stage the tabs stay on the frame of their page', () => {
  GameConst.sizeRatio = 1.56;
  stage.resize(750, 1170);
  const host = open([tab('A')], 0, TabType.borderTop);
  clock.tick(600);
  expect(pages[0].toStage(0, 0)).toEqual(host.toStage((host.width - 600) / 2, host.viewBox.y));
  GameConst.sizeRatio = 0;
  stage.resize(750, 1334);
});

test('opening an open window again selects the wanted tab with the new data', () => {
  const host = open([tab('A'), tab('B')]);
  ViewMgr.popView(new Ctrl().getTabView('window', [tab('A'), tab('B')], { name: 'new', index: 0 }, 1, TabType.normal));
  clock.tick(50);
  expect([ViewMgr.view, shown, pages[1].viewInfo?.data]).toEqual([host, ['A0', 'B1'], { name: 'new', index: 0 }]);
});

test("a shared page receives the window's data under each of its tabs, also after a reopening", () => {
  const ask = (name: string) => {
    ViewMgr.popView(new Ctrl().getTabView('window', [tab('A'), tab('A')], { name, index: 0 }));
    clock.tick(50);
  };
  const name = () => pages[0].viewInfo?.data?.name;
  ask('first');
  choose(ViewMgr.view as ATabView, 1);
  expect(name()).toBe('first');
  ask('second');
  expect([name(), pages.length]).toEqual(['second', 1]);
});

test('a reused tab cell shows the red point of its current entry', () => {
  const painted = new ATabItem2();
  painted.updateCell(Object.assign(tab('A'), { showRed: true }));
  stage.addChild(painted);
  const reused = stage.addChild(new TabItem1());
  reused.updateCell(tab('A', 5));
  reused.img_red.setVisible(true);
  reused.updateCell(tab('B'));
  clock.tick(500);
  expect([painted.img_red.visible, reused.img_red.visible]).toEqual([true, false]);
  for (const cell of [painted, reused]) cell.destroy();
});

class Share extends TabViewBase {}
classes.add('Share', Share);
const scene = {
  type: 'Share',
  props: { width: 640, height: 800 },
  children: [
    { type: 'app/components/pop/PopUpComp', name: 'm_popCom' },
    { type: 'app/components/base/BaseList', name: 'm_ListTab', props: { direction: 'horizontal', height: 72 } },
    { type: 'Node', name: 'm_BoxChild' },
  ],
};

test('in a framed pop-up each tab has its own page and optional rules', () => {
  files.addScenes({ share: scene });
  const tabList = [5, 6].map((func, i) => TabViewBase.createTab('A', func, `tab ${i}`, i && 7));
  ViewMgr.popView(new ViewInfo('share', { tabList, title: '分享', openType: 6 }, PopEnum.Tips));
  clock.tick(50);
  const share = ViewMgr.view as Share;
  expect([shown, share.m_popCom.img_wh.visible, share.m_popCom.m_pTitle.text]).toEqual([['A1'], true, '分享']);
  tap(share.m_ListTab.getCell(0)!);
  clock.tick(50);
  expect([shown, share.m_popCom.img_wh.visible, pages.length]).toEqual([['A1', 'A0'], false, 2]);
});
