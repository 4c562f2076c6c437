import { beforeEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { Observer } from '#core/observer/Observer';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { storage } from '#engine';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { FightReport } from '#formats/messages/fights';
import { BattleModel } from './BattleModel';

const { Battle_BattleView: VIEW, Battle_BattleResult: RESULT, Battle_closeAllView: NEXT, team_enterFight } = EEvent;
const FIGHT = BattleType.Tower;

BattleModel.register();

const posts: string[] = [];
for (const name of [VIEW, RESULT, NEXT, team_enterFight])
  R.router.registerObserver(name, new Observer(() => posts.push(name), { hashCode: -1 }));

const report = (o = 1, t = 1, w = true, more: Partial<FightReport> = {}): FightReport => ({
  f: FIGHT,
  t,
  o,
  a: { w },
  b: {},
  r: [{ i: 1 }],
  ...more,
});
const receive = (...reports: FightReport[]) => {
  for (const body of reports) ServiceBuilder.notifyModel(ProtoDef.FightResult, body);
};
/** The present battle has been shown, and the next one may open. */
const close = () => {
  BattleData.clearCur();
  return BattleModel.forceToBattle(true);
};

beforeEach(() => {
  BattleData.clear();
  BattleSetData.clear();
  posts.length = 0;
  vi.spyOn(console, 'error').mockReturnValue();
});

test('battles are shown one after another; those that can’t be played are skipped', () => {
  const empty = report(1, 1, true, { r: [] });
  receive(report(), empty, empty, report());
  expect([posts, BattleData.isInBattle, BattleData.battleNum]).toEqual([[VIEW], true, 4]);
  expect([close(), posts, BattleData.battleNum]).toEqual([true, [VIEW, VIEW], 1]);
  expect([close(), BattleData.isFinish]).toEqual([false, true]);
  // A battle that was never closed in order does not hold up the next one.
  receive(report());
  expect(posts).toEqual([VIEW, VIEW, VIEW]);
});

test('with "skip battle" on only the result is shown, but replays are always played', () => {
  BattleSetData.saveBattleSkip(FIGHT, true);
  receive(report());
  BattleData.clear();
  ServiceBuilder.notifyModel(ProtoDef.BattleReport, { result: report() });
  BattleData.clear();
  receive(report(1, 3));
  expect(posts).toEqual([RESULT, VIEW, NEXT]);
});

test("the start of a team's fight is announced to its members", () => {
  receive(report(1, 1, true, { f: BattleType.TEAM }));
  expect(posts).toEqual([VIEW, team_enterFight]);
});

test('the result of a series counts only its own battles', () => {
  const series = (...won: boolean[]) => won.map((w, i) => report(i + 1, won.length, w));
  const isWon = () => BattleData.moreBattleResult(FIGHT);
  receive(...series(true, true, true), ...series(false, true));
  expect(isWon()).toBe(true);
  for (let battle = 0; battle < 3; battle++) close();
  expect([BattleData.doingBattle?.curBatOrder, isWon()]).toEqual([1, false]);
});

test('the speed is remembered for each player', () => {
  const speeds = [7, 8, 7].map(rid => {
    ports.role = { rid };
    BattleData.clear();
    const speed = BattleData.getDefSpeed();
    if (rid === 7) BattleData.setDefSpeed(2);
    return speed;
  });
  expect([speeds, storage.get('speed7')]).toEqual([[1, 1, 2], '2']);
});
