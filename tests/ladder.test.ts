import { expect, test } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { JJCData } from '#app/data/JJCData';
import { RedPointData } from '#app/data/RedPointData';
import { FormationModel } from '#app/model/FormationModel';
import type { JJCArenaMainView2 } from '#app/view/jjc/arena/JJCArenaMainView2';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { GuideId } from '#enums/guide';
import { PkType, RankRewardType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import { formationOf } from '../server/game/features/formation';
import { heroesOf } from '../server/game/features/heroes';
import { standingOf } from '../server/game/features/ladder';
import { mailboxOf } from '../server/game/mail';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { ladderRefusals, RANK_MAILS } from '../server/tables/ladder';
import * as game from './quietGame';

game.useGame();

const PK = ProtoDef.onArenaPkReq_110004;
const BOX = ProtoDef.onArenaGetPkCountRewardsReq_110005;
const WEAKEST_COMPUTER = 1060;
const STRONGEST_COMPUTER = 1001;
const tickets = (count: number) => prop(Item.ArenaTicket, count);
const ladderView = () => game.findAll('JJCArenaMainView2')[0] as JJCArenaMainView2;

async function openHub(): Promise<void> {
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
}

async function openLadder(): Promise<void> {
  await openHub();
  await game.tap('arenaNode');
  await game.see('JJCArenaRankListItemView2');
}

/** Lets the server offer this one opponent. */
function offer(rid: number): void {
  standingOf(game.me()).opponents = [rid];
  JJCData.arenaData!.opponents = [{ ...JJCData.arenaData!.opponents[0], id: rid }];
}

async function fightFrom(cell: string): Promise<void> {
  await game.see(cell);
  await game.tap('btn_fight', game.findAll(cell)[0]);
  await game.doubleTap('挑战', 'BattleSetView');
  await game.skipBattle();
}

async function fight(rid: number): Promise<void> {
  offer(rid);
  await game.tap('挑战', 'JJCArenaMainView2');
  await fightFrom('JJCArenaMatchListItemView2');
}

/** Removes the defence on both sides. */
async function dropDefence(): Promise<void> {
  const defenders = formationOf(game.me(), FormationType.ARENA_DEF).heroIds;
  for (const hero of heroesOf(game.me())) if (defenders.includes(hero.id)) hero.id += 1_000_000;
  FormationModel.getFormation(FormationType.ARENA_DEF);
  await game.pass(200);
}

test('the new points appear after the fight, not behind the curtain before it', async () => {
  await openLadder();
  offer(WEAKEST_COMPUTER);
  const points = () => ladderView().lbl_point.text;
  const before = points();
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.tap('挑战', 'JJCArenaMatchListItemView2');
  await game.tap('挑战', 'BattleSetView');
  await game.pass(1000);
  expect([game.sent(PK).length, points()]).toEqual([1, before]);
  await game.skipBattle();
  await game.tap('确定');
  await game.until(() => points() !== before);
});

test('each fight message closes the choice of opponents', async () => {
  await openLadder();
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.see('JJCArenaMatchListItemView2');
  game.me().push(PK, { type: 1, points: [] });
  await game.miss('JJCArenaMatchView2');
});

test('while a fight is on its way, no line-up opens for another one', async () => {
  await openLadder();
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.tap('挑战', 'JJCArenaMatchListItemView2');
  game.delay(PK, 3000);
  await game.tap('挑战', 'BattleSetView');
  await game.tap('挑战', 'JJCArenaMatchListItemView2');
  await game.skipBattle();
  await game.tap('确定');
  expect(game.sees('BattleSetView')).toBe(false);
});

test('a tap on the battlefield reaches nothing on the ladder below, also while its picture is late', async () => {
  await openLadder();
  const reward = await game.placeOf('奖励');
  offer(STRONGEST_COMPUTER);
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.tap('挑战', 'JJCArenaMatchListItemView2');
  await game.tap('挑战', 'BattleSetView');
  await game.see('BattleView');
  await game.pass(3000);
  game.tapAt(reward);
  await game.pass(500);
  expect(game.topView()).toBe('BattleView');
});

test('a choice of opponents that is open before the answer after a fight shows what has changed', async () => {
  await openLadder();
  await fight(STRONGEST_COMPUTER);
  game.delay(ProtoDef.onArenaGetInfoReq_110001, 2000);
  await game.tap('确定');
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.see('今日免费次数：4');
  await game.see(JJCData.arenaData!.opponents.at(-1)!.name, 'JJCArenaMatchListItemView2');
});

test('on a slow line, the choice after a fight no longer offers its free attempt, and a replay uses none', async () => {
  await openLadder();
  game.delay(ProtoDef.onArenaGetInfoReq_110001, Infinity);
  await fight(STRONGEST_COMPUTER);
  game.me().push(PK, { type: PkType.Replay, points: [] });
  await game.tap('确定');
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.see('今日免费次数：4');
});

test('a win that sets a best rank pays diamonds once and renews the standing', async () => {
  const [weakest, strongest] = game.server.game.findAll([WEAKEST_COMPUTER, STRONGEST_COMPUTER]).map(standingOf);
  // A weak opponent with many points is worth the most, and brings the player past the next one.
  weakest.point = 5000;
  strongest.point = standingOf(game.me()).point + 20;
  await openLadder();
  const { rank, point } = JJCData.arenaData!;
  const before = game.owned(diamonds(0));
  await fight(WEAKEST_COMPUTER);
  expect(game.textOf('lbl_myChange')).toBe('(+40)');
  await game.tap('确定');
  await game.see('JJCArenaRankUp');
  await game.pass(500);
  await game.tap('确定');

  const now = JJCData.arenaData!;
  expect(now).toMatchObject({ point: point + 40, pkCount: 1, pkCountToday: 1, bestRank: now.rank });
  expect(game.owned(diamonds(0)) - before).toBe(10 * (rank - now.rank));
  expect([game.sent(PK).length, JJCData.gold, game.sees('JJCArenaMatchView2')]).toEqual([1, 0, false]);
  expect(game.texts()).toContain('本周已挑战1次');
  weakest.point = strongest.point = 0;
});

test('a rank to which the player rose without a win stays the best one', async () => {
  const standing = standingOf(game.me());
  standing.bestRank = 50;
  await openLadder();
  const { rank } = JJCData.arenaData!;
  standing.point = 1;
  await game.closeViews();
  await openLadder();
  expect(JJCData.arenaData!.rank).toBeGreaterThan(rank);
  expect(game.textOf('lbl_best')).toBe(`历史最高：第${rank}名`);
});

test('a lost fight is watched again from the records, and fought again', async () => {
  await openLadder();
  await game.tap('记录');
  await game.see('还没有战斗记录');
  await game.closeViews();
  await openLadder();
  await fight(STRONGEST_COMPUTER);
  await game.tap('确定');
  await game.tap('记录');
  await game.tap('btn_replay');
  await game.see('BattleView');
  expect(BattleData.doingBattle?.isRecord).toBe(true);
  await game.skipBattle();
  await game.tap('确定');
  await fightFrom('JJCArenaRecordListItemView');
  await game.tap('确定');
  await game.until(() => game.findAll('JJCArenaRecordListItemView').length === 2);
  expect(game.sent(PK)).toMatchObject([{ target: STRONGEST_COMPUTER }, { target: STRONGEST_COMPUTER }]);
});

test('five fights are free and open a box; then the red point is hidden and a fight needs a ticket', async () => {
  await game.setGoods(tickets(1));
  // Below the levels of the other arenas, which also light the building.
  await game.setLevel(40);
  await openLadder();
  const fightAndLeave = async () => {
    await fight(STRONGEST_COMPUTER);
    await game.tap('确定');
  };
  for (let i = 0; i < 5; i++) await fightAndLeave();
  expect([game.owned(tickets(0)), RedPointData.check(EFuncType.JJC)]).toEqual([1, 1]);

  const coins = game.owned(prop(Item.ArenaCoin));
  await game.doubleTap('box_0');
  await game.closeViews();
  expect([game.owned(prop(Item.ArenaCoin)) - coins, RedPointData.check(EFuncType.JJC)]).toEqual([200, 0]);

  await openLadder();
  await fightAndLeave();
  expect([game.owned(tickets(0)), game.textOf('lbl_ticket')]).toEqual([0, '0']);
  await game.tap('挑战', 'JJCArenaMainView2');
  await game.see('今日免费次数：0');
  await game.tap('btn_fight', game.findAll('JJCArenaMatchListItemView2')[0]);
  await game.see(/购买/);
  expect(game.sees('BattleSetView')).toBe(false);
});

test('without a defence the editor opens first, and a ladder opened by a jump closes with it', async () => {
  await dropDefence();
  await openHub();
  await game.tap('arenaNode');
  await game.see('英雄防守');
  await game.closeViews();

  await game.openFunction(EFuncType.JJC);
  await game.see('英雄防守');
  ViewMgr.history();
  await game.miss('JJCArenaMainView2');
});

test('a formation that the hub did not ask for opens nothing', async () => {
  await openHub();
  FormationModel.getFormation(FormationType.ARENA_DEF);
  await game.pass(1000);
  expect(game.sees('JJCArenaMainView2')).toBe(false);
});

test('the banners of closed arenas say why they are closed', async () => {
  await game.setLevel(40);
  await openHub();
  await game.tap('box_time');
  await game.tap('box_team');
  expect(game.toasts).toEqual([expect.stringContaining('45'), expect.stringContaining('55')]);
});

test('the fight button waits for the record', async () => {
  await openHub();
  game.delay(ProtoDef.onArenaGetInfoReq_110001, Infinity);
  await game.tap('arenaNode');
  await game.tap('挑战');
  await game.pass(500);
  expect([game.sees('JJCArenaMatchView2'), game.sees('JJCArenaBoxView')]).toEqual([false, false]);
});

test('when the record was refused, the fight button asks for it again', async () => {
  await openHub();
  game.refuseNext(ProtoDef.onArenaGetInfoReq_110001);
  await game.tap('arenaNode');
  await game.tap('挑战');
  await game.see('JJCArenaRankListItemView2');
  await game.tap('挑战');
  await game.see('JJCArenaMatchListItemView2');
});

test('the server refuses invalid requests', async () => {
  const { client } = await game.joinAs('cheat');
  await client.ask(ProtoDef.onArenaGetInfoReq_110001, {});
  const { NoOpponent, BoxClosed } = ladderRefusals.codes;
  expect([
    await client.ask(PK, { target: WEAKEST_COMPUTER }),
    await client.ask(BOX, { boxId: 1 }),
    await client.ask(BOX, { boxId: 9 }),
    await client.ask(ProtoDef.onArenaGetFightReportReq_110008, { reportId: 1 }),
  ]).toEqual([NoOpponent, BoxClosed, Refusal.BadRequest, Refusal.NoReplay].map(error => ({ error })));
});

test('the guide leads into the ladder', async () => {
  await game.resetGuide(GuideId.JJC);
  await game.followGuide(GuideId.JJC);
  await game.see('JJCArenaMainView2');
});

test('an attack lights the records; the evening and the end of the season pay by rank', async () => {
  // The players of the other tests are as strong, and would leave no computer player among the neighbours.
  for (const other of game.server.game.everybody()) if (!other.isComputer) standingOf(other).point = 0;
  await openLadder();
  await game.setTime('12:01');
  await game.until(() => ladderView().btn_record.img_redpoint.visible);
  const mails = (type: RankRewardType) => mailboxOf(game.me()).mails.filter(({ tid }) => tid === RANK_MAILS[type]);
  await game.setTime('21:01');
  await game.pass(1500);
  expect(mails(RankRewardType.Daily)).toMatchObject([{ fiters: [String(JJCData.arenaData!.rank)] }]);
  await game.setTime('mon 00:01');
  await game.pass(1500);
  expect([mails(RankRewardType.Season).length, standingOf(game.me()).point]).toEqual([1, 0]);
});
