import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { ports } from '#core/ports';

/** Whether the activity is still open; if not, shows a message. A page may stay open after its activity's end. */
export function checkRunning(activityId: number): boolean {
  const isOpen = ActivityOpen.checkActIsOpenById(activityId);
  if (!isOpen) ports.toasts.tipsError('活动已结束');
  return isOpen;
}
