import { expect, test } from 'vitest';
import { RankData } from '#app/data/RankData';
import { stageText } from '#app/view/rank/lists';
import { R } from '#core/R';
import { DESIGN, stage } from '#engine';
import { LOWEST_STAGE } from '#engine/host/fit';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RankFuncType } from '#enums/rank';
import { Refusal } from '../server/tables/errors';
import { diamonds } from '../server/tables/give';
import * as game from './quietGame';

game.useGame();

async function open(funcType: EFuncType): Promise<void> {
  R.notifyView(EEvent.OpenRankView, { funcType });
  await game.see('CurRankView');
  await game.pass(1000);
}

test('the window opens on the wanted list, and each list asks once and finds the own rank', async () => {
  await open(EFuncType.EternityTower);
  expect(game.sent(ProtoDef.getRankItemsReq)).toHaveLength(0);
  for (const tab of ['永恒之塔', '战役', '无尽之塔', '角色等级', '永恒之塔']) {
    // The strip shows only four of its tabs.
    if (!game.sees(tab, 'list_tab')) await game.drag('list_tab', tab === '战役' ? 420 : -280, 0);
    await game.pass(1000);
    await game.tap(tab, 'list_tab');
    await game.see(/^我的排名：\d+$/);
  }
  expect(game.sent(ProtoDef.TowerEternityRank)).toHaveLength(1);
});

test('the campaign has a button for its own ranking', async () => {
  await game.tap('战役');
  await game.tap('排行');
  await game.see('ThresHoldRankView');
});

test('on the lowest stage the chat button leaves the buttons beside the stages free', async () => {
  stage.resize(DESIGN.width, LOWEST_STAGE);
  try {
    await game.tap('战役');
    await game.pass(1000);
    const buttons = game.findAll('box', 'boxRight');
    expect(buttons).toHaveLength(2);
    expect(buttons.filter(game.coverOf)).toEqual([]);
  } finally {
    stage.resize(DESIGN.width, DESIGN.height);
  }
});

test.each([
  // Only the arena's list has no line for the own rank.
  [EFuncType.JJC_ARENA, 'JJCRankItem', 'lbl_point', false],
  [EFuncType.EMengDiGong, 'TeamCopyRankItem', 'lbl_score', true],
  [EFuncType.WarSpiritRisk, 'HangUpRankItem', 'lbl_score', true],
])('function %i opens on a list of its own, from the best score down', async (func, row, score, hasOwnRank) => {
  await game.setLevel(150);
  await open(func);
  const scores = game.findAll(score, row).map(label => Number(game.textOf(label)));
  expect(scores[0]).toBeGreaterThan(scores.at(-1)!);
  expect(scores).toEqual(scores.toSorted((a, b) => b - a));
  expect(game.sent(ProtoDef.getRankItemsReq)).toEqual([]);
  expect(game.sees(/^我的排名：\d+$/)).toBe(hasOwnRank);
});

test('the team dungeon lists the copies that the sample player has cleared from the start', async () => {
  await open(EFuncType.EMengDiGong);
  await game.see('最高关卡：19');
  await game.see(/^我的排名：\d+$/);
});

test('each reached milestone pays once, and the last one puts its red point out', async () => {
  await game.setLevel(30);
  await open(EFuncType.RoleLevel);
  await game.tap('里程碑');
  await game.tap('img_search');
  await game.see(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  await game.closeViews();
  await open(EFuncType.RoleLevel);
  await game.tap('里程碑');
  const before = game.owned(diamonds(0));
  for (let i = 0; i < 2; i++) {
    expect(RankData.red).toContain(RankFuncType.RoleLevel);
    await game.doubleTap('领取');
    await game.tap('确定');
  }
  expect(game.owned(diamonds(0)) - before).toBe(70);
  expect(RankData.red).not.toContain(RankFuncType.RoleLevel);
});

test.each([
  [10201, true, '1-9'],
  [10101, true, '1-1'],
  [10205, false, '2-4'],
  [0, false, ''],
])('stage %i, passed %s, reads "%s"', (value, isPass, text) => {
  expect(stageText({ value, isPass })).toBe(text);
});

test('the server refuses a milestone that is unknown, unreached or claimed', async () => {
  const { client } = await game.joinAs('collector');
  const claim = (subtype: number) => client.ask(ProtoDef.onHistoryRankRew, { type: RankFuncType.Tower, subtype });
  await claim(20);
  expect([await claim(21), await claim(500), await claim(20)]).toEqual(
    [Refusal.BadRequest, Refusal.NotReached, Refusal.Received].map(error => ({ error })),
  );
});
