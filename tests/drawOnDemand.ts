import type { Page } from 'playwright-core';

// Without a graphics card, filling the pixels costs several cores and slows the game to a few frames a second. The
// game runs all of its own code either way; only the WebGL calls that fill pixels are dropped between screenshots.

interface Switch {
  isDrawing?: boolean;
}

/** Call before the page loads. It does not reach a game that runs in a worker. */
export async function drawOnDemand(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const gl = WebGL2RenderingContext.prototype;
    const draws = ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const;
    for (const name of [...draws, 'clear', 'blitFramebuffer'] as const) {
      const call = gl[name];
      gl[name] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
        if ((globalThis as Switch).isDrawing) Reflect.apply(call, this, values);
      };
    }
  });
}

/** Draws one whole frame, which the canvas then keeps showing. */
export function drawFrame(page: Page): Promise<void> {
  return page.evaluate(async () => {
    // The game asks for its next frame first, so these callbacks run after it has drawn.
    await new Promise(requestAnimationFrame);
    (globalThis as Switch).isDrawing = true;
    await new Promise(requestAnimationFrame);
    (globalThis as Switch).isDrawing = false;
  });
}
