import { expect, test, vi } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { durationOf } from '#app/data/XSTaskData';
import type { XSTaskItem } from '#app/view/xuanshang/XSTaskItem';
import type { YuanZhengMainView } from '#app/view/yuanZheng/YuanZhengMainView';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { command } from '../server/game/commands';
import { runOf } from '../server/game/expedition/run';
import { recordFight } from '../server/game/playerActions';
import { arenaTickets, luckCoins, voidCrystals } from '../server/tables/activityGoods';
import { expectClaim, showActivity } from './activityKinds/kindCase';
import { finishBattle, openEntry, placeHeroes, resetMines, tapMine } from './mineWar';
import * as game from './quietGame';

// What a player does on the screens of other features must reach the activities that count it.

game.useGame();

async function draw(func: EFuncType, button: string): Promise<void> {
  await game.giveGoods(luckCoins(10), voidCrystals(10));
  await game.openFunction(func);
  await game.tap(button);
  await game.pass(10_000);
}

async function finishBounty(): Promise<void> {
  // The board's first visit of the day draws its tasks: all of them with three stars.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.6);
  await game.openFunction(EFuncType.XuanShang);
  const cell = await game.see<XSTaskItem>('XSTaskItem');
  random.mockRestore();
  const task = cell.itemData!;
  await game.tap('img_bg', cell);
  await game.tap('一键上阵');
  await game.tap('出发');
  await game.until(() => task.endTime > 0);
  await game.skipTime(durationOf(task) + 7);
  await game.tap('提交');
  await game.pass(2000);
}

async function clearFifthFloor(): Promise<void> {
  await game.openFunction(EFuncType.YuanZheng);
  await game.tap('选择简单难度');
  await game.pass(1000);
  runOf(game.me()).floor = 4;
  await game.closeViews();
  await game.openFunction(EFuncType.YuanZheng);
  const map = await game.see<YuanZhengMainView>('YuanZhengMainView');
  await game.pass(1000);
  await game.tap(map.box_levels.children[4]);
  await game.tap('挑战', 'YuanZhengFloorView');
  await placeHeroes(6);
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
}

async function occupyMine(): Promise<void> {
  resetMines();
  await openEntry();
  await game.tap('card_single');
  await game.see('第1矿区');
  await tapMine(7);
  await game.tap('占领');
  await placeHeroes(3);
  await game.tap('挑战', 'BattleSetView');
  await finishBattle();
}

async function fightInLadder(): Promise<void> {
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
  await game.tap('arenaNode');
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.see('JJCArenaMatchListItemView2');
  await game.tap('挑战', game.findAll('JJCArenaMatchListItemView2')[0]);
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
}

async function composeSixStars(): Promise<void> {
  R.notifyView(EEvent.HeroComView, { cardId: 1460106 });
  await game.pass(1500);
  for (const slot of ['com_slot3', 'com_slot4']) {
    await game.tap(slot);
    await game.see('HCSelectMaterialItem');
    for (const i of [0, 1]) await game.tap(game.findAll('HCSelectMaterialItem')[i]);
    await game.tap('确定');
  }
  await game.tap('合成');
  await game.see('CallRareHeroShow');
}

test.each<[string, number, () => Promise<void>, string]>([
  ['ten wishes', 6009001, () => draw(EFuncType.CommonFountain, 'm_pBtn10'), '10/25'],
  ['ten void summons', 6006001, () => draw(EFuncType.FZ_XuKong, 'btn_ten'), '10 / 15'],
  ['a bounty of three stars', 6203001, finishBounty, '1 / 6'],
  ['the fifth floor of the expedition', 6208001, clearFifthFloor, '1 / 5'],
  ['an occupied mine', 6201001, occupyMine, '1 / 7'],
  ['a ladder fight', 6230001, fightInLadder, '1/5'],
  ['a composed hero', 6204001, composeSixStars, '已完成：1/3'],
])('%s counts for activity %i', async (_, activityId, act, progress) => {
  command(game.me(), `@activity ${activityId}`);
  await act();
  await game.closeViews();
  await showActivity(activityId);
  expect(game.texts('ActivityMainView')).toContain(progress);
});

test('a fight after a login lights no red point for rewards that were claimed', async () => {
  await showActivity(6230001);
  recordFight(game.me(), BattleType.ARENA_DEFENCE1, false);
  await expectClaim('领取', arenaTickets(1));
  await game.closeViews();
  await game.enterAs();
  expect(RedPointData.check(6230001)).toBe(0);
  recordFight(game.me(), BattleType.ARENA_DEFENCE1, false);
  await game.pass(500);
  expect(RedPointData.check(6230001)).toBe(0);
});
