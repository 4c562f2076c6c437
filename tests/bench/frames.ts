import type { Page } from 'playwright-core';

/** What the game did in one of its frames. */
export interface Frame {
  /** When it began, by the page's clock. */
  start: number;
  /** Milliseconds of script. */
  time: number;
  draws: number;
  /** Texture uploads. */
  uploads: number;
  /** Texts that were drawn or measured. */
  letters: number;
}

/** Runs before the game: records the work of each frame. */
function note(): void {
  const frames: Frame[] = [];
  const now = { draws: 0, uploads: 0, letters: 0 };
  const watch = (target: object, what: keyof typeof now, names: string[]) => {
    const methods = target as Record<string, (...args: unknown[]) => unknown>;
    for (const name of names) {
      const method = methods[name];
      methods[name] = function (this: unknown, ...args: unknown[]) {
        now[what]++;
        return method.apply(this, args);
      };
    }
  };
  const drawing = WebGL2RenderingContext.prototype;
  watch(drawing, 'draws', ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced']);
  watch(drawing, 'uploads', ['texImage2D', 'texSubImage2D']);
  for (const context of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D])
    watch(context.prototype, 'letters', ['fillText', 'strokeText', 'measureText']);
  const request = requestAnimationFrame;
  Object.assign(globalThis, {
    frames,
    requestAnimationFrame: (draw: FrameRequestCallback) =>
      request(at => {
        const start = performance.now();
        draw(at);
        frames.push({ ...now, start, time: performance.now() - start });
        Object.assign(now, { draws: 0, uploads: 0, letters: 0 });
      }),
  });
}

/** Before the page opens. */
export const noteFrames = (page: Page): Promise<unknown> => page.addInitScript(note);

/**
 * What the frames of the next seconds do. The page counts the seconds: on a busy machine, calls from here are late. So may
 * be the end of its own wait.
 */
export const watchFrames = (page: Page, seconds: number): Promise<Frame[]> =>
  page.evaluate(`(async () => {
    frames.length = 0;
    const end = performance.now() + ${seconds * 1000};
    await new Promise(next => setTimeout(next, end - performance.now()));
    return frames.filter(({ start }) => start < end);
  })()`);
