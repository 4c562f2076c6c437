import { afterEach, beforeEach, expect, test } from 'vitest';
import { RedPointCtrl } from '#app/controllers/RedPointCtrl';
import { RedPointData, type RedPointOwner } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { RedPointModel } from '#app/model/RedPointModel';
import { followers } from '#core/config/followers';
import { R } from '#core/R';
import { clock, Stage, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { rows } from '../../../../tests/rows';
import { ARedPoint } from './RedPoint';
import { RedQueue } from './RedQueue';

const CITY = EFuncType.MainCity;
const FORGE = 1010;
const TAVERN = 1020;
const HALL = 1030;
const ANVIL = 1011;
const PARENTS = { [CITY]: 0, [FORGE]: CITY, [TAVERN]: CITY, [HALL]: 0, [ANVIL]: FORGE };
const isRunning = () => timers.has(RedQueue, RedQueue.onProcessTick);
const frame = () => clock.tick(1000 / 60);

let stage: Stage;
let red: Set<number | string>;
let asked: (number | string)[];
let owner: RedPointOwner;

RedPointCtrl.register();

function setFunctions(lockedFunction = 0): void {
  const functions = Object.entries(PARENTS).map(([key, parentFunId]) => {
    const functionId = Number(key);
    return { functionId, parentFunId, defaultBtn: 1, con: functionId === lockedFunction ? [{ lv: 99 }] : [] };
  });
  rows('FunctionOpenCfg', ...functions);
}

function marker(key?: number | string, name = ''): ARedPoint {
  const made = new ARedPoint();
  made.name = name;
  stage.addChild(made);
  if (key !== undefined) made.setKey(key);
  return made;
}

beforeEach(() => {
  stage = new Stage();
  red = new Set();
  asked = [];
  owner = {};
  RedPointMgr.init();
  setFunctions();
  for (const key of [CITY, FORGE, TAVERN, HALL, ANVIL, 'own']) {
    const isRed = (which: number | string) => asked.push(which) > 0 && red.has(which);
    RedPointData.register(key, owner, isRed, [key]);
  }
});
afterEach(() => followers.clear());

test('a red point starts hidden, takes its key from its scene, and shows after its check', () => {
  red.add(FORGE);
  const named = marker(undefined, String(FORGE));
  const own = marker('own');
  expect([named.visible, asked]).toEqual([false, []]);
  frame();
  expect([named.visible, own.visible, asked]).toEqual([true, false, [FORGE]]);
  frame();
  frame();
  expect([asked, isRunning()]).toEqual([[FORGE, 'own'], false]);
  named.setKey(FORGE);
  expect(isRunning()).toBe(false);
  named.setKeyEmpty();
  named.setKey(FORGE);
  expect(isRunning()).toBe(true);
});

test('a red point in a hidden part of the screen is drawn when that part opens', () => {
  red.add(FORGE);
  stage.active = false;
  const early = marker(FORGE);
  frame();
  stage.active = true;
  frame();
  expect(early.visible).toBe(true);
});

test('several checks of one key run once, with the widest scope', () => {
  for (const [key, isAll] of [[FORGE], [HALL], [String(FORGE), true], [FORGE, false]] as [number, boolean?][]) {
    RedPointMgr.updateRedPoint(key, isAll);
  }
  frame();
  expect(asked).toEqual([ANVIL]);
  frame();
  expect(asked).toEqual([ANVIL, HALL]);
  expect(isRunning()).toBe(false);
});

test.each([
  ['below, a leaf counts and not the own rule', [TAVERN], CITY, true, [true, false, true, false]],
  ['below, what leads to no leaf hides', [CITY, FORGE], CITY, true, [false, false, false, false]],
  ['alone, the own rule counts', [CITY], CITY, false, [true, false, false, false]],
  ['a building asks for the whole city', [ANVIL], FORGE, false, [true, true, false, true]],
])('%s', (_, waiting, key, isAll, shown) => {
  const markers = [CITY, FORGE, TAVERN, ANVIL].map(one => marker(one));
  for (let i = 0; i < markers.length; i++) frame();
  for (const one of waiting) red.add(one);
  for (let i = 0; i < 5; i++) R.notifyView(EEvent.RedCheck, { key, isAll });
  frame();
  expect([markers.map(({ visible }) => visible), isRunning()]).toEqual([shown, false]);
});

test('a check of the children does not change their parent, and skips children that are not shown', () => {
  const city = marker(CITY);
  const tavern = marker(TAVERN);
  frame();
  frame();
  asked = [];
  red.add(TAVERN).add(CITY);
  R.notifyView(EEvent.RedChildCheck, { key: CITY });
  expect([city.visible, tavern.visible, asked]).toEqual([false, true, [TAVERN]]);
});

test('a locked function is not red, whatever its rule says', () => {
  red.add(FORGE);
  setFunctions(FORGE);
  expect(RedPointData.check(FORGE)).toBe(0);
  setFunctions();
  expect(RedPointData.check(FORGE)).toBe(1);
});

test('the pushed red point of a function counts until the feature has its own data', () => {
  const bodies: unknown[] = [];
  const forge = marker(FORGE);
  const push = (type: number, hasRedPoint: boolean) =>
    RedPointModel.onUpdateRedDotSystemResp({ infos: [{ type, hasRedPoint }] });
  R.router.registerObserver(EEvent.UpdateRedPointByFunID, {
    notifyObserver: (note: { getBody(): unknown }) => bodies.push(note.getBody()),
  } as never);
  push(FORGE, true);
  frame();
  expect([forge.visible, owner.isUsePush, RedPointData.getLoginRedDot(FORGE)]).toEqual([true, true, true]);
  owner.isUsePush = false;
  expect(RedPointData.check(FORGE)).toBe(0);
  // A function without a rule stays dark, and posts nothing.
  push(77, true);
  expect([RedPointData.check(77), RedPointData.getLoginRedDot(77), bodies]).toEqual([0, true, [FORGE]]);
  RedPointData.clear();
  red.add(FORGE);
  expect([RedPointData.getLoginRedDot(77), RedPointData.check(FORGE)]).toEqual([false, 1]);
});

test("a pushed red point also changes the function above it, if that is the same feature's", () => {
  const forge = marker(FORGE);
  for (const [ruler, wanted] of [
    [owner, [true, false]],
    [{}, [false, false]],
  ] as const) {
    RedPointData.register(FORGE, ruler, () => RedPointData.getLoginRedDot(ANVIL));
    const shown = [true, false].map(hasRedPoint => {
      RedPointModel.onUpdateRedDotSystemResp({ infos: [{ type: ANVIL, hasRedPoint }] });
      for (let i = 0; i < 3; i++) frame();
      return forge.visible;
    });
    expect(shown).toEqual(wanted);
  }
});

test('after a logout nothing is checked, and the next player starts anew', () => {
  const forge = marker(FORGE);
  RedPointMgr.clear();
  followers.clear();
  RedPointMgr.updateRedPoint(FORGE);
  frame();
  expect([asked, isRunning()]).toEqual([[], false]);
  forge.destroy();
});
