import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { Hero } from '#formats/messages/heroes';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import { heroesOf } from './features/heroes';
import { totemsOf } from './features/totem';
import type { Player } from './Player';
import { baseOf, jobOf, starOf } from './startingHeroes';

/** Heroes that stand here are bound to a run or to a mine, so the sample player chooses them. */
const LEFT_EMPTY: ReadonlySet<number> = new Set([
  FormationType.FAR_WAR_ATK,
  FormationType.MINE_WAR_ATK,
  FormationType.MINE_TEAM_WAR_ATK,
  FormationType.MINE_TEAM_WAR_DEF,
  FormationType.MINE_WAR_SAVE,
]);

/** No hero stands in two of these teams. */
const THREE_TEAMS: readonly number[] = [
  FormationType.ARENA_3_1_ATK,
  FormationType.ARENA_3_2_ATK,
  FormationType.ARENA_3_3_ATK,
];

/** Jobs from the front row to the back: guardian, warrior, archer, mage, healer. */
const FRONT_TO_BACK = [2, 1, 3, 4, 5];

export function isAdmitted(
  { cardId, level }: Pick<Hero, 'cardId' | 'level'>,
  { team, job, lv, star }: Cfg<'FormationCfg'>,
): boolean {
  const base = baseOf(cardId);
  const allows = (list: readonly number[], value = 0) => !list.length || list.includes(value);
  return allows(team, base?.team) && allows(job, base?.job) && level >= lv && starOf(cardId) >= star;
}

/** The formation that a sample or computer player starts with: the strongest heroes that it admits, and a totem. */
export function startingFormation(player: Player, type: number): { heroIds: number[]; totemId: number } | undefined {
  const row = tables.FormationCfg.get(type);
  if (!row || player.isBeginner || (LEFT_EMPTY.has(type) && !player.isComputer)) return undefined;
  const admitted = heroesOf(player)
    .filter(hero => isAdmitted(hero, row))
    .sort((a, b) => b.level - a.level || b.power - a.power);
  const distinct = admitted.filter(
    (hero, i) => admitted.findIndex(({ cardId }) => baseOf(cardId) === baseOf(hero.cardId)) === i,
  );
  const team = Math.max(0, THREE_TEAMS.indexOf(type));
  const depth = ({ cardId }: Hero) => FRONT_TO_BACK.indexOf(jobOf(cardId));
  const placed = distinct.slice(team * FORMATION_SIZE, (team + 1) * FORMATION_SIZE).sort((a, b) => depth(a) - depth(b));
  const totems = totemsOf(player);
  const first = player.isComputer ? player.rid % Math.max(1, totems.length) : 0;
  const totem = team < totems.length ? totems[(first + team) % totems.length] : undefined;
  return { heroIds: placed.map(({ id }) => id), totemId: totem?.id ?? 0 };
}
