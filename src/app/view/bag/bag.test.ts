import type { GProp } from '#formats/messages/props';
import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { BagCtrl } from '#app/controllers/BagCtrl';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { ItemModel } from '#app/model/ItemModel';
import { C } from '#core/config/C';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { rows } from '../../../../tests/rows';
import { stage, tap } from '../../../../tests/stage';
import type { PropItem } from './comp/PropItem';
import type { BagBaseView2 } from './verson2/BagBaseView2';
import { BagTemplateView } from './verson2/BagTemplateView';
import type { ShenqiTujian2 } from './verson2/ShenqiTujian2';

vi.spyOn(console, 'error').mockImplementation(() => {});
BagCtrl.register();
ItemTipsCtrl.register();

const NEW = 1;
const ALWAYS = 2;
const FLEETING = 3;
const OF_FIRE = 4;
const OF_WATER = 5;
const FIRE = 1;
const WATER = 2;
const NOW = 1_000_000;
const piece = (id: number, team: number) => ({ id, type: PropType.ShenqiPiece, value: [{ team, churingaId: 1 }] });
rows(
  'PropCfg',
  { id: NEW, redPoint: 1, showInBag: 1 },
  { id: ALWAYS, redPoint: 2, showInBag: 1 },
  { id: FLEETING, showInBag: 1, autoDestory: 1, numLimit: 1 },
  { ...piece(OF_FIRE, FIRE), showInBag: 1 },
  { ...piece(OF_WATER, WATER), showInBag: 1 },
);
for (const func of [EFuncType.BagMing, EFuncType.BagWarSpirit]) C.FunctionOpenCfg[func]!.showBtn = 0;
rows('ChuringaCfg', { churId: 1, quality: 5 });
rows('GlobalCfg', { id: 401001, jsonValue: [{ quality: 5, num: 20 }] });

const own = (propId: number, num: number, overDueTime = 0): GProp => ({
  propId,
  propCode: 100 * propId + num,
  num,
  overDueTime,
  isLock: 0,
  sendRname: '',
});

let page: BagTemplateView;
/** What the bag's button in the menu shows. */
let isRed: boolean;
R.router.registerObserver(
  EEvent.MenuUpdateBagRedPoint,
  new Observer((note: ANotification) => (isRed = (note.getBody() as { visible: boolean }).visible), R),
);

const show = (): void => {
  stage.addChild(page);
  clock.tick(50);
};
const hide = (): void => void page.removeSelf();
const view = () => page.curView as BagBaseView2;
const ids = () => (view().list.array as { data: GProp }[]).map(({ data }) => data.propId);
const tabs = () =>
  (page.topTab.array as { text: string; showRed: boolean }[]).map(({ text, showRed }) => text + (showRed ? '!' : ''));

beforeEach(() => {
  page?.destroy();
  ViewMgr.close(true);
  ItemData.clear();
  TimeUtils.sync(NOW * 1000);
  RoleData.level = 60;
  page = new BagTemplateView();
  page.viewInfo = BagCtrl.getBagViewInfo();
});

test('hero pieces are filtered by camp, and every camp with enough pieces to compose has a red point', () => {
  ItemData.addProp([own(OF_FIRE, 19), own(OF_WATER, 20)]);
  show();
  page.m_pSortList.setType(FIRE);
  expect(ids()).toEqual([OF_FIRE]);
  const { item_1, item_2 } = page.m_pSortList;
  expect([item_1.img_red.visible, item_2.img_red.visible, isRed]).toEqual([false, true, true]);
});

test('the pieces can be scrolled, but not while the guide leads to them', () => {
  ItemData.addProp(Array.from({ length: 60 }, (_, i) => own(OF_FIRE, i + 1)));
  const asks = vi.spyOn(ports.guide, 'asks');
  const scrolls = [true, false].map(isAsking => {
    asks.mockReturnValue(isAsking);
    show();
    const { touch } = view().list.scrollBar;
    hide();
    return touch;
  });
  asks.mockRestore();
  expect(scrolls).toEqual([false, true]);
});

test("the bag's filter is reset by a new visit, but not by another tab or a window on top", () => {
  show();
  const seen: number[] = [];
  const look = () => seen.push(view().m_pType);
  page.m_pSortList.setType(WATER);
  page.topTab.selectedIndex = 1;
  page.topTab.selectedIndex = 0;
  look();
  R.notifyView(EEvent.MenuVisible, false);
  hide();
  show();
  look();
  hide();
  show();
  look();
  expect(seen).toEqual([WATER, WATER, 0]);
});

test('newly unlocked functions add their tabs without changing the selected one', () => {
  RoleData.level = 59;
  page.viewInfo = BagCtrl.getBagViewInfo();
  show();
  page.topTab.selectedIndex = 2;
  hide();
  RoleData.level = 70;
  const before = page.topTab.array.length;
  show();
  expect([before, page.topTab.array.length]).toEqual([4, 6]);
  expect(view().funType).toBe(EFuncType.BagEquip);
});

test('the mark of a new prop ends when it is seen; other marks stay with their item', () => {
  ItemData.addProp([own(NEW, 1)]);
  page.viewInfo!.data!.showFunType = EFuncType.BagProp;
  show();
  const seen = [tabs()[1]];
  hide();
  seen.push(String(isRed));
  show();
  ItemModel.onAddProp({ list: [own(ALWAYS, 1)] });
  seen.push(tabs()[1]);
  hide();
  expect([...seen, isRed]).toEqual(['道具!', 'false', '道具!', true]);
});

test('a prop that arrives between two visits has its mark at the second, and no longer at the third', () => {
  page.viewInfo!.data!.showFunType = EFuncType.BagProp;
  show();
  hide();
  ItemData.addProp([own(NEW, 1)]);
  const isMarked = () => (view().list.cells[0] as PropItem).img_red.visible;
  show();
  const marks = [isMarked()];
  hide();
  show();
  expect([...marks, isMarked()]).toEqual([true, false]);
});

test('expired items are removed, and the server is notified', () => {
  const remove = vi.spyOn(ItemModel, 'removeItem').mockImplementation(() => {});
  const old = own(FLEETING, 1, NOW - 1);
  const fresh = own(FLEETING, 2, NOW + 9);
  ItemData.addProp([old, fresh, own(NEW, 1)]);
  page.viewInfo!.data!.showFunType = EFuncType.BagProp;
  show();
  expect([ids().sort(), remove.mock.calls]).toEqual([[NEW, FLEETING], [[[old.propCode]]]]);
});

test('the last row of a long list is not faded out', () => {
  ItemData.addProp(Array.from({ length: 60 }, (_, i) => own(FLEETING, i + 1, NOW + 9)));
  page.viewInfo!.data!.showFunType = EFuncType.BagProp;
  show();
  const { img_fade, list } = view();
  const before = img_fade.alpha;
  list.scrollBar.value = list.scrollBar.max;
  expect([before, img_fade.alpha]).toEqual([1, 0]);
});

test("a tap opens an item's tips, and the next one does it again", () => {
  ItemData.addProp([own(OF_FIRE, 19)]);
  R.app.menuLayer.addChild(page);
  clock.tick(50);
  const opened = [0, 1].map(() => {
    tap(view().list.getCell(0)!);
    clock.tick(50);
    const name = ViewMgr.view?.$viewName;
    ViewMgr.history();
    clock.tick(300);
    return name;
  });
  expect(opened).toEqual(['ItemTips', 'ItemTips']);
});

test('the artifact album stays where the player has scrolled to when another quality is chosen', () => {
  const shown = Array.from({ length: 100 }, (_, i) => ({
    churId: 100 + i,
    quality: 5 + (i % 2),
    starLv: 6,
    isShow: 1,
  }));
  rows('ChuringaCfg', ...shown);
  R.notifyView(EEvent.Bag_ShenqiTujian);
  clock.tick(500);
  const { list, sortType } = ViewMgr.view as ShenqiTujian2;
  list.scrollBar.value = 300;
  sortType.setType(5);
  expect([list.array.length, list.scrollBar.value]).toEqual([50, 300]);
});
