import { afterEach, beforeEach, expect, test } from 'vitest';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { type Camp, Fight } from '../../server/game/fight/Fight';
import { reward } from '../../server/game/goods';
import type { Player as Account } from '../../server/game/Player';
import type { Server } from '../../server/Server';
import { gold } from '../../server/tables/give';
import { Player } from '../Player';
import { campOf } from '../sampleFights';
import { startServer } from '../startServer';

// Battles in the browser, from the server's report to the next screen.

let server: Server;
let player: Player;
let who: Account;
beforeEach(async () => {
  server = await startServer();
  player = await Player.join({ server, query: 'openId=ann' });
  await player.enterGame();
  who = server.game.everybody().find(({ connection }) => connection?.isOpen)!;
  await player.game.evaluate(countEnds, EEvent.Battle_BattleClose);
});
afterEach(async () => {
  await player.close();
  await server.stop();
  expect(player.errors).toEqual([]);
});

interface Router {
  notifyObservers(notification: { getName(): string }): void;
}
interface Page {
  _R: { m_pRouter: Router };
  ends: number;
}

/** Runs in the page: counts how often a battle is over. */
function countEnds(end: string): void {
  const page = globalThis as unknown as Page;
  const router = page._R.m_pRouter;
  const { notifyObservers } = router;
  page.ends = 0;
  router.notifyObservers = notification => {
    if (notification.getName() === end) page.ends++;
    notifyObservers.call(router, notification);
  };
}
const ends = () => player.game.evaluate(() => (globalThis as unknown as Page).ends);

const STRONG = campOf(1, 200);
/** One hero, who falls at the first blow. */
const WEAK: Camp = { seats: campOf(2, 1).seats.slice(0, 1) };

/** Simulates a fight and sends its report. */
function send(own: Camp, other: Camp, order = 1, of = 1): void {
  const me = { ...own, player: { r: who.rid, n: 'Ann', h: 10001, l: 1, v: 0 } };
  const report = { c: 0, f: BattleType.Tower, t: of, o: order, s: [], x: [] };
  who.push(ProtoDef.FightResult, { ...report, ...new Fight(me, other, order).run(15) });
}

test('a won battle shows its rewards, and a lost one ways to get stronger', async () => {
  reward(who, RewardType.TOWER_1, [gold(4321)]);
  send(STRONG, WEAK);
  await player.see('回合1');
  await player.see('4321');
  await player.tap('确定');
  await player.miss('回合1');
  await player.see('主城');
  expect(await ends()).toBe(1);

  send(WEAK, STRONG);
  await player.see('回合1');
  await player.see('英雄升级');
  await player.tap('btn_info');
  await player.see('治疗');
  await player.rest(600);
  await player.tapAt(3, 3);
  await player.miss('治疗');
  await player.tap('英雄升级');
  await player.miss('回合1');
  expect(await ends()).toBe(2);
});

test('a series shows one battle after the other, skipped or not, and one result', async () => {
  for (const order of [1, 2, 3]) send(STRONG, campOf(order + 1, 180), order, 3);
  for (const order of [1, 2, 3]) {
    await player.see(`${order}/3场`);
    await player.miss('LoadResView');
    expect(await ends()).toBe(order - 1);
    await player.tap('img_skip');
  }
  await player.tap('确定');
  await player.miss('3/3场');
  expect(await ends()).toBe(3);
});
