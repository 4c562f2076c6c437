import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { AUtils } from '#app/utils/AUtils';
import { fresh } from '#core/utils/fresh';
import { LocalData } from '#core/utils/LocalData';
import { EActivityType, EActRedType } from '#enums/activity';
import { ActivityData } from './ActivityData';
import { ActivityRedHandler } from './ActivityRedHandler';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

const AFTER_DATE = '&';
const BETWEEN_PLAYERS = '|';

/** These kinds follow their handlers, whatever their red type. */
const ALWAYS_BY_HANDLER: ReadonlySet<number> = new Set([EActivityType.BusActBossDamage, EActivityType.Act6222]);

interface SeenEntry {
  rid: number;
  flog: number[];
}

/** The red points of activities, keyed by activity id, and which activities the player has seen. */
export class ActivityRedPoint {
  /** Seen on the day of the login. It is also stored on the device. */
  private static IRedPointFlog: number[] = [];
  /** Seen since the login. */
  private static IRedByTimes: number[] = [];

  /** The activities whose state the client holds, or has requested. */
  static knownStates = new Set<number>();

  static readonly clear = fresh(ActivityRedPoint);

  static addKnownState(activityId: number): void {
    const { knownStates } = ActivityRedPoint;
    for (const id of knownStates) if (replaces(activityId, id)) knownStates.delete(id);
    knownStates.add(activityId);
  }

  /** The activity of a kind whose state the client holds. */
  static knownOf(kind: number): number | undefined {
    return [...ActivityRedPoint.knownStates].find(id => kindOf(id) === kind);
  }

  /** Whether the client holds the state of another activity of the kind instead. */
  static isReplaced(activityId: number): boolean {
    return [...ActivityRedPoint.knownStates].some(id => replaces(id, activityId));
  }

  static registerRedPoint(): void {
    for (const { activityId } of ActivityData.getActivityList())
      RedPointData.register(activityId, ActivityRedPoint, ActivityRedPoint.checkActRedPoint, [activityId]);
  }

  /** The rule of the battle button. */
  static isAnyRed(): boolean {
    return ActivityData.getActivityList().some(
      activity => ActivityOpen.checkActIsOpen(activity) && ActivityRedPoint.checkActRedPoint(activity.activityId),
    );
  }

  static checkActRedPoint(activityId: number): boolean {
    const activity = ActivityData.getActivityData(activityId);
    const row = ActivityData.getBusActCfg(activityId);
    if (!activity || !row) return false;
    const byHandler = () => ActivityRedHandler.runHandler(row.type, activityId, false);
    if (ALWAYS_BY_HANDLER.has(row.type)) return byHandler();
    switch (row.red) {
      case EActRedType.Logic:
        return byHandler();
      case EActRedType.FristLogin:
        return (activity.hasRedPoint && !ActivityRedPoint.getRedPointByTimes(activityId)) || byHandler();
      case EActRedType.LogicAndLogin:
        return !ActivityRedPoint.getFlog(activityId) || byHandler();
      default:
        return false;
    }
  }

  // --- Seen since the login ----------------------------------------------------------------

  static addRedPointByTimes(activityId: number): void {
    if (!ActivityRedPoint.getRedPointByTimes(activityId)) ActivityRedPoint.IRedByTimes.push(activityId);
  }

  static getRedPointByTimes(activityId: number): boolean {
    return ActivityRedPoint.IRedByTimes.includes(activityId);
  }

  // --- Seen on the login's day ------------------------------------------------------------

  /** Shared by all players of the device. The value reads `20240131&{"rid":1,"flog":[6002001]}|{"rid":2,…}`. */
  static getFlogKey(): string {
    return 'activity_redflog';
  }

  /** At login: drops every player's entries of another day, then loads this player's. */
  static setActRedPointFlog(): void {
    const today = LocalData.getTimeHead();
    if (readStored().date !== today) LocalData.setData(ActivityRedPoint.getFlogKey(), today);
    ActivityRedPoint.analysisRedPointFlog();
  }

  private static analysisRedPointFlog(): void {
    const own = readStored().entries.find(isOwn);
    if (own) ActivityRedPoint.IRedPointFlog = own.flog;
  }

  static getFlog(activityId: number): boolean {
    return ActivityRedPoint.IRedPointFlog.includes(activityId);
  }

  /** Returns whether the stored value was rewritten. It keeps the date of the login, also after midnight. */
  static setFlog(activityId: number): boolean {
    if (ActivityRedPoint.getFlog(activityId)) return false;
    ActivityRedPoint.IRedPointFlog.push(activityId);
    const { date, entries } = readStored();
    if (!date) return false;
    const own = entries.find(isOwn);
    if (own) own.flog.push(activityId);
    else entries.push({ rid: RoleData.rid, flog: [activityId] });
    const players = entries.map(entry => JSON.stringify(entry)).join(BETWEEN_PLAYERS);
    LocalData.setData(ActivityRedPoint.getFlogKey(), date + AFTER_DATE + players);
    return true;
  }
}

const kindOf = (activityId: number): number => ActivityData.getBusActCfg(activityId)?.type ?? 0;

/** Whether the client drops the state of the other activity for this one's. Few kinds hold several (`holdsEach`). */
function replaces(activityId: number, other: number): boolean {
  const kind = kindOf(activityId);
  return activityId !== other && kind === kindOf(other) && !ActivityDefinition.getActDefCfg(kind)?.holdsEach;
}

const isOwn = ({ rid }: SeenEntry): boolean => rid === RoleData.rid;

function readStored(): { date: string; entries: SeenEntry[] } {
  const [date, players = ''] = LocalData.getData(ActivityRedPoint.getFlogKey()).split(AFTER_DATE);
  return { date, entries: players.split(BETWEEN_PLAYERS).flatMap(parseEntry) };
}

/** A damaged entry gives nothing. */
function parseEntry(text: string): SeenEntry[] {
  const entry: SeenEntry | null = AUtils.isJSON(text) ? JSON.parse(text) : null;
  return Array.isArray(entry?.flog) ? [entry] : [];
}
