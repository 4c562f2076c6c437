import { EActTimeType } from '#enums/activity';
import type { BusinessActivity } from '#formats/messages/activities';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import { keep, type Player } from './Player';
import { daysBetween, startOfDay } from './time/calendar';

export type ActivityPeriod = Omit<BusinessActivity, 'hasRedPoint'>;

/** The `time` column of `BusActCfg`. Days count from the role's creation, from 0. */
interface Timing {
  type: EActTimeType;
  /** The length of a period. */
  days: number;
  firstDay?: number;
  /** Of a repeating activity: the days from one start to the next, and the number of periods that take turns. */
  every?: number;
  periods?: number;
}

/** When the console opened an activity out of its turn, by activity id. */
const openedOf = keep('openedActivities', (): Record<number, number> => ({}));

/** Starts a period of the usual length now, unless one is running. */
export function openActivity(player: Player, activityId: number): void {
  if (!runningPeriod(player, activityId)) openedOf(player)[activityId] = player.game.now;
}

/** An activity's running period, or one that counts from the creation and is still to come. */
function periodOf(player: Player, { id, time }: Cfg<'BusActCfg'>): ActivityPeriod | null {
  const { type, days, firstDay = 0, every = days, periods = 1 } = time as Timing;
  const { game, record } = player;
  const opened = openedOf(player)[id];
  if (opened && game.now < startOfDay(opened, days))
    return { activityId: id, num: 1, startTime: opened, endTime: startOfDay(opened, days) - 1 };
  const repeats = type === EActTimeType.Repeating;
  const round = repeats ? Math.floor((daysBetween(record.created, game.now) - firstDay) / every) : 0;
  const startDay = firstDay + round * every;
  const endTime = startOfDay(record.created, startDay + days) - 1;
  if (round < 0 || endTime < game.now) return null;
  return { activityId: id, num: (round % periods) + 1, startTime: startOfDay(record.created, startDay), endTime };
}

/** The activities that are sent to a player's client. */
export const listedPeriods = (player: Player): ActivityPeriod[] =>
  [...tables.BusActCfg.values()].flatMap(row => periodOf(player, row) ?? []);

/** An activity's period if it runs now. A kind refuses its requests without one. */
export function runningPeriod(player: Player, activityId: number): ActivityPeriod | null {
  const row = tables.BusActCfg.get(activityId);
  const period = row && periodOf(player, row);
  return period && period.startTime <= player.game.now ? period : null;
}
