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
  /** Sets what runs after a period has ended, once for each player with a state in it. */
  onEnd(settle: (player: Player, activity: Running<Row, State>) => void): void;
}

/** One for each kind. */
const endings: ((player: Player) => void)[] = [];

/** Settles the activities that are over, however long ago. */
export function endActivities(player: Player): void {
  for (const end of endings) end(player);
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
  type Activity = Running<Cfg<T>, State>;
  /** By activity id. */
  const keptOf = keep(`activity${kind}`, (): Record<number, ActivityPeriod & { state: State }> => ({}));
  let settle: ((player: Player, activity: Activity) => void) | undefined;

  function withRows(kept: ActivityPeriod & { state: State }): Activity {
    const rows = rowsOfPeriod(table, kept);
    const row = (id: number) => rows.find(each => (each as { id: number }).id === id) ?? refuse(Refusal.BadRequest);
    return { ...kept, rows, row };
  }

  function endPeriods(player: Player): void {
    const all = keptOf(player);
    for (const [activityId, kept] of Object.entries(all)) {
      if (kept.endTime >= player.game.now) continue;
      delete all[Number(activityId)];
      player.game.state.changed();
      settle?.(player, withRows(kept));
    }
  }
  endings.push(endPeriods);

  function find(player: Player, activityId: number): Activity | null {
    const period = tables.BusActCfg.get(activityId)?.type === kind && runningPeriod(player, activityId);
    if (!period) return null;
    const all = keptOf(player);
    all[activityId] ??= { ...period, state: begin(player) };
    return withRows(all[activityId]);
  }

  return {
    // The next period may begin before the tick that ends the last one.
    get(player, activityId) {
      endPeriods(player);
      return find(player, activityId) ?? refuse(refusals.codes.Ended);
    },
    running(player) {
      if (player.isComputer) return [];
      endPeriods(player);
      return [...tables.BusActCfg.keys()].flatMap(id => find(player, Number(id)) ?? []);
    },
    onEnd(run) {
      settle = run;
    },
  };
}
