import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import { materialCardId } from '../tables/materialHeroes';
import { chance } from './fight/chance';
import type { Player } from './Player';
import { roleOf } from './role';

// The heroes that a player starts with. Those of the sample player and of computer players follow from the player's
// level by the same rule, so that players of like level are of like strength.

export interface StartingHero {
  cardId: number;
  level: number;
  equipId: number[];
}

/** The cards of one hero, from its lowest star to its highest. */
type Path = Cfg<'HeroCfg'>[];

/** Hero levels for each level of the player, of the main team. At level 100 the first hero has ten stars. */
const TEAM_LEVELS = [2, 1.85, 1.8, 1.65, 1.6, 1.55];
/** The main team's jobs: warrior, guardian, archer, mage, healer, warrior. */
const TEAM_JOBS = [1, 2, 3, 4, 5, 1];
/** Three teams, for the modes that need as many. */
const COMPUTER_HEROES = 18;
/** The sample player's heroes of level 1, to use as material. */
const SPARES = 12;
const BEGINNER_HEROES = 3;
const LEVELS_PER_GEAR_QUALITY = 20;

export const starOf = (cardId: number): number => tables.HeroCfg.get(cardId)?.star ?? 0;
export const topLevel = (cardId: number): number => tables.HeroStarCfg.get(starOf(cardId))?.maxLel ?? 1;
export const jobOf = (cardId: number): number => baseOf(cardId)?.job ?? 0;
export const baseOf = (cardId: number): Cfg<'HeroBaseCfg'> | undefined =>
  tables.HeroBaseCfg.get(tables.HeroCfg.get(cardId)?.heroId ?? 0);

/** The cards of the heroes that players collect: neither bosses nor mere materials. */
export const collectedCards = (): Cfg<'HeroCfg'>[] => [...tables.HeroCfg.values()].filter(({ isShow }) => isShow);

function allPaths(): Path[] {
  const paths = new Map<number, Path>();
  for (const card of collectedCards()) paths.set(card.heroId, [...(paths.get(card.heroId) ?? []), card]);
  return [...paths.values()];
}

const maxLevelOf = (path: Path): number => topLevel(path[path.length - 1].cardId);

/** The hero at the lowest star that allows the level, or at its limit. */
function raise(path: Path, wanted: number, equipId: number[] = []): StartingHero {
  const level = Math.max(1, Math.min(Math.round(wanted), maxLevelOf(path)));
  return { cardId: path.find(({ cardId }) => topLevel(cardId) >= level)!.cardId, level, equipId };
}

/** One piece for each part. */
function gearFor(playerLevel: number): number[] {
  const quality = Math.ceil(playerLevel / LEVELS_PER_GEAR_QUALITY);
  const best = new Map<number, number>();
  for (const row of tables.EquipCfg.values()) if (row.quality <= quality) best.set(row.equipPart, row.equipId);
  return [...best.values()];
}

/** The main team, then everybody else. Each place of the team goes to the first hero of its job who gets that far. */
function roster(paths: readonly Path[], playerLevel: number): StartingHero[] {
  const left = [...paths];
  const team = TEAM_LEVELS.map((factor, place) => {
    const level = playerLevel * factor;
    const fits = (path: Path) => jobOf(path[0].cardId) === TEAM_JOBS[place] && maxLevelOf(path) >= level;
    const [path] = left.splice(Math.max(0, left.findIndex(fits)), 1);
    return raise(path, level, gearFor(playerLevel));
  });
  return [...team, ...left.map((path, i) => raise(path, playerLevel * (1.4 - ((i * 7) % 12) / 12)))];
}

function shuffled<T>(list: readonly T[], seed: number): T[] {
  const random = chance(seed);
  const keyed = list.map(item => ({ item, key: random() }));
  return keyed.sort((a, b) => a.key - b.key).map(({ item }) => item);
}

/** With these the sample player can try a star-up, a compose, a resolve, and a swap or a rollback. */
function growthMaterials(): StartingHero[] {
  const cards: [cardId: number, count: number, level?: number][] = [
    [1_160_105, 2],
    [1_460_105, 2],
    [1_260_210, 1, 60],
    [materialCardId(1, 5), 2],
    [materialCardId(1, 6), 1],
    [4_560_202, 2],
    [4_260_101, 2],
  ];
  return cards.flatMap(([cardId, count, level = 1]) =>
    Array.from({ length: count }, () => ({ cardId, level, equipId: [] })),
  );
}

/**
 * Players raise their heroes fastest between the levels 25 and 43, and then wait for more copies. At level 43 theirs are
 * what the rule for the team gives at level 82.
 */
const strengthAt = (level: number): number => Math.min(level + (Math.max(0, level - 25) * 7) / 3, Math.max(level, 82));

export function startingHeroes(player: Player): StartingHero[] {
  const paths = allPaths();
  const { level } = roleOf(player);
  const unraised = (count: number) => paths.slice(-count).map(path => raise(path, 1));
  if (player.isBeginner) return unraised(BEGINNER_HEROES);
  if (!player.isComputer) return [...roster(paths, level), ...unraised(SPARES), ...growthMaterials()];
  // Players of low level have not summoned the rarest heroes yet.
  const rarest = level < 50 ? 4 : 5;
  const summoned = paths.filter(([first]) => first.star <= rarest);
  // Some have raised their heroes further than others of their level.
  const diligence = 0.95 + 0.1 * chance(player.rid)();
  return roster(shuffled(summoned, player.rid), strengthAt(level) * diligence).slice(0, COMPUTER_HEROES);
}
