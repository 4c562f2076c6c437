import { expect, test } from 'vitest';
import { DailyData } from '#app/data/DailyData';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { DAILY_TYPES, DailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { roleOf } from '../server/game/role';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold } from '../server/tables/give';
import * as game from './quietGame';

game.useGame();

const EASIEST_GOLD = 101;

/** At role level 22 the first level of three types is open, and the sample player's heroes beat it. */
async function openAtLevel22(): Promise<void> {
  await game.setLevel(22);
  await game.openFunction(EFuncType.Daily);
  await game.pass(1500);
}

async function winFirstFight(): Promise<void> {
  await game.tap('挑战');
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
}

async function useFreeAttempts(): Promise<void> {
  await winFirstFight();
  await game.tap('下一场');
  await game.skipBattle();
  await game.tap('确定');
  await game.see('扫荡');
}

test('a won fight pays, offers the next one while it is free, and turns the level into a sweep', async () => {
  await openAtLevel22();
  expect(game.texts()).toEqual(expect.arrayContaining(['简单', '免费次数', '2/2']));
  const before = game.owned(gold(0));
  await useFreeAttempts();
  expect(game.sent(ProtoDef.onDailyFightReq)).toMatchObject(Array(2).fill({ tid: EASIEST_GOLD, isBuy: false }));
  expect(game.owned(gold(0)) - before).toBe(2 * tables.DailyCfg.get(EASIEST_GOLD)!.dropId[0].num);
  expect(game.textOf('lbl_countName')).toBe('可购买次数');
});

test('a bought sweep needs the diamonds, skips editor and battle, and a double tap pays once', async () => {
  roleOf(game.me()).vipLevel = 10;
  await openAtLevel22();
  await useFreeAttempts();
  await game.setGoods(diamonds(49));
  await game.tap('扫荡');
  expect(game.sent(ProtoDef.onDailyFightReq)).toHaveLength(2);

  await game.closeViews();
  await game.setGoods(diamonds(500));
  await game.openFunction(EFuncType.Daily);
  await game.tap('金币副本');
  await game.doubleTap('扫荡');
  await game.see('BattleResult');
  const prize = tables.DailyCfg.get(EASIEST_GOLD)!.dropId[1].num;
  expect([game.owned(diamonds(0)), game.sees('下一场')]).toEqual([450 + prize, false]);
});

test('with nothing left to buy a tap names the next VIP level, and midnight brings new attempts', async () => {
  roleOf(game.me()).vipLevel = 0;
  await openAtLevel22();
  await useFreeAttempts();
  R.notifyView(EEvent.Daily_Buy, { type: DailyType.Gold });
  for (let left = DailyData.getBuyTimes(DailyType.Gold); left > 0; left--) await game.tap('购买');
  await game.miss('DailyBuyView');
  for (let left = DailyData.getTodayTimes(DailyType.Gold); left > 0; left--) {
    await game.tap('扫荡');
    await game.tap('确定');
  }
  await game.tap('扫荡');
  expect(game.toasts.at(-1)).toMatch(/升到VIP\d+后/);
  // Whoever follows this advice can go on at once.
  game.server.game.commands.get('vipExp')!(game.me(), '100000');
  await game.until(() => DailyData.getBuyTimes(DailyType.Gold) > 0);

  await game.skipTime(DAY);
  await game.see('2/2', 'DailyMainView');
  expect([game.textOf('lbl_count'), game.sees('扫荡')]).toEqual(['2/2', true]);
});

test('locked pages and types show their level instead of the button; each type keeps its page', async () => {
  await openAtLevel22();
  expect(game.sees('btn_left')).toBe(false);
  await game.tap('btn_right');
  expect([game.sees('26级解锁'), game.sees('btn_fight')]).toEqual([true, false]);
  await game.tap('铭文副本');
  expect(game.sees('60级解锁')).toBe(true);
  await game.tap('金币副本');
  expect(game.textOf('lbl_title')).toBe('普通');
  // Also when a level-up has opened the next page.
  RoleData.level = 28;
  await game.tap('升级副本');
  expect(game.textOf('lbl_title')).toBe('简单');
  // A page that it opens under another window needs no other tap.
  await game.tap('英雄副本');
  await game.tap('btn_right');
  await game.see('32级解锁');
  await game.tap('btn_help');
  RoleData.level = 32;
  ViewMgr.history();
  await game.pass(1000);
  expect([game.sees('32级解锁'), game.sees('btn_fight')]).toEqual([false, true]);
});

test('nothing is said about attempts before their records have arrived', async () => {
  game.delay(ProtoDef.onDailyInfoReq, 5000);
  await game.openFunction(EFuncType.Daily);
  await game.pass(3500);
  expect([game.sees('btn_fight'), game.sees('lbl_count')]).toEqual([false, false]);
  await game.see('2/2');
});

test('the red point follows the server before the records and the open types after them', async () => {
  await game.setLevel(16);
  await game.pass(2000);
  expect(RedPointData.check(EFuncType.Daily)).toBe(1);
  await game.openFunction(EFuncType.Daily);
  await useFreeAttempts();
  expect(RedPointData.check(EFuncType.Daily)).toBe(0);
  await game.logOut();
  expect(DAILY_TYPES.map(DailyData.getData)).toEqual([null, null, null, null]);
});

test('the guide leads from the city to the formation editor', async () => {
  await game.setLevel(16);
  await game.resetGuide(GuideId.DailyFB);
  const steps = await game.followGuide(GuideId.DailyFB);
  expect(steps).toEqual(expect.arrayContaining([5, 10, 15, 20].map(step => GuideStepBeginId.DailyFB + step)));
  await game.see('BattleSetView');
});

test.each([
  ['an unknown level', ProtoDef.onDailyFightReq, { tid: 9, isBuy: false }, Refusal.BadRequest],
  ['a locked level', ProtoDef.onDailyFightReq, { tid: 108, isBuy: true }, Refusal.Level],
  ['an unknown type', ProtoDef.onDailyBuyReq, { type: 5, count: 1 }, Refusal.BadRequest],
  ['a negative count', ProtoDef.onDailyBuyReq, { type: 1, count: -1 }, Refusal.BadRequest],
  ['more than the VIP level allows', ProtoDef.onDailyBuyReq, { type: 1, count: 99 }, Refusal.Times],
] as const)('the server refuses %s', async (_, id, request, error) => {
  const { client } = await game.joinAs('bob');
  expect(await client.askUnchecked(id, request)).toEqual({ error });
});
