import { type Handler, timers } from '#engine';

const waiting = new Set<Handler>();

function fire(handler: Handler): void {
  waiting.delete(handler);
  handler.run();
}

/** Handlers that wait for a number of frames, of which there are 60 a second. */
export const FrameUtils = {
  /** The next frame is the earliest. */
  regTrigger(frames: number, handler: Handler): void {
    if (frames < 0) return;
    waiting.add(handler);
    timers.frameOnce(frames, handler, fire, [handler]);
  },

  regTrigger2: (ms: number, handler: Handler): void => FrameUtils.regTrigger(Math.floor((60 * ms) / 1000), handler),

  /** Drops everything that waits for a caller. */
  remove2Caller(caller: unknown): void {
    for (const handler of waiting) {
      if (handler.owner !== caller) continue;
      waiting.delete(handler);
      timers.clearAll(handler);
    }
  },
};
