import { alog } from '#core/common/log';
import { clock, Resource, resources, timers } from '#engine';

const MAX_FREED_PER_FRAME = 20;
const MAX_SEEN_PER_FRAME = 500;
/** Resources requested within this time are kept: a battle preloads its models. */
const KEEP_MS = 10_000;

/** Whether a resource is unused. */
export const isIdle = ({ lock, count, asked }: Resource): boolean =>
  !lock && count <= 0 && clock.now - asked >= KEEP_MS;

/** Frees resources a few per frame. */
export class MQueue {
  private static queue: readonly string[] = [];
  private static filter = '';
  static isClear = false;

  /** Queues addresses; only those that contain `filter` are freed. A running release continues. */
  static start(addresses: readonly string[], filter = ''): void {
    if (MQueue.isClear) return;
    MQueue.queue = addresses;
    MQueue.filter = filter;
    MQueue.isClear = true;
    timers.frameLoop(1, MQueue, MQueue.step);
  }

  private static step(): void {
    let freed = 0;
    let seen = 0;
    let at = 0;
    for (; at < MQueue.queue.length && freed < MAX_FREED_PER_FRAME && seen < MAX_SEEN_PER_FRAME; at++) {
      const address = MQueue.queue[at];
      const resource = resources.find(address);
      if (!resource) continue;
      seen++;
      const isWanted = address.includes(MQueue.filter) && resource instanceof Resource && isIdle(resource);
      if (isWanted && resources.release(address)) freed++;
    }
    MQueue.queue = MQueue.queue.slice(at);
    if (MQueue.queue.length) return;
    alog('结束释放');
    MQueue.isClear = false;
    timers.clear(MQueue, MQueue.step);
  }
}
