import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EActTimeType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { BusinessActivity } from '#formats/messages/activities';
import { ActivityData } from './ActivityData';

/** Opens and closes the activities that count from the account's creation, without waiting for the server. */
export class ActivityTimer {
  private static IGUnopen: BusinessActivity[] = [];
  private static IGopen: BusinessActivity[] = [];

  /** The loop runs only while an activity is watched. */
  static get TimerRuning(): boolean {
    return ActivityTimer.IGUnopen.length + ActivityTimer.IGopen.length > 0;
  }

  /** Builds both lists anew from the store. */
  static initTimer(): void {
    ActivityTimer.removeTimer();
    ActivityTimer.IGUnopen = ActivityTimer.getCreateActs(false);
    ActivityTimer.IGopen = ActivityTimer.getCreateActs(true);
    if (!ActivityTimer.TimerRuning) return;
    alog('开启活动全局定时器');
    timers.loop(1000, ActivityTimer, ActivityTimer.updateTimer);
  }

  static removeTimer(): void {
    ActivityTimer.IGUnopen = [];
    ActivityTimer.IGopen = [];
    timers.clear(ActivityTimer, ActivityTimer.updateTimer);
  }

  /** Those that run now, or those that have not started. */
  private static getCreateActs(open: boolean): BusinessActivity[] {
    return ActivityData.getActivityList()
      .filter(({ activityId }) => ActivityData.getBusActCfg(activityId)?.time?.type === EActTimeType.FromCreation)
      .filter(each => (open ? ActivityOpen.checkActTimeOpen(each) : each.startTime > TimeUtils.getServerTime()));
  }

  private static updateTimer(): void {
    const started = ActivityTimer.IGUnopen.find(ActivityOpen.checkActTimeOpen);
    if (started) {
      alog('创号活动', started.activityId, '到达开启时间 刷新按钮');
      ActivityTimer.IGUnopen = ActivityTimer.IGUnopen.filter(each => each !== started);
      ActivityTimer.IGopen.push(started);
      R.notifyView(EEvent.Activity_UpdateList);
    }
    // Where the device's date was set back, an open activity seems not to have started until the next heartbeat.
    for (const ended of ActivityTimer.IGopen.filter(({ endTime }) => endTime < TimeUtils.getServerTime())) {
      alog('创号活动', ended.activityId, '到达结束时间 移除');
      ActivityTimer.IGopen = ActivityTimer.IGopen.filter(each => each !== ended);
      ActivityData.updateCloseAct(ended.activityId);
      R.notifyView(EEvent.Activity_UpdateList);
    }
    if (!ActivityTimer.TimerRuning) ActivityTimer.removeTimer();
  }
}
