import { expect, test } from 'vitest';
import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { getHeroPowerById } from '#app/data/hero/strength';
import { ShengWuData } from '#app/data/ShengWuData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { ShengqiTaskOpenSetItem } from '#app/view/shengqiTask/ShengqiTaskOpenSetItem';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { heroesOf } from '../server/game/features/heroes';
import { mailboxOf } from '../server/game/mail';
import { powerOfHero } from '../server/game/power';
import { RANK_MAIL, refusals } from '../server/tables/campRelics';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

// --- The relics ------------------------------------------------------------------------------

async function openRelics(): Promise<void> {
  await game.tap('英雄');
  await game.tap('圣器');
  await game.see('不熄之炬 Lv.0');
}

async function raise(times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    await game.doubleTap('btn_raise');
    await game.pass(300);
  }
}

const clientPowers = () => heroesOf(game.me()).map(({ id }) => getHeroPowerById(id));

test('levels and grades strengthen only their camp, equally on both sides and from the next login on', async () => {
  const before = clientPowers();
  await openRelics();
  await raise(4);
  expect(game.texts('ShengWuMain')).toEqual(expect.arrayContaining(['不熄之炬 Lv.1', '10/30', '+240']));
  expect(game.texts('HeroAttrUpComp')).toContain('攻击+6');
  await game.tap('升阶');
  await raise(2);
  await game.enterAs();

  const heroes = heroesOf(game.me());
  expect(clientPowers()).toEqual(heroes.map(hero => powerOfHero(game.me(), hero)));
  expect(clientPowers().map((power, i) => power > before[i])).toEqual(
    heroes.map(({ cardId }) => getHeroTeamByCardId(cardId) === 1),
  );
});

test('a reset gives back the dust but not the gold, and grade 0 has none', async () => {
  await game.setGoods(prop(Item.RelicDust, 60), gold(200_000));
  await openRelics();
  await game.tap('btn_left');
  await game.tap('升阶');
  await game.tap('重置');
  expect(game.toasts.at(-1)).toBe('0阶不能重置');
  await raise(2);
  await game.tap('btn_raise');
  await game.see('ResItemTips');
  await game.closeViews();
  expect(game.sent(ProtoDef.onHalidomGradeUpReq_1359004)).toEqual([{ camp: 6 }, { camp: 6 }]);

  expect(ShengWuData.getResetCostReturn(6, 2)).toEqual([prop(Item.RelicDust, 50)]);
  await game.tap('重置');
  await game.doubleTap('btn_reset', 'ShengWuReset');
  await game.miss('ShengWuReset');
  expect([game.owned(prop(Item.RelicDust)), game.owned(gold(0))]).toEqual([60, 50_000]);
});

test('only the leading relic below the top grade has the grade red point', async () => {
  await game.setGoods(gold(9_000_000));
  ShengWuData.setData({ camp: [5, 3, 30].map((grade, i) => ({ camp: i + 1, lv: 0, exp: 0, grade })) });
  expect([1, 2, 3, 4].map(ShengWuData.checkGradeRed)).toEqual([true, false, false, false]);
});

test('a jump opens the relic tab, which a player below its level does not have', async () => {
  FuncUtils.funJump(Number(EEvent.ShengWu_220001));
  await game.see('ShengWuMain');
  await game.setLevel(44);
  await game.enterAs();
  await game.tap('英雄');
  await game.see('BagTemplateView');
  expect([game.sees('圣器'), ShengWuData.data]).toEqual([false, null]);
});

// --- The challenge ---------------------------------------------------------------------------

const schedule = (...types: number[]) => types.map((type, i) => ({ week: i + 1, type }));

async function openChallenge(): Promise<void> {
  await game.openFunction(EFuncType.SuperTask);
  await game.tap('圣器试炼');
  await game.pass(1000);
}

async function choose(week: number, type: number): Promise<void> {
  const rows = game.findAll('ShengqiTaskOpenSetItem') as ShengqiTaskOpenSetItem[];
  await game.tap(rows.find(row => row.itemData!.week === week)!.box_icons.children[type]);
}

/** On a Wednesday, with Monday to Saturday given to the camps 1 to 6. */
async function openWithSchedule(): Promise<void> {
  await game.setTime('wed 10:00');
  await openChallenge();
  for (let day = 1; day <= 6; day++) await choose(day, day);
  await game.tap('保存');
  await game.see('周一、周日开放');
}

test('the editor refuses an incomplete week and a taken camp, and fills the last day by itself', async () => {
  await game.setTime('wed 10:00');
  await openChallenge();
  game.tapAt({ x: 4, y: 4 });
  await choose(1, 2);
  await choose(2, 2);
  await game.tap('保存');
  expect([game.toasts.at(-1), game.sent(ProtoDef.onShengqiTaskSet)]).toEqual(['还有日期没有选择阵营', []]);
  for (let day = 1; day <= 6; day++) await choose(day, day);
  await game.tap('保存');
  await game.see(/^剩余 13:59/, 'tile3');
  expect(game.sent(ProtoDef.onShengqiTaskSet)).toEqual([{ type: 0, week: schedule(1, 2, 3, 4, 5, 6, 0) }]);
  await game.tap('tile1');
  expect(game.toasts.at(-1)).toBe('不在开启时间内');
});

test('before the server has told the schedule, no editor and no purchase opens', async () => {
  await openWithSchedule();
  await game.enterAs();
  await game.openFunction(EFuncType.SuperTask);
  game.delay(ProtoDef.onShengqiTaskData, 3000);
  await game.tap('圣器试炼');
  for (const button of ['tile3', '开放安排', 'btn_add']) {
    await game.tap(button);
    expect(game.topView(), button).toBe('ShengqiTaskView');
  }
  await game.see('剩余挑战次数：5');
});

test('while the schedule of a week is being saved, no editor asks for it again', async () => {
  await game.setTime('wed 10:00');
  await openChallenge();
  for (let day = 1; day <= 6; day++) await choose(day, day);
  game.delay(ProtoDef.onShengqiTaskSet, 2000);
  await game.tap('保存');
  for (const button of ['tile3', '开放安排']) {
    await game.tap(button);
    expect(game.topView(), button).toBe('ShengqiTaskView');
  }
  await game.see(/^剩余/, 'tile3');
  await game.tap('开放安排');
  expect(game.topView()).toBe('ShengqiTaskOpenSetView');
});

test("cancelled edits change nothing, and next week's schedule takes over on Monday", async () => {
  await openWithSchedule();
  await game.tap('开放安排');
  await game.tap('设置');
  await choose(1, 1);
  await game.tap('取消');
  expect([game.sees('待设置'), SuperTaskData.sqThisWeek[0].type]).toEqual([false, 1]);
  await game.tap('设置');
  await choose(2, 1);
  await game.tap('保存');
  await game.pass(500);
  expect(game.sent(ProtoDef.onShengqiTaskSet)[1]).toEqual({ type: 1, week: schedule(2, 1, 3, 4, 5, 6, 0) });
  expect(game.textOf('lbl_time1')).toBe('周一、周日开放');
  await game.setTime('mon 00:01');
  await game.see('周二、周日开放', 'tile1');
  await game.see(/^剩余/, 'tile2');
});

test("a list of levels stays open at midnight, shows the new day's fights, and tells that its camp has none", async () => {
  await openWithSchedule();
  await game.setGoods(diamonds(100));
  await game.tap('tile3');
  await game.tap('btn_add', 'ShengqiTaskSelectView');
  await game.tap('确定', 'InfoDialog');
  await game.see('剩余挑战次数：6', 'ShengqiTaskSelectView');
  await game.setTime('00:00');
  await game.see('剩余挑战次数：5', 'ShengqiTaskSelectView');
  await game.tap('挑战', 'ShengqiTaskSelectView');
  expect([game.toasts.at(-1), game.topView()]).toEqual(['不在开启时间内', 'ShengqiTaskSelectView']);
});

test('a level that was won in a challenge opened over its window, as from a reward, is no longer offered', async () => {
  await openWithSchedule();
  for (let i = 0; i < 2; i++) {
    await openChallenge();
    await game.tap('tile3');
    await game.tap('挑战', game.topView());
    await game.see('ShengqiTaskGuardView');
  }
  await game.tap('挑战', game.topView());
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  expect(ViewMgr.openViews.map(view => view.constructor.name)).not.toContain('ShengqiTaskGuardView');
});

test('a won level is swept until the fights run out, more are bought, and the rank pays on Monday', async () => {
  await openWithSchedule();
  await game.setGoods(diamonds(85), prop(Item.RelicOil, 0));
  await game.tap('tile3');
  await game.tap('挑战');
  await game.tap('挑战', 'ShengqiTaskGuardView');
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.miss('BattleResult');
  for (let i = 0; i < 4; i++) {
    await game.doubleTap('扫荡');
    await game.see('AwardTips');
    await game.pass(2000);
    ViewMgr.history();
  }
  expect([game.owned(prop(Item.RelicOil)), game.textOf('lbl_count', 'ShengqiTaskSelectView')]).toEqual([
    150,
    '剩余挑战次数：0',
  ]);
  await game.tap('挑战', 'ShengqiTaskSelectView');
  await game.doubleTap('确定', 'InfoDialog');
  await game.see('剩余挑战次数：1', 'ShengqiTaskSelectView');
  expect(game.owned(diamonds(0))).toBe(0);

  SuperTaskData.updateBuyNum(0);
  await game.tap('btn_add', 'ShengqiTaskSelectView');
  await game.tap('前往');
  await game.see('PrivilegeMallView');
  await game.closeViews();

  await openChallenge();
  await game.tap('排行');
  await game.tap('奖励');
  await game.see('通关1层');
  await game.setTime('mon 00:01');
  await game.pass(2000);
  const mails = () => mailboxOf(game.me()).mails.filter(({ tid }) => tid === RANK_MAIL);
  expect(mails()).toMatchObject([{ awards: [diamonds(100), prop(Item.RelicDust, 30)] }]);
  // As when the server was off for two weeks.
  await game.setTime('+14d');
  expect(mails()).toHaveLength(3);
});

test('the server refuses invalid requests', async () => {
  await game.setTime('wed 10:00');
  const { client } = await game.joinAs('mallory');
  const week = schedule(1, 2, 3, 4, 5, 6, 0);
  await client.ask(ProtoDef.onShengqiTaskSet, { type: 0, week });
  const cases = [
    [ProtoDef.onShengqiTaskSet, { type: 0, week }, refusals.codes.WeekIsSet],
    [ProtoDef.onShengqiTaskSet, { type: 1, week: schedule(0, 0, 0, 0, 0, 0, 0) }, Refusal.BadRequest],
    [ProtoDef.onShengqiTaskFight, { level: 101 }, refusals.codes.CampClosed],
    [ProtoDef.onShengqiTaskSweep, { level: 301 }, Refusal.NotReached],
    [ProtoDef.onShengqiTaskBuyNum, { num: 4 }, Refusal.Times],
    [ProtoDef.onShengqiTaskBuyNum, { num: -1 }, Refusal.BadRequest],
    [ProtoDef.onHalidomLevelUpReq_1359003, { camp: 7 }, Refusal.BadRequest],
    [ProtoDef.onHalidomGradeResetReq_1359005, { camp: 1 }, refusals.codes.NoGrade],
  ] as const;
  for (const [id, body, error] of cases) expect(await client.askUnchecked(id, body), ProtoDef[id]).toEqual({ error });
});
