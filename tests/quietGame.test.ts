import { expect, test, vi } from 'vitest';
import { RoleData } from '#app/data/RoleData';
import { BattleModel } from '#app/model/BattleModel';
import { GuideModel } from '#app/model/GuideModel';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { diamonds } from '../server/tables/give';
import * as game from './quietGame';

// The test tools themselves: a tool that does nothing would let every feature's tests pass.

game.useGame();

test('a tap reaches the topmost node, and fails on a covered one', async () => {
  await game.tap('背包');
  expect(game.sees('BagTemplateView')).toBe(true);
  await game.openFunction(EFuncType.ThresHold);
  expect(game.sees('BagTemplateView')).toBe(false);
  BattleModel.testBattle();
  await game.skipBattle();
  expect(game.topView()).toBe('BattleResult');
  await expect(game.tap('img_speed')).rejects.toThrow(/is covered by/);
  await game.closeViews();
});

test('changes of level, items and time reach the client without opening a window', async () => {
  const before = TimeUtils.getServerTime();
  await game.setLevel(7);
  await game.setGoods(diamonds(4321));
  await game.skipTime(3600);
  expect([RoleData.level, game.sees('4321'), game.topView()]).toEqual([7, true, undefined]);
  expect(TimeUtils.getServerTime() - before).toBeGreaterThan(3600);
});

test('a delayed request waits for game time, and a refused one shows its toast', async () => {
  game.delay(ProtoDef.onGuideStep, 3000);
  GuideModel.doReqGuideData();
  game.refuseNext(ProtoDef.onGuideStep);
  await game.pass(2000);
  expect([game.sent(ProtoDef.onGuideStep).length, game.toasts.length]).toEqual([1, 0]);
  await game.pass(1000);
  expect(game.toasts).toHaveLength(1);
});

test('a guide is followed to its end', async () => {
  await game.setLevel(1);
  await game.resetGuide(GuideId.GuideTalk);
  expect(await game.followGuide(GuideId.GuideTalk)).not.toEqual([]);
});

test('a second player is on the same server, also after a reconnect', async () => {
  const { player } = await game.joinAs('bob');
  expect(player.connection).not.toBeNull();
  expect(player.record.serverId).toBe(game.me().record.serverId);
  await game.reconnect();
});

test.fails('an unexpected error in the log fails the test, also after the mocks are restored', () => {
  vi.restoreAllMocks();
  console.error('planted');
});
