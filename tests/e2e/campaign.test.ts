import { afterEach, beforeEach, expect, it } from 'vitest';
import { stageId } from '#formats/stage';
import { addTestRow } from '../../server/game/addTestRow';
import { campaignOf, frontierOf, idleFor } from '../../server/game/features/campaign';
import { guideOf } from '../../server/game/features/guide';
import { heroesOf } from '../../server/game/features/heroes';
import type { Player as Account } from '../../server/game/Player';
import { TestClient } from '../../server/game/TestClient';
import type { Server } from '../../server/Server';
import { tables } from '../../server/tables';
import { Player } from '../Player';
import { startServer } from '../startServer';

// A new player's way from the first stage into the second chapter.

const SERVER = 12;
const BOSS = stageId(1, 10);

let server: Server;
let player: Player;
let account: Account;
beforeEach(async () => {
  server = await startServer({ isNew: true });
  await TestClient.enter(server, 'ann', SERVER);
  [account] = server.game.everybody();
  // The first steps of the guide would open over everything.
  guideOf(account).largeGuide = [...tables.GuideCfg.keys()].map(Number);
  player = await Player.join({ server, query: 'openId=ann' });
});
afterEach(async () => {
  await player.close();
  await server.stop();
});

/** Closes automatic pop-ups: level-ups and their rewards. */
async function closeWindows(): Promise<void> {
  for (;;) {
    await player.rest(600);
    if (await player.game.evaluate('ViewMgr.isNoPopView')) return;
    await player.tapAt(3, 3);
  }
}

/** Taps the middle of a node of the open window, while it is there. */
async function tapNode(name: string): Promise<boolean> {
  const middle = `(() => {
    const node = ViewMgr.view?.${name};
    if (!node?.visible) return null;
    const { x, y } = node.toStage(node.width / 2, node.height / 2);
    return { x: x * R.app.stage.clientScale, y: y * R.app.stage.clientScale };
  })()`;
  const spot = (await player.game.evaluate(middle)) as { x: number; y: number } | null;
  if (!spot) return false;
  await player.tapAt(spot.x, spot.y);
  await player.rest(200);
  return true;
}

/** Fights for the stage at the frontier, without watching, and comes back to the campaign's page. */
async function fight(isFirst = false): Promise<void> {
  await player.tap('btn_fight');
  await player.see('敌方阵容');
  // It springs up: a tap meanwhile would miss.
  await player.rest(500);
  await player.tap('btn_fight');
  await player.see('英雄出战');
  await player.rest(500);
  if (isFirst) {
    while (await tapNode('unSelectNode'));
    await player.tap('跳过战斗');
  }
  await Promise.all([player.see('btn_info'), player.tap('btn_fight')]);
  // On a busy machine a victory may have closed by itself.
  await tapNode('btn_sure');
  await closeWindows();
}

it('leads a new player by taps through a chapter and into the next one', async () => {
  await player.enterGame();
  await player.tap('战役');

  await fight(true);
  expect(frontierOf(account)).toBe(stageId(1, 2));
  await player.see('1 - 2');

  // A minute's earnings, however slow the way here was: those of some minutes bring a level-up, whose window opens first.
  Object.assign(campaignOf(account), { store: [], seconds: 0, settled: server.game.nowMs });
  idleFor(account, 1 / 60);
  await player.tap('rewardBox');
  await player.see('挂机奖励');
  await player.tap('确定');
  await closeWindows();

  const { mons } = tables.MainLineCfg.get(stageId(1, 2))!;
  const own = tables.MonsterGroupCfg.get(mons)!;
  addTestRow('MonsterGroupCfg', { ...tables.MonsterGroupCfg.get(mons + 48)!, id: mons });
  try {
    await fight();
  } finally {
    addTestRow('MonsterGroupCfg', own);
  }
  expect(frontierOf(account)).toBe(stageId(1, 2));

  for (const hero of heroesOf(account)) hero.level = 30;
  while (frontierOf(account) <= BOSS) {
    const stage = frontierOf(account);
    await fight();
    expect(frontierOf(account), String(stage)).toBeGreaterThan(stage);
  }

  await player.tap('btn_reward');
  await player.see('通关奖励');
  await player.rest(500);
  await tapNode('canGetNode?.getBtnNode');
  await player.see('灵焰');
  await player.tap('确定');
  await player.miss('灵焰');
  await tapNode('canGetNode?.getBtnNode');
  await player.see('铁翎');
  await closeWindows();
  expect(account.record.kept.campaign).toMatchObject({ claimed: [stageId(1, 1), stageId(1, 2)] });

  await player.tap('下一章');
  await player.tap('name_2');
  await player.tap('确定');
  await player.see('2 - 1');
  expect(account.record.kept.campaign).toMatchObject({ hangUpId: stageId(2, 1), mainLineId: stageId(2, 1) });
  expect(player.errors).toEqual([]);
});
