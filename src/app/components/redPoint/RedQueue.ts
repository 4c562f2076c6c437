import { RedPointMgr } from '#app/manager/RedPointMgr';
import { timers } from '#engine';

/** Spreads red point checks over frames: one per frame, each key queued once. */
export class RedQueue {
  /** The waiting keys in the order of their requests, and whether all below them is wanted too. */
  private static readonly queue = new Map<string, boolean>();

  static pushTask(key: string | number, isAll: boolean): void {
    const { queue } = RedQueue;
    if (!queue.size) timers.frameLoop(1, RedQueue, RedQueue.onProcessTick);
    queue.set(String(key), isAll || queue.get(String(key)) === true);
  }

  static onProcessTick(): void {
    const [[key, isAll]] = RedQueue.queue;
    RedQueue.queue.delete(key);
    if (!RedQueue.queue.size) RedQueue.stopTick();
    RedPointMgr.doRunRedPoint(key, isAll);
  }

  static clear(): void {
    RedQueue.queue.clear();
    RedQueue.stopTick();
  }

  private static stopTick(): void {
    timers.clear(RedQueue, RedQueue.onProcessTick);
  }
}
