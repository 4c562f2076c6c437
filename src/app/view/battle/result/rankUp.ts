import { JJCData } from '#app/data/JJCData';
import { askFeature } from '#core/features';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';

/** Arenas whose ranks bring diamonds: whether the last fight set a new best rank, and the screen that shows it. */
const LADDERS: Partial<Record<number, [hasRisen: () => unknown, event: EEvent]>> = {
  [BattleType.ARENA_DEFENCE1]: [() => JJCData.oldRank && JJCData.newRank && JJCData.gold, EEvent.jjc_arena_rank_up],
  [BattleType.ARENA_TIME]: [
    () => askFeature('JJCTimeData.oldRank') && askFeature('JJCTimeData.newRank') && askFeature('JJCTimeData.gold'),
    EEvent.JJCTimeRankUp,
  ],
};

/** Shows the rank-up window after a new best rank. */
export function showRankUp(fightType = 0): void {
  const [hasRisen, event] = LADDERS[fightType] ?? [];
  if (event && hasRisen?.()) R.notifyView(event);
}
