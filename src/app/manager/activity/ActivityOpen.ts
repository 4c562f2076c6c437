import { ActivityData } from '#app/data/ActivityData';
import { GameConst } from '#client/GameConst';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { BusinessActivity } from '#formats/messages/activities';
import type { Cfg } from '#formats/records';
import { ActivityDefinition } from './ActivityDefinition';

/** Says whether a listed activity has its button, its tab and its jumps. */
export class ActivityOpen {
  /** An activity without a row counts as open: callers that need the row look it up themselves. */
  static checkActIsOpen(activity: BusinessActivity): boolean {
    const row = ActivityData.getBusActCfg(activity.activityId);
    if (!row) return true;
    if (!ActivityOpen.isAllowed(row) || !ActivityOpen.checkActTimeOpen(activity)) return false;
    if (!ActivityData.getActConfig(activity.activityId, activity.num)) return false;
    return ActivityDefinition.getActDefCfg(row.type)?.isOpen?.(activity) ?? true;
  }

  /** Both ends are included. */
  static checkActTimeOpen({ startTime, endTime }: BusinessActivity): boolean {
    const now = TimeUtils.getServerTime();
    return startTime <= now && now <= endTime;
  }

  static checkActIsOpenById(activityId: number): boolean {
    const activity = ActivityData.getActivityData(activityId);
    return activity !== null && ActivityOpen.checkActIsOpen(activity);
  }

  /** Purchase activities exist only where paying is allowed. */
  static isAllowed({ isPurAct }: Cfg<'BusActCfg'>): boolean {
    return !isPurAct || (GameConst.isCanPayAct() && GameConst.isPay());
  }
}
