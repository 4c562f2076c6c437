import { JJCData } from '#app/data/JJCData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';

/** After an arena fight by which the player rose higher than ever. */
export function showRankUp(fightType = 0): void {
  if (fightType === BattleType.ARENA_DEFENCE1 && JJCData.hasRisen) R.notifyView(EEvent.jjc_arena_rank_up);
  if (fightType === BattleType.ARENA_TIME && JJCTimeData.hasRisen) R.notifyView(EEvent.JJCTimeRankUp);
}
