import { afterAll, beforeAll, expect, test } from 'vitest';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { type Battle, fight, monstersOf, type Seat } from '../fight';
import { topLevel } from '../startingHeroes';

const TRIES = 30;

let server: Server;
beforeAll(async () => {
  server = await Server.start({ isNew: true });
});
afterAll(() => server.stop());

/** A modest player who has just unlocked a function: six common heroes at the player's level, without gear. */
function teamAtOpening(func: EFuncType): Seat[] {
  const level = tables.FunctionOpenCfg.get(func)!.con[0].lv!;
  const able = [...tables.HeroCfg.values()].filter(({ isPup, cardId }) => !isPup && topLevel(cardId) >= level);
  const common = able.sort((a, b) => a.star - b.star);
  return common
    .filter((card, i) => common.findIndex(({ heroId }) => heroId === card.heroId) === i)
    .slice(0, 6)
    .map(({ cardId }, slot) => ({ slot, cardId, level }));
}

const fightOften = (type: BattleType, seats: Seat[], enemies: readonly Seat[]): Battle[] =>
  Array.from({ length: TRIES }, () =>
    fight(server.game.computers[0], { type, formation: { seats }, enemy: { seats: enemies } }),
  );
const shareOf = (battles: Battle[], isGood: (battle: Battle) => boolean): number =>
  battles.filter(isGood).length / TRIES;

test.each([
  {
    name: 'endless tower',
    func: EFuncType.Tower,
    type: BattleType.Tower,
    heroes: 6,
    easy: 10,
    hard: 60,
    group: (n: number) => tables.TowInfCfg.get(n)!.mon,
  },
  {
    name: 'eternity tower',
    func: EFuncType.EternityTower,
    type: BattleType.EternityTower,
    heroes: 6,
    easy: 1,
    hard: 12,
    group: (n: number) => tables.TowSeniorInfCfg.get(n)!.mon,
  },
  {
    name: 'temple',
    func: EFuncType.Dungeon,
    type: BattleType.DUNGEON,
    heroes: 1,
    easy: 3,
    hard: 25,
    group: (n: number) => tables.TempleCfg.get(n)!.monsterId,
  },
  {
    name: 'mines, with half a team,',
    func: EFuncType.SingleMine,
    type: BattleType.MINE_WAR,
    heroes: 3,
    easy: 1107,
    hard: 1101,
    group: (n: number) => tables.MineCfg.get(n)!.npcId,
  },
])(
  'a weak player who has just unlocked the $name wins level $easy, and loses level $hard',
  ({ func, type, heroes, easy, hard, group }) => {
    const winsOn = (level: number) =>
      shareOf(
        fightOften(type, teamAtOpening(func).slice(0, heroes), monstersOf(group(level)).seats),
        ({ isWon }) => isWon,
      );
    expect(winsOn(easy)).toBeGreaterThan(0.9);
    expect(winsOn(hard)).toBeLessThan(0.1);
  },
);

test('a weak player beats the easiest world boss and loses to the next', () => {
  const [easy, normal] = [...tables.BossCfg.values()].map(({ bossId }) => {
    const boss = monstersOf(bossId).seats.map(seat => ({ ...seat, maxHp: 1e10 }));
    return shareOf(fightOften(BattleType.WORLD_BOSS, teamAtOpening(EFuncType.WorldBoss), boss), ({ own }) =>
      own.some(({ hp }) => hp > 0),
    );
  });
  expect(easy).toBeGreaterThan(0.8);
  expect(normal).toBeLessThan(0.1);
});
