/** Rules of the bounty board that client and server share. */
import { BountyConditionType, BountyState } from '#enums/bounty';
import type { Cfg } from './records';

export type BountyCondition = Cfg<'BouMisCfg'>['con'][number];

export interface HeroTraits {
  star: number;
  team: number;
  job: number;
}

export function meets({ star, team, job }: HeroTraits, { type, value }: BountyCondition): boolean {
  if (type === BountyConditionType.Star) return star >= value;
  if (type === BountyConditionType.Camp) return team === value;
  return type === BountyConditionType.Job && job === value;
}

/** One hero may meet several conditions. */
export const meetAll = (heroes: readonly HeroTraits[], conditions: readonly BountyCondition[]): boolean =>
  conditions.every(condition => heroes.some(hero => meets(hero, condition)));

export function bountyStateAt({ endTime }: { endTime: number }, now: number): BountyState {
  if (!endTime) return BountyState.NotStarted;
  return endTime > now ? BountyState.Running : BountyState.Finished;
}

/** In diamonds. A time that no row covers costs the highest price. */
export function speedUpPrice(rows: readonly Cfg<'BouMisAccCfg'>[], secondsLeft: number): number {
  if (secondsLeft <= 0) return 0;
  const minutes = secondsLeft / 60;
  const row = rows.find(({ minTime, MaxTime }) => minTime < minutes && minutes <= MaxTime);
  return row?.cost ?? Math.max(0, ...rows.map(({ cost }) => cost));
}
