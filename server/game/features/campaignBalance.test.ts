import { afterEach, expect, test } from 'vitest';
import { BattleActType, BattleSkillType, BattleType, FormatType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { LEVELS, stageId } from '#formats/stage';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { monsterGroups, powerOf } from '../../tables/battle/monsters';
import { type Battle, type Camp, fight, monstersOf, seatOf, teamOf } from '../fight';
import { reward } from '../goods';
import type { Player } from '../Player';
import { TestClient } from '../TestClient';
import { enemyOf, frontierOf } from './campaign';
import { heroesOf } from './heroes';

const TRIES = 200;

let server: Server;
let player: Player;
async function start(isNew: boolean): Promise<void> {
  server = await Server.start({ isNew });
  await TestClient.enter(server, 'ann');
  [player] = server.game.everybody();
}
afterEach(() => server.stop());

/** Every fight has another seed. */
const fightOften = (formation: Camp | FormationType, enemy: Camp): Battle[] =>
  Array.from({ length: TRIES }, () => fight(player, { type: BattleType.Main, formation, enemy }));
const winRate = (battles: readonly Battle[]): number => battles.filter(({ isWon }) => isWon).length / battles.length;
const actionsOf = ({ report }: Battle) =>
  report.r!.flatMap(round => round.a!).flatMap(action => [action, ...action.sa!]);
const buffsOf = (battle: Battle) =>
  actionsOf(battle).flatMap(({ t, s }) => (t === BattleActType.AddBuff ? [tables.BuffCfg.get(s!)!] : []));
const firstHeroes = (count: number): Camp =>
  teamOf(
    [player],
    heroesOf(player)
      .slice(0, count)
      .map((hero, slot) => seatOf(player, hero, slot)),
  );

test('a beginner wins the first chapter with the heroes that it gives, and no buff blocks a turn there', async () => {
  await start(true);
  for (let level = 1; level <= LEVELS; level++) {
    const stage = stageId(1, level);
    // The guide places only two heroes for the first fight, and three for the second.
    const battles = fightOften(firstHeroes(Math.min(6, level + 1)), enemyOf(stage));
    expect({ stage, wins: winRate(battles) }).toEqual({ stage, wins: 1 });
    expect(battles.flatMap(buffsOf).filter(buff => buff.specialEffect)).toEqual([]);
    const gifts = [...tables.CustomrRewardCfg.values()].filter(({ id }) => id === stage).flatMap(row => row.reward);
    reward(
      player,
      RewardType.GET_ITEM,
      gifts.filter(({ attr }) => attr === RoleAttrEnum.Hero),
    );
  }
  // The first daily dungeon opens much later, but needs no stronger team.
  expect(winRate(fightOften(firstHeroes(6), monstersOf(tables.DailyCfg.get(101)!.monsterId)))).toBeGreaterThan(0.95);
});

/** Six monsters of that power together. */
const groupOf = (id: number, power: number): Camp => ({
  seats: monsterGroups([{ id, power }]).MonsterCfg!.map(({ cardId, lel }, slot) => ({
    slot,
    cardId: Number(cardId),
    level: Number(lel),
  })),
});

test.each([6000, 30_000, 250_000])('around power %i, a fifth more power wins nine fights of ten', async power => {
  await start(true);
  const rateAt = (own: number, other: number) =>
    winRate(
      Array.from({ length: TRIES / 2 }, (_, i) =>
        fight(player, {
          type: BattleType.Main,
          formation: groupOf(i, power * own),
          enemy: groupOf(1001 + 3 * i, power * other),
        }),
      ),
    );
  expect(rateAt(1.2, 1)).toBeGreaterThan(0.9);
  expect(rateAt(1, 1.2)).toBeLessThan(0.1);
});

test('each recommended formation beats most teams of its power', async () => {
  await start(true);
  for (const { monsterId } of tables.StrenghzrtjCfg.values()) {
    const formation = monstersOf(monsterId);
    const power = formation.seats.reduce((sum, { cardId, level }) => sum + powerOf(cardId, level!), 0);
    const battles = Array.from({ length: TRIES }, (_, i) =>
      fight(player, { type: BattleType.Main, formation, enemy: groupOf(i, power) }),
    );
    expect(winRate(battles)).toBeGreaterThan(0.8);
  }
});

test('a tenth above the recommended power wins most fights in every daily dungeon', async () => {
  await start(true);
  for (const { id, monsterId, fight: power } of tables.DailyCfg.values()) {
    const battles = Array.from({ length: TRIES / 5 }, (_, i) =>
      fight(player, {
        type: BattleType.Main,
        formation: groupOf(i, power * 1.1),
        enemy: monstersOf(monsterId),
      }),
    );
    expect([id, winRate(battles) > 0.75]).toEqual([id, true]);
  }
});

test('the sample player wins a long first fight: six against six, a boss, totems, skills of every kind', async () => {
  await start(false);
  const battles = fightOften(FormationType.THRESHOLD_ATK, enemyOf(frontierOf(player)));
  expect(winRate(battles)).toBeGreaterThan(0.98);
  const { a, b, c } = battles[0].report;
  expect([a.f!.length, b.f!.length, tables.MonsterGroupCfg.get(c!)!.type]).toEqual([6, 6, FormatType.Boss2]);
  const isShowcase = (battle: Battle): boolean => {
    const skills = actionsOf(battle).flatMap(({ t, s }) =>
      t === BattleActType.Skill ? [tables.SkillCfg.get(s!)!] : [],
    );
    const kinds = (type: BattleSkillType) => new Set(skills.filter(skill => skill.type === type)).size;
    const hasSkills = kinds(BattleSkillType.Beast) === 2 && kinds(BattleSkillType.BigSkill) >= 6;
    return battle.report.r!.length >= 4 && hasSkills && new Set(buffsOf(battle)).size >= 3;
  };
  expect(battles.filter(isShowcase).length / TRIES).toBeGreaterThan(0.85);
});
