import type { KindRow } from '#app/view/activity/ActivityDefinition';
import type { EActivityType } from '#enums/activity';
import { ActivityData } from './ActivityData';

type Handler = (activityId: number) => boolean;

/** For each kind of activity, the test whether something waits for the player. */
export class ActivityRedHandler {
  private static readonly handlerDic = new Map<number, Handler>();

  /** Call it in the `register` of the kind's model. */
  static addHandler(kind: EActivityType, handler: Handler): void {
    ActivityRedHandler.handlerDic.set(kind, handler);
  }

  static runHandler(kind: number, activityId: number, fallback: boolean): boolean {
    return ActivityRedHandler.handlerDic.get(kind)?.(activityId) ?? fallback;
  }
}

/** A handler from a test on the period's rows. The test answers null until the kind's state has come: the server's flag counts then. */
export const byState =
  <Row extends KindRow>(test: (rows: Row[], activityId: number) => boolean | null): Handler =>
  activityId => {
    const activity = ActivityData.getActivityData(activityId);
    if (!activity) return false;
    return test(ActivityData.getActConfigList<Row>(activityId, activity.num) ?? [], activityId) ?? activity.hasRedPoint;
  };
