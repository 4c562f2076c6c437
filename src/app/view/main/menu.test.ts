import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { MenuCtrl } from '#app/controllers/MenuCtrl';
import { MainMoreData } from '#app/data/MainMoreData';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { C } from '#core/config/C';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import type { Cfg } from '#formats/records';
import { tap } from '../../../../tests/stage';
import type { MainActItem } from './MainActItem';
import { MainLeftMore } from './MainLeftMore';
import type { MainMenu } from './MainMenu';

vi.spyOn(console, 'error').mockImplementation(() => {});
MenuCtrl.register();

const LEFT = 1;
const RIGHT = 2;
const TOP = 3;
const TOP2 = 4;
const MORE = 13;
/** Functions that everybody has, and that do something at a tap. */
const FUNCTIONS = [1820, 1840, 1200, 1850, 1400, 3060, 1180, 1300, 1870];

type Row = Cfg<'MainUiBtnTempalte'>;
const rows = new Map<number, Row>();
function button(id: number, pos: number, func: number, order = id): void {
  const row = {
    id,
    pos,
    order,
    funId: [func],
    btn: 'gift.png',
    btn2: '',
    name: 0,
    name1: 0,
    time: 0,
    solo: 0,
    showLv: 1,
  };
  C.MainUiBtnTempalte[id] = row;
  rows.set(id, row);
}

let menu: MainMenu;
function open(): void {
  R.app.menu?.destroy();
  R.app.menu = null;
  R.app.removeAll();
  R.notifyView(EEvent.MenuInit);
  clock.tick(50);
  menu = R.app.menuLayer.childAt(1) as MainMenu;
}
const shown = (list: keyof MainMenu) =>
  (menu[list] as MainMenu['list_left']).cells.map(cell => (cell as MainActItem).itemData!.mainUICfgId);

beforeEach(() => {
  for (const id in C.MainUiBtnTempalte) delete C.MainUiBtnTempalte[id];
  RoleData.clear();
  RoleData.level = 60;
  MainMoreData.clear();
  MainLeftMore.bublle = null;
});

// --- Buttons ---------------------------------------------------------------------------------

test.each([
  ['seven have room, and need no button for more', 6, [6, 5, 4, 3, 2, 1], []],
  ['of eight the last four stay, with the one for more', 7, [4, 3, 2, 1, MORE], [5, 6, 7]],
])('on the left %s', (_, count, stay, more) => {
  for (let id = 1; id <= count; id++) button(id, LEFT, FUNCTIONS[id]);
  button(MORE, LEFT, EFuncType.More, 0);
  open();
  expect([shown('list_left'), MainMoreData.moreLists.map(entry => entry.mainUICfgId)]).toEqual([stay, more]);
});

test('a tap on "more" opens its bubble, the next one or one elsewhere closes it', () => {
  for (let id = 1; id <= 7; id++) button(id, LEFT, FUNCTIONS[id]);
  button(MORE, LEFT, EFuncType.More, 0);
  open();
  const more = menu.leftMoreNode as MainActItem;
  const isOpen = () => MainLeftMore.bublle?.visible;
  tap(more.box);
  clock.tick(50);
  expect([isOpen(), MainLeftMore.bublle!.list.cells.length]).toEqual([true, 3]);
  tap(more.box);
  expect(isOpen()).toBe(false);
  tap(more.box);
  tap(menu.m_pMainCity);
  expect(isOpen()).toBe(false);
  expect(RedPointData.check(EFuncType.More)).toBe(0);
});

test('folded button lists show one button; a red point shows on it, and a new button unfolds them', () => {
  for (const [id, pos] of [RIGHT, RIGHT, TOP, TOP2, TOP2].entries()) button(id + 1, pos, FUNCTIONS[id]);
  open();
  const all = () => [shown('list_right'), shown('list_top'), shown('list_top2')];
  expect(all()).toEqual([[1, 2], [3], [5, 4]]);
  tap(menu.boxArrow);
  clock.tick(300);
  expect([...all(), menu.boxArrow.right]).toEqual([[1], [3], [], 115]);

  // The first button on the right is another one now; what is folded stays so.
  rows.get(1)!.order = 9;
  R.notifyView(EEvent.UpdateRedPointByMainID, 1);
  R.notifyView(EEvent.UpdateRedPointByFunID, FUNCTIONS[3]);
  clock.tick(50);
  expect(all()).toEqual([[2], [3], []]);

  button(6, TOP2, FUNCTIONS[5]);
  R.notifyView(EEvent.UpdateMBtnEff, { funType: FUNCTIONS[5] });
  clock.tick(50);
  expect(all()).toEqual([[2, 1], [3], [6, 5, 4]]);
});

test('unfolding in the middle of folding puts every button back where it was', () => {
  button(1, TOP2, FUNCTIONS[0]);
  button(2, TOP2, FUNCTIONS[1]);
  open();
  const places = () => menu.list_top2.cells.map(({ x, alpha }) => [x, alpha]);
  const before = places();
  tap(menu.boxArrow);
  clock.tick(100);
  tap(menu.boxArrow);
  clock.tick(400);
  expect(places()).toEqual(before);
});

// --- Pages -----------------------------------------------------------------------------------

test('a page is created once; the top bar is shown over the city and the campaign only', () => {
  const bodies: unknown[] = [];
  R.router.registerObserver(
    EEvent.MainTopUpVisible,
    new Observer((note: ANotification) => bodies.push(note.getBody()), { hashCode: -5 }),
  );
  open();
  const { view } = menu;
  for (const button of [menu.m_pHero, menu.m_pBattle, menu.m_pBattle, menu.m_pMainCity]) tap(button);
  expect(bodies).toEqual([true, false, true, true]);
  expect([menu.view, menu.m_pViewBox.numChildren]).toEqual([view, 1]);
  R.notifyView(EEvent.MeunSelect, { btnType: 7 });
  expect(menu.view).toBe(view);
  const hero = menu.getView(MainBtnType.Hero)!;
  menu.destroy();
  expect(hero.destroyed).toBe(true);
});

test('a page that fails leads back to the city, and the next tap makes it anew', () => {
  open();
  const fail = vi.spyOn(menu.m_pViewBox, 'addChild').mockImplementationOnce(() => {
    throw new Error('a fault of the page');
  });
  tap(menu.m_pHero);
  expect([menu.view, menu.getView(MainBtnType.Hero)]).toEqual([menu.getView(MainBtnType.City), null]);
  fail.mockRestore();
  tap(menu.m_pHero);
  expect(menu.view).toBe(menu.getView(MainBtnType.Hero));
});

test('red point checks leave the red point of the bag button alone', () => {
  open();
  R.notifyView(EEvent.MenuUpdateBagRedPoint, { visible: true });
  RedPointMgr.doRunRedPoint(menu.m_pBag.img_red.name, false);
  expect(menu.m_pBag.img_red.visible).toBe(true);
});
