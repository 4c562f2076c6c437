import { MsgTips } from '#app/components/pop/MsgTips';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';

/** Whether the activity is still open; if not, shows a message. A page may stay open after its activity's end. */
export function checkRunning(activityId: number): boolean {
  const isOpen = ActivityOpen.checkActIsOpenById(activityId);
  if (!isOpen) MsgTips.tipsError('活动已结束');
  return isOpen;
}
