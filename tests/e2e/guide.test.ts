import { afterEach, beforeEach, expect, it } from 'vitest';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { stageId } from '#formats/stage';
import { campaignOf } from '../../server/game/features/campaign';
import { guideOf } from '../../server/game/features/guide';
import { roleOf } from '../../server/game/role';
import type { Server } from '../../server/Server';
import { tables, texts } from '../../server/tables';
import { Player } from '../Player';
import { startServer } from '../startServer';

// A new player's first minutes, with every touch where the guide wants it.

const START = 'btn_sure';
const MORE = '点击继续';

/** What the guide figure says in a step. */
const story = (step: number): string => texts.get(tables.GuideStepCfg.get(step)!.storyLan)!;

let server: Server;
let player: Player;
beforeEach(async () => {
  server = await startServer({ isNew: true });
  player = await Player.join({ server, query: 'openId=new' });
});
afterEach(async () => {
  await player.close();
  await server.stop();
});

/** Taps through a guide talk. */
async function listen(step: number): Promise<void> {
  await player.see(story(step));
  await player.tap(MORE);
  await player.miss(story(step));
}

/** Taps where the finger points, once it has come to rest. */
async function follow(): Promise<void> {
  await player.see('finger');
  await player.rest(700);
  await player.tap('finger');
}

it('leads a new player to the campaign, and never again after a skip', async () => {
  await player.tap(START);
  await listen(GuideStepBeginId.ChangeName);

  // The connection breaks with the name on its way: it was taken, and must not be requested again.
  expect(player.errors).toEqual([]);
  server.game.faults.inject('RoleRenameResp', { times: 1, lose: true });
  await player.tap('确定');
  await listen(GuideStepBeginId.GuideTalk);
  player.errors.length = 0;
  const [somebody] = server.game.everybody();
  expect(roleOf(somebody).isNamed).toBe(true);
  await player.see(roleOf(somebody).nick);

  await player.see('finger');
  await player.tap('背包');
  expect(await player.sees('finger')).toBe(true);
  const { y } = await player.see('finger');
  await follow();
  // On the page that this opens it points at the fight button, which stands above the bottom bar.
  await expect.poll(async () => (await player.see('finger')).y).toBeLessThan(y - 30);
  await player.tap('跳过引导');
  await player.miss('跳过引导');
  await expect.poll(() => guideOf(somebody).largeGuide).toContain(GuideId.BattleHandle);

  // The first summon: a rare hero in 3D, then a common one from the next platform.
  campaignOf(somebody).mainLineId = stageId(1, 4);
  await player.page.reload();
  await player.enterGame();
  await follow();
  await listen(GuideStepBeginId.SummonHero + 10);
  await follow();
  await player.tap('box_name');
  await follow();
  await listen(GuideStepBeginId.SummonHero + 25);
  await follow();
  await follow();
  await player.see('btn_callTen');
  await follow();
  await follow();

  const { ChangeName, GuideTalk, BattleHandle, SummonHero } = GuideId;
  expect(guideOf(somebody).largeGuide).toEqual([ChangeName, GuideTalk, BattleHandle, SummonHero]);
  await player.page.reload();
  await player.enterGame();
  await player.rest(500);
  expect([await player.sees(MORE), await player.sees('finger')]).toEqual([false, false]);
  await player.tap('英雄');
  expect(player.errors).toEqual([]);
});
