import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../Server';
import { tables } from '../tables';
import { formationOf } from './features/formation';
import { heroesOf, powerOf } from './features/heroes';
import { setLevel } from './features/purse';
import { guildsOf, membersOf } from './guild';
import { missionAt } from './guild/adventure';
import { fightBoss, newBoss, usualDamage } from './guild/bosses';
import type { Player } from './Player';
import { briefOf, lineUpOf } from './playerBrief';
import { opponentsOf, rankPlayers } from './ranking';
import { baseOf } from './startingHeroes';
import { TestClient } from './TestClient';

let server: Server;
let client: TestClient;
let sample: Player;
let computers: readonly Player[];
beforeAll(async () => {
  server = await Server.start({ isTest: true });
  client = await TestClient.enter(server, 'ann', 12);
  [sample] = server.game.everybody();
  ({ computers } = server.game);
});
afterAll(() => server.stop());

describe('the sample player', () => {
  test('has a ten-star hero, and a level that unlocks every function', () => {
    const stars = heroesOf(sample).map(({ cardId }) => tables.HeroCfg.get(cardId)!.star);
    const levels = [...tables.FunctionOpenCfg.values()].map(({ con }) => con[0]?.lv ?? 0);
    expect(Math.max(...stars)).toBe(10);
    expect(briefOf(sample).level).toBeGreaterThanOrEqual(Math.max(...levels));
  });

  test('has every formation filled with allowed heroes, except for the expedition and the mines', () => {
    const empty: number[] = [];
    for (const { id, team } of tables.FormationCfg.values()) {
      const bases = lineUpOf(sample, id).entities.map(({ cardId }) => baseOf(cardId)!);
      if (bases.length < 6) empty.push(id);
      expect(new Set(bases).size).toBe(bases.length);
      if (team.length) for (const base of bases) expect(team).toContain(base.team);
    }
    expect(empty).toEqual([50, 130, 131, 132, 133]);
  });

  test('meets opponents of like strength, stronger and weaker', () => {
    const ratios = opponentsOf(sample, 10).map(other => powerOf(other) / powerOf(sample));
    expect(ratios).toEqual([...ratios].sort((a, b) => b - a));
    expect([ratios[0] > 1, ratios[0] < 1.2, ratios[9] > 0.8, ratios[9] < 1]).toEqual([true, true, true, true]);
  });
});

describe('computer players', () => {
  test('differ from each other, and have three line-ups without a shared hero', () => {
    expect(new Set(computers.map(player => briefOf(player).nick)).size).toBe(60);
    expect(new Set(computers.map(player => briefOf(player).head)).size).toBeGreaterThan(30);
    const teams = [FormationType.ARENA_3_1_ATK, FormationType.ARENA_3_2_ATK, FormationType.ARENA_3_3_ATK];
    for (const player of computers)
      expect(new Set(teams.flatMap(type => formationOf(player, type).heroIds).filter(Boolean)).size).toBe(18);
  });

  test("have player cards and can be attacked, and their accounts can't be taken", async () => {
    const { rid } = computers[5];
    const card = await client.ask(ProtoDef.onOtherPlayerInfoReq, { rid });
    expect(card.formationInfo[0].entities).toHaveLength(6);
    expect(JSON.stringify(await client.ask(ProtoDef.FightResult, { t: rid }))).toContain(card.nick);
    expect(await (await TestClient.connect(server)).refusedSession(rid)).toEqual({ action: 0 });
  });

  test('deal about the damage by which the health of guild bosses is set, from level 30 on', () => {
    const { bossId } = missionAt(0);
    for (const player of computers.filter(one => briefOf(one).level >= 30)) {
      const { damage } = fightBoss(player, FormationType.FACTION_TASK_ATK, bossId, newBoss(Number.MAX_SAFE_INTEGER));
      expect(Math.abs(Math.log2(damage / usualDamage(player))), `level ${briefOf(player).level}`).toBeLessThan(0.8);
    }
  });

  test('come from the server of their guild', () => {
    for (const guild of guildsOf(server.game))
      for (const member of membersOf(server.game, guild)) expect(briefOf(member).serverId).toBe(guild.serverId);
  });

  test('are the same for all beginners, and can gain points without an account', async () => {
    const other = await Server.start({ isNew: true });
    expect(other.game.computers.map(briefOf)).toEqual(computers.map(briefOf));
    setLevel(other.game.computers[0], 120);
    expect(briefOf(other.game.computers[0]).level).toBe(120);
    await other.stop();
  });
});

test('a ranking breaks ties by role id, and omits players without a score', () => {
  const [a, b, c, d] = computers;
  const scores = new Map([a, b, c, d].map((player, i) => [player, [5, 0, 9, 5][i]]));
  const ranked = rankPlayers([d, c, b, a], player => scores.get(player)!);
  expect(ranked.map(({ player, rank }) => [player.rid, rank])).toEqual([c, a, d].map(({ rid }, i) => [rid, i + 1]));
});
