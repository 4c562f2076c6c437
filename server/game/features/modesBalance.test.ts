import { afterEach, beforeEach, expect, test } from 'vitest';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FLOORS } from '#enums/expedition';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { CAMP_FORMATIONS, relicFormation } from '#enums/trials';
import type { Hero } from '#formats/messages/heroes';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { conditionOf, runOf } from '../expedition/run';
import { fight, monstersOf, seatOf, teamOf } from '../fight';
import { isOpen } from '../functions';
import type { Player } from '../Player';
import { roleOf } from '../role';
import { isAdmitted } from '../startingFormation';
import { TestClient } from '../TestClient';
import { heroesOf, powerOf } from './heroes';

let server: Server;
let client: TestClient;
let beginner: Player;
beforeEach(async () => {
  server = await Server.start({ isNew: true });
  server.game.moveClock('wed 10:00');
  client = await TestClient.enter(server, 'ann');
  [beginner] = server.game.everybody();
});
afterEach(() => server.stop());

/** The computer player who has most lately reached a function. */
const newcomerTo = (func: EFuncType): Player =>
  server.game.computers.filter(player => isOpen(player, func)).sort((a, b) => roleOf(a).level - roleOf(b).level)[0];

function strongestFirst(player: Player): Hero[] {
  powerOf(player);
  return [...heroesOf(player)].sort((a, b) => b.power - a.power);
}

/** Fights the easy expedition with the strongest living heroes, until the first loss. */
async function floorsWonInARow(): Promise<number> {
  roleOf(beginner).level = roleOf(newcomerTo(EFuncType.YuanZheng)).level;
  await client.ask(ProtoDef.onExploreChooseDegreeReq, { degree: 1 });
  const run = runOf(beginner);
  for (let fought = 0; fought === run.floor && fought < FLOORS; fought++) {
    const living = strongestFirst(beginner).filter(({ id }) => conditionOf(run, id).hp > 0);
    await client.ask(ProtoDef.onExploreFightReq, {
      heroIds: living.slice(0, FORMATION_SIZE).map(({ id }) => id),
      totemId: 0,
    });
  }
  return run.floor;
}

test('a player who has just reached the expedition fights through its easy floors', async () => {
  const heroes = heroesOf(newcomerTo(EFuncType.YuanZheng));
  heroesOf(beginner).push(...heroes.map(hero => ({ ...structuredClone(hero), id: server.game.state.nextId() })));
  expect(await floorsWonInARow()).toBeGreaterThanOrEqual(FLOORS - 1);
});

test('a player far weaker than all opponents meets incomplete line-ups', async () => {
  roleOf(beginner).level = roleOf(newcomerTo(EFuncType.YuanZheng)).level;
  await client.ask(ProtoDef.onExploreChooseDegreeReq, { degree: 1 });
  const { camp, role } = runOf(beginner).enemy!;
  expect([camp.seats.length, role.power < powerOf(beginner)]).toEqual([1, true]);
});

const firstRows = <Row extends { id: number }>(table: ReadonlyMap<unknown, Row>, step: number): Row[] =>
  [...table.values()].filter(({ id }) => id % step <= 2);

test.each<[string, EFuncType, () => [formation: FormationType, monsters: number][]]>([
  [
    'dungeon',
    EFuncType.EMengDiGong,
    () => [1, 2].map(id => [FormationType.TEAM_ATK, tables.TeamCfg.get(id)!.monsterId]),
  ],
  ['roads', EFuncType.jobTask, () => firstRows(tables.TrialOneCfg, 1000).map(row => [row.lockType, row.monsterId])],
  [
    'camp trial',
    EFuncType.TeamTask,
    () => firstRows(tables.TrialTwoCfg, 100).map(row => [CAMP_FORMATIONS[row.type - 1], row.monsterId]),
  ],
  [
    'relic challenge',
    EFuncType.ShengqiTask,
    () => firstRows(tables.HalidomChallengeCfg, 100).map(row => [relicFormation(row.type), row.mon]),
  ],
])('a player who has just reached the %s wins its first two fights', (_, func, fightsOf) => {
  const player = newcomerTo(func);
  for (const [formation, monsters] of fightsOf()) {
    const admitted = strongestFirst(player).filter(hero =>
      isAdmitted(seatOf(player, hero, 0), tables.FormationCfg.get(formation)!),
    );
    const seats = admitted.slice(0, FORMATION_SIZE).map((hero, slot) => seatOf(player, hero, slot));
    const { isWon } = fight(player, {
      type: BattleType.Main,
      formation: teamOf([player], seats),
      enemy: monstersOf(monsters),
    });
    expect({ monsters, isWon }).toEqual({ monsters, isWon: true });
  }
});
