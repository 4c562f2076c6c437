import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedHandler } from '#app/data/ActivityRedHandler';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import { R } from '#core/R';
import type { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';

/**
 * Registers a kind's red point. `test` answers null while the kind has no data: then the server's flag counts, as it does
 * while the kind holds the data of another activity.
 */
export function addRedTest(kind: EActivityType, test: (activityId: number, num: number) => boolean | null): void {
  ActivityRedHandler.addHandler(kind, activityId => {
    const activity = ActivityData.getActivityData(activityId);
    if (!activity) return false;
    const isKnown = !ActivityRedPoint.isReplaced(activityId);
    return (isKnown ? test(activityId, activity.num) : null) ?? activity.hasRedPoint;
  });
}

/** The same, for a test on the rows of the running period. */
export function addRowsRedTest<Row extends KindRow>(
  kind: EActivityType,
  test: (rows: Row[], activityId: number) => boolean | null,
): void {
  addRedTest(kind, (activityId, num) => test(ActivityData.getActConfigList<Row>(activityId, num) ?? [], activityId));
}

export const recheckRed = (activityId: number): void =>
  R.notifyView(EEvent.RedCheck, { key: activityId, isAll: false });
