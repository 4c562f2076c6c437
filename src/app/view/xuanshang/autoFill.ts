import { AUtils } from '#app/utils/AUtils';
import { type BountyCondition, type HeroTraits, meetAll, meets } from '#formats/bounty';

/** The weakest heroes that meet the conditions, one for each. Fewer, if a condition cannot be met. */
export function autoFill<Hero extends HeroTraits & { level: number }>(
  heroes: readonly Hero[],
  conditions: readonly BountyCondition[],
): Hero[] {
  const candidates = heroes.toSorted((a, b) => a.star - b.star || a.level - b.level || a.team - b.team);
  const chosen: Hero[] = [];
  for (const condition of conditions) {
    const index = meetAll(chosen, conditions) ? 0 : candidates.findIndex(hero => meets(hero, condition));
    if (index >= 0) chosen.push(AUtils.arrayRemoveAt(candidates, index)!);
  }
  // A condition that only an earlier pick meets has left its slot free.
  if (meetAll(chosen, conditions)) chosen.push(...candidates.slice(0, conditions.length - chosen.length));
  return chosen;
}
