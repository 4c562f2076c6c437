import { EActivityType, EActValueType } from '#enums/activity';
import { tables } from '../tables';
import { runningPeriod } from './activityPeriods';
import { activitySetting } from './activitySetting';
import type { Player } from './Player';
import { DAY } from './time/calendar';

/** How many of so many idle seconds earn an activity's drops. The drop exchange has none on its last days. */
export function droppingSeconds(player: Player, activityId: number, seconds: number): number {
  const period = runningPeriod(player, activityId);
  if (!period) return 0;
  const isDropExchange = tables.BusActCfg.get(activityId)?.type === EActivityType.Drop;
  const end = period.endTime - (isDropExchange ? activitySetting(activityId, EActValueType.Param) * DAY : 0);
  const { now } = player.game;
  return Math.max(0, Math.min(now, end) - Math.max(now - seconds, period.startTime));
}
