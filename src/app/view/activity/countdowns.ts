import type { CountdownLabel } from '#app/components/base/CountdownLabel';
import { ActivityData } from '#app/data/ActivityData';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';

const TEXT_TIME_LEFT = 6206016;

/** Counts down inside a language text, and stops at 00:00:00. */
export const countDownInText = (label: CountdownLabel, endTime: number, textId: number): void =>
  label.start(endTime, { format: left => L.getLanFM(textId, TimeUtils.format2(left, true)) });

/** Counts down to an activity's end, and then says that it is over. */
export function countDownToEnd(label: CountdownLabel, activityId: number, prefix = L.getLan(TEXT_TIME_LEFT)): void {
  const endTime = ActivityData.getActivityData(activityId)?.endTime ?? 0;
  // The end's own second still belongs to the activity.
  label.start(endTime + 1, { format: left => (left > 0 ? prefix + TimeUtils.format2(left - 1, true) : '活动已结束') });
}
