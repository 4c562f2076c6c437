import type { EActivityType } from '#enums/activity';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import type { KindTable } from '../tables/activityCalendar';
import { Refusal } from '../tables/errors';
import { refusals } from '../tables/payments';
import { type ActivityPeriod, runningPeriod } from './activityPeriods';
import { keep, type Player } from './Player';
import { refuse } from './refuse';

/** An activity that runs for a player now. */
export interface Running<Row, State> extends ActivityPeriod {
  /** Those of this period, in table order. */
  rows: Row[];
  /** Saved with the player, and new in each period. */
  state: State;
  /** Refuses an id that is not one of `rows`. */
  row(id: number): Row;
}

export interface ActivityKind<Row, State> {
  /** For a request: refuses an activity that is of another kind, or does not run. */
  get(player: Player, activityId: number): Running<Row, State>;
  /** All of the kind that run now. Computer players take no part. */
  running(player: Player): Running<Row, State>[];
}

/** The rows of a period in any of the kinds' tables. */
export const rowsOfPeriod = <T extends KindTable>(table: T, { activityId, num }: ActivityPeriod): Cfg<T>[] =>
  [...(tables[table].values() as Iterable<Cfg<T> & { busActId: number; num: number }>)].filter(
    row => row.busActId === activityId && row.num === num,
  );

/** Declares a kind of activity: its table, and what is kept for each player, activity and period. */
export function activityKind<T extends KindTable, State extends object>(
  kind: EActivityType,
  table: T,
  begin: (player: Player) => State,
): ActivityKind<Cfg<T>, State> {
  const keptOf = keep(`activity${kind}`, (): Record<number, { startTime: number; state: State }> => ({}));

  function find(player: Player, activityId: number): Running<Cfg<T>, State> | null {
    const period = tables.BusActCfg.get(activityId)?.type === kind && runningPeriod(player, activityId);
    if (!period) return null;
    const kept = keptOf(player);
    const { startTime } = period;
    if (kept[activityId]?.startTime !== startTime) kept[activityId] = { startTime, state: begin(player) };
    const rows = rowsOfPeriod(table, period);
    const row = (id: number) => rows.find(each => (each as { id: number }).id === id) ?? refuse(Refusal.BadRequest);
    return { ...period, rows, row, state: kept[activityId].state };
  }

  return {
    get: (player, activityId) => find(player, activityId) ?? refuse(refusals.codes.Ended),
    running: player =>
      player.isComputer ? [] : [...tables.BusActCfg.keys()].flatMap(id => find(player, Number(id)) ?? []),
  };
}
