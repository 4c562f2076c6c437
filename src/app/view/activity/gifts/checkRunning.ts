import { ports } from '#core/ports';
import { ActivityOpen } from '../ActivityOpen';

/** A page may outlive its activity. Says so to the player when it has. */
export function checkRunning(activityId: number): boolean {
  const isOpen = ActivityOpen.checkActIsOpenById(activityId);
  if (!isOpen) ports.toasts.tipsError('活动已结束');
  return isOpen;
}
