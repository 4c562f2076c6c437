import { expect, test } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { JJCData } from '#app/data/JJCData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import type { BattleUiLayer } from '#app/view/battle/layer/BattleUiLayer';
import type { JJCTimeBattleSetView } from '#app/view/jjc/formation/JJCTimeBattleSetView';
import type { JJCRoleInfoView } from '#app/view/jjc/JJCRoleInfoView';
import { powerOfHeroes } from '#app/view/jjc/powerOfHeroes';
import type { JJCTimeRoleInfo } from '#app/view/jjc/time/JJCTimeRoleInfo';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EditorMode } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { timedLadder } from '../server/game/features/timedArena';
import { findReport } from '../server/game/fight';
import { Refusal } from '../server/tables/errors';
import { prop } from '../server/tables/give';
import { TIMED_TICKET } from '../server/tables/timedArena';
import * as game from './quietGame';

game.useGame();

const PK = ProtoDef.onTimeArenaPkReq_363004;
const SAVE = ProtoDef.onTimeArenaSaveFormationReq_363014;
const WEAKEST_COMPUTER = 1060;
const STRONGEST_COMPUTER = 1001;
const standingOf = timedLadder.standings.of;
const editor = () => game.findAll('JJCTimeBattleSetView')[0] as JJCTimeBattleSetView;

async function tapBanner(): Promise<void> {
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
  await game.tap('box_time');
}

async function openArena(): Promise<void> {
  await tapBanner();
  await game.see('JJCTimeRankListItemView');
}

async function openAttack(rid: number): Promise<void> {
  standingOf(game.me()).opponents = [rid];
  JJCTimeData.arenaData!.opponents = [{ ...JJCTimeData.arenaData!.opponents[0], id: rid }];
  await game.tap('挑战', 'JJCTimeMainView');
  await game.tap('btn_fight', 'JJCTimeMatchListItemView');
}

async function fight(rid: number): Promise<void> {
  await openAttack(rid);
  await game.doubleTap('挑战', 'JJCTimeBattleSetView');
  await game.skipBattle();
}

test('a screen that stays open over midnight shows the new season, also while the own rank stays the same', async () => {
  // After the day's attack by a computer player, whose result is pushed.
  await game.setTime('sun 23:00');
  // Everybody enters with the same points as in the new season, except for the leader.
  for (const player of game.server.game.everybody()) standingOf(player).point = 0;
  const { player: leader } = timedLadder.standings.rankingOf(game.me())[0];
  standingOf(leader).point += 500;
  R.notifyView(EEvent.JJCTimeMain);
  await game.see('JJCTimeRankListItemView');
  const lastSeason = JJCTimeData.arenaRanks[0].point;
  const { rank } = JJCTimeData.arenaData!;
  await game.setTime('mon 00:00');
  await game.pass(5000);
  expect(JJCTimeData.arenaData!.rank).toBe(rank);
  expect(JJCTimeData.arenaRanks[0].point).toBeLessThan(lastSeason);
});

test('after a fight whose answer was lost, neither its line-up nor the choice of rivals stays open', async () => {
  await openArena();
  await openAttack(WEAKEST_COMPUTER);
  await game.loseAnswer(ProtoDef.onTimeArenaPkReq_363004, () => game.tap('挑战', 'JJCTimeBattleSetView'));
  expect(game.topView()).toBe('JJCTimeMainView');
});

test.each([
  ['saved', SAVE],
  ['read back', ProtoDef.onTimeArenaMyFormationReq_363013],
])('a fight whose line-up is %s late begins soon, or waits for another tap', async (_, request) => {
  await openArena();
  await openAttack(WEAKEST_COMPUTER);
  game.delay(request, 6000);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.skipBattle();
  await game.closeViews();
  await openArena();
  await openAttack(WEAKEST_COMPUTER);
  const fights = game.sent(PK).length;
  game.delay(request, 15_000);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.pass(16_000);
  game.delay(request, 0);
  await game.reconnect();
  await game.pass(2000);
  expect([fights, game.sent(PK)]).toEqual([1, [{ target: WEAKEST_COMPUTER }]]);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.see('BattleView');
});

test('while a fight is on its way, no line-up opens for another one', async () => {
  await openArena();
  await openAttack(WEAKEST_COMPUTER);
  game.delay(PK, 3000);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.tap(editor().btnBack!);
  await game.tap('挑战', 'JJCTimeMatchListItemView');
  await game.skipBattle();
  await game.tap('确定');
  expect(game.sees('JJCTimeBattleSetView')).toBe(false);
});

test('each fight message closes the choice of opponents', async () => {
  await openArena();
  await game.tap('挑战', 'JJCTimeMainView');
  await game.see('JJCTimeMatchListItemView');
  game.me().push(PK, { type: 1, points: [] });
  await game.miss('JJCTimeMatchView');
});

test('a win shows its points and the new best rank, and leaves the ladder alone', async () => {
  await openArena();
  const { rank, point } = JJCTimeData.arenaData!;
  const weakest = standingOf(game.server.game.find(WEAKEST_COMPUTER)!);
  weakest.point = 6000;
  standingOf(game.me()).bestRank = rank + 2;
  standingOf(game.me()).point = JJCTimeData.arenaRanks[rank - 2].point - 1;
  await fight(WEAKEST_COMPUTER);
  weakest.point = 0;
  expect(game.textOf('lbl_myChange')).toBe('(+40)');
  await game.tap('确定');
  await game.see('JJCTimeRankUp');
  await game.pass(500);
  await game.tap('确定');
  await game.see('本周已挑战1次');
  expect(JJCTimeData.arenaData!.point).toBeGreaterThan(point);
  expect([game.sent(PK).length, JJCData.arenaData!.pkCount, game.topView()]).toEqual([1, 0, 'JJCTimeMainView']);
});

test('substitutes fight, but do not change the halo; a lost fight is watched again from the records', async () => {
  await openArena();
  await fight(STRONGEST_COMPUTER);
  await game.tap('确定');
  await game.tap('记录');
  await game.tap('btn_replay');
  const { comp_myHalo } = await game.see<BattleUiLayer>('BattleUiLayer');
  expect(BattleData.doingBattle?.isRecord).toBe(true);
  const { records } = standingOf(game.me());
  const { a: own } = findReport(game.server.game, records[0].reportId);
  expect(own.a).toHaveLength(6);
  expect(comp_myHalo.haloHero).toEqual(own.f?.map(({ t }) => t));
});

test('after five free fights the box pays two tickets, and then fights cost these', async () => {
  await game.setGoods(prop(TIMED_TICKET, 0));
  await openArena();
  for (let i = 0; i < 5; i++) {
    await fight(STRONGEST_COMPUTER);
    await game.tap('确定');
  }
  await openAttack(STRONGEST_COMPUTER);
  await game.see(/购买/);
  expect(game.sees('JJCTimeBattleSetView')).toBe(false);
  await game.closeViews();
  await openArena();
  await game.doubleTap('box_0');
  await game.closeViews();
  expect([game.owned(prop(TIMED_TICKET)), JJCTimeData.checkJJCTimeShowRed()]).toEqual([2, false]);
  await openArena();
  await fight(STRONGEST_COMPUTER);
  expect(game.owned(prop(TIMED_TICKET))).toBe(1);
  await game.logOut();
  expect([JJCTimeData.arenaData, JJCTimeData.formation_def]).toEqual([null, null]);
});

test('the editor refuses substitutes behind an open main slot, and saves what was dragged', async () => {
  await openArena();
  const before = JJCTimeData.formation_def!.team;
  await game.tap('防守阵容');
  await game.pass(500);
  const { places } = editor();
  await game.tap(places[0]);
  await game.tap('保存');
  expect([game.toasts, game.sent(SAVE)]).toEqual([['主力英雄未达到6名时无法上阵替补英雄'], []]);
  await game.dragOnto(places[6], places[0]);
  await game.tap('保存');
  await game.miss('JJCTimeBattleSetView');
  expect(JJCTimeData.formation_def!.team).toEqual([before[6], ...before.slice(1, 6), 0, ...before.slice(7)]);
  expect(game.sees('JJCTimeMainView')).toBe(true);
});

test('a defence whose answer was lost is the one that shows after the editor was left', async () => {
  await openArena();
  const before = JJCTimeData.formation_def!.team;
  await game.tap('防守阵容');
  await game.tap(editor().places[11]);
  await game.loseAnswer(SAVE, () => game.tap('保存'));
  await game.tap(editor().btnBack!);
  await game.pass(500);
  expect(JJCTimeData.formation_def!.team).toEqual([...before.slice(0, 11), 0]);
  expect(JJCTimeData.myPower).toBe(powerOfHeroes(JJCTimeData.formation_def!.team));
});

test('a formation that the editor did not ask for starts no fight, and a refused fight can be sent again', async () => {
  await openArena();
  await openAttack(STRONGEST_COMPUTER);
  JJCTimeModel.TimeArenaMyFormationReq_363013(EditorMode.Attack);
  await game.pass(1000);
  expect(game.sent(PK)).toEqual([]);
  game.refuseNext(PK);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.pass(2100);
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.see('BattleView');
});

test('without a defence the editor opens, and leaving it closes the arena', async () => {
  const { team } = JJCTimeData.formation_def!;
  removeHeroes(
    game.me(),
    heroesOf(game.me()).filter(({ id }) => team.includes(id)),
  );
  await game.enterAs();
  await tapBanner();
  await game.tap('保存');
  expect(game.toasts).toEqual(['请先保存防守阵容，再挑战对手', '至少上阵1位主力英雄']);
  await game.tap(editor().btnBack!);
  await game.miss('JJCTimeMainView');
  await game.see('JJCMainView');
});

test("of two quick taps on another player's heroes only the last is shown", async () => {
  await openArena();
  await game.tap('head', game.findAll('JJCTimeRankListItemView')[0]);
  await game.pass(600);
  const { team_main, team_reserve } = game.findAll('JJCTimeRoleInfo')[0] as JJCTimeRoleInfo;
  game.delay(ProtoDef.onTimeArenaGetHeroInfoReq_363010, 2000);
  await game.tap(team_main.icons[0]);
  await game.tap(team_reserve.icons[1]);
  await game.pass(3000);
  const shown = game.findAll('JJCRoleInfoView') as JJCRoleInfoView[];
  expect(shown.map(view => view.viewInfo!.data)).toMatchObject([{ heroEntityInfo: { pos: 7 }, heroInfo: { pos: 7 } }]);
});

test('a late answer about a hero is not shown on the card of the next player', async () => {
  await openArena();
  const openCard = async (index: number) => {
    await game.tap('head', game.findAll('JJCTimeRankListItemView')[index]);
    await game.pass(600);
    return game.findAll('JJCTimeRoleInfo')[0] as JJCTimeRoleInfo;
  };
  game.delay(ProtoDef.onTimeArenaGetHeroInfoReq_363010, 3000);
  await game.tap((await openCard(0)).team_main.icons[0]);
  ViewMgr.history();
  const card = await openCard(1);
  await game.pass(3000);
  await game.tap(card.team_main.icons[0]);
  const { viewInfo } = await game.see<JJCRoleInfoView>('JJCRoleInfoView');
  expect(viewInfo!.data).toMatchObject({ heroInfo: { rid: card.viewInfo!.data!.info.id } });
});

test('the server refuses formations that the editor does not send', async () => {
  const { client } = await game.joinAs('cheat');
  const own = await client.ask(ProtoDef.onTimeArenaMyFormationReq_363013, { type: EditorMode.Defence });
  const [a, b] = (own as { heroIds: number[] }).heroIds;
  const twelve = (...ids: number[]) => Array.from({ length: 12 }, (_, i) => ids[i] ?? 0);
  const cases = [
    { heroIds: twelve(a, a) },
    { heroIds: twelve(a, 123_456_789) },
    { heroIds: twelve(a, 0, 0, 0, 0, 0, b) },
    { heroIds: [a] },
    { totem: 999 },
    { type: 3 },
  ];
  for (const change of cases)
    expect(await client.ask(SAVE, { type: 2, totem: 0, heroIds: twelve(a), ...change })).toEqual({
      error: Refusal.BadRequest,
    });
  expect(await client.ask(SAVE, { type: 2, totem: 0, heroIds: twelve() })).toEqual({ error: Refusal.NoHero });
});
