import { askFeature } from '#core/features';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';

/** Arenas whose ranks bring diamonds: what keeps the last fight, and what shows that the player rose by it. */
const LADDERS: Partial<Record<number, [store: string, event: EEvent]>> = {
  [BattleType.ARENA_DEFENCE1]: ['JJCData', EEvent.jjc_arena_rank_up],
  [BattleType.ARENA_TIME]: ['JJCTimeData', EEvent.JJCTimeRankUp],
};

/** After a fight by which the player rose higher than ever. */
export function showRankUp(fightType = 0): void {
  const [store, event] = LADDERS[fightType] ?? [];
  if (event && ['oldRank', 'newRank', 'gold'].every(value => askFeature(`${store}.${value}`))) R.notifyView(event);
}
