import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedHandler } from '#app/data/ActivityRedHandler';
import { turnCost } from '#app/data/activityRows';
import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { R } from '#core/R';
import type { EActivityType } from '#enums/activity';
import { EActTaskStatus } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import type { FishRiskTask } from '#formats/messages/activityGames';

/** Registers a kind's red point. `test` answers null while the kind has no data: then the server's flag counts. */
export function addRedTest(kind: EActivityType, test: (activityId: number, num: number) => boolean | null): void {
  ActivityRedHandler.addHandler(kind, activityId => {
    const activity = ActivityData.getActivityData(activityId);
    return activity !== null && (test(activityId, activity.num) ?? activity.hasRedPoint);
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

export const hasDoneTask = (tasks: readonly FishRiskTask[] | null): boolean =>
  tasks?.some(({ rewardStatus }) => rewardStatus === EActTaskStatus.Done) ?? false;

/** A throw of the dice board or a flip of a card can be paid. */
export const canPayTurn = (activityId: number, defaultProp: number): boolean =>
  MoneyMgr.checkMoneyJSON(turnCost(activityId, defaultProp));
