import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { Ctrl } from '#core/Ctrl';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { _R } from '#core/observer/_R';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, Node, Stage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { rows } from '../../../tests/rows';
import { BuildCtrl } from './BuildCtrl';

const stage = new Stage();
_R.startup(stage);

const { Tower, WorldBoss, Shop, Hero } = EFuncType;
const log: string[] = [];
vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => void log.push('closed'));

/** Two functions have screens. */
class Screens extends Ctrl {
  override registerListens(): string[] {
    return [EEvent.TowerMain, EEvent.WBossMain, EEvent.MenuVisible];
  }
  override execute(name: string, body: unknown): void {
    log.push(name === EEvent.MenuVisible ? `menu ${body}` : 'opens');
  }
}
Screens.register();
BuildCtrl.register();

const tap = (func: EFuncType): void => R.notifyView(EEvent.BuildOpenView, func);

beforeEach(() => {
  const open = [Tower, WorldBoss, Hero].map(functionId => ({ functionId, defaultBtn: 1 }));
  rows('FunctionOpenCfg', ...open, { functionId: Shop, defaultBtn: 1, con: [{ lv: 9 }] });
  clock.tick(10_000);
  log.length = 0;
  ViewMgr.clear();
});

test.each([
  ['closed', Shop, ['closed']],
  ['with a screen', Tower, ['opens', 'menu false']],
  ['with a window', WorldBoss, ['opens']],
  ['no building', Hero, []],
])('a function that is %s', (_, func, expected) => {
  tap(func);
  expect(log).toEqual(expected);
});

test('the player goes on seeing the city until the screen opens or the menu is back, but not for long', () => {
  const menu = new Node();
  R.app.menu = menu;
  menu.visible = false;
  tap(Tower);
  expect(stage.isNoticed()).toBe(false);
  menu.visible = true;
  expect(stage.isNoticed()).toBe(true);
  menu.visible = false;
  clock.tick(500);
  expect(stage.isNoticed()).toBe(true);
  R.app.menu = null;
});

test('the menu is shown again if the server refuses or does not answer', () => {
  tap(Tower);
  clock.tick(2900);
  expect(log).toEqual(['opens', 'menu false']);
  clock.tick(200);
  expect(log.pop()).toBe('menu true');
  tap(Tower);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onErrorResq, { error: 1 });
  expect(log.pop()).toBe('menu true');
  clock.tick(5000);
  expect(log.pop()).toBe('menu false');
});

test('the menu changes only after a loading screen has opened', () => {
  tap(Tower);
  ViewMgr.preViewUrl.set('tower', new ViewInfo('tower'));
  clock.tick(4000);
  expect(log.pop()).toBe('menu false');
  ViewMgr.preViewUrl.clear();
  clock.tick(3000);
  expect(log.pop()).toBe('menu true');
});
