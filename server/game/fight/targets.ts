import { Target } from '../../tables/battle/skills';
import type { Fighter } from './Fighter';

const COLUMNS = 3;
const rowOf = ({ slot }: Fighter): number => Math.floor(slot / COLUMNS);

/** Picks a skill's targets among the living units. */
export function choose(
  by: { slot: number; side: number },
  kind: Target,
  count: number,
  all: readonly Fighter[],
  chance: () => number,
): Fighter[] {
  const standing = all.filter(({ isAlive }) => isAlive);
  if (kind === Target.Wounded) {
    const friends = standing.filter(({ side }) => side === by.side);
    return friends.sort((a, b) => a.hp / a.maxHp - b.hp / b.maxHp).slice(0, count);
  }
  const enemies = standing.filter(({ side }) => side !== by.side);
  if (kind === Target.Any) {
    const drawn = enemies.map(enemy => ({ enemy, lot: chance() })).sort((a, b) => a.lot - b.lot);
    return drawn.slice(0, count).map(({ enemy }) => enemy);
  }
  const column = by.slot % COLUMNS;
  const distance = (enemy: Fighter): number =>
    rowOf(enemy) * COLUMNS + Math.abs((enemy.slot % COLUMNS) - column) + enemy.slot / 100;
  const near = enemies.sort((a, b) => distance(a) - distance(b));
  return (kind === Target.Row ? near.filter(enemy => rowOf(enemy) === rowOf(near[0])) : near).slice(0, count);
}
