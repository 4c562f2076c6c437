import { BattleHurtType as Hurt, BattleAttrType as Key } from '#enums/battle';
import type { Fighter } from './Fighter';
import type { FightingTotem } from './FightingTotem';

/** The chances that everybody has; attributes add to them. */
const PERFECT_BLOCK = 0.04;
const BLOCK = 0.1;
const CRITICAL = 0.15;
const BLOCKED_FACTOR = 0.6;
const CRITICAL_FACTOR = 1.5;

/** The damage of a hit with 100 % of the attack, and what kind of hit it is. */
export function rollDamage(
  by: Fighter | FightingTotem,
  target: Fighter,
  chance: () => number,
): { damage: number; flag: Hurt } {
  const defence = target.defence * Math.max(0, 1 - by.rate(Key.ARMOR_BREAK));
  const force = (by.attack / (by.attack + defence)) * (0.95 + 0.1 * chance());
  const damage = by.attack * force * Math.max(0, 1 - target.rate(Key.HURT_REDUCE));
  const lot = chance();
  const blockedBelow = PERFECT_BLOCK + BLOCK + target.rate(Key.BLOCK);
  if (lot < PERFECT_BLOCK) return { damage: 0, flag: Hurt.PerfectBlock };
  if (lot < blockedBelow) return { damage: damage * BLOCKED_FACTOR, flag: Hurt.CommonBlock };
  if (lot < blockedBelow + CRITICAL + by.rate(Key.CRIT_CHANCE))
    return { damage: damage * (CRITICAL_FACTOR + by.rate(Key.CRIT_ADD)), flag: Hurt.Crit };
  return { damage, flag: Hurt.Default };
}
