import type { Page } from 'playwright-core';

// Without a graphics card, filling the pixels costs several cores and slows the game to a few frames a second. The
// game runs all of its own code either way; only the WebGL calls that fill pixels are dropped between screenshots.

interface Switch {
  isDrawing?: boolean;
}

function drawOnlyWanted(): void {
  const gl = WebGL2RenderingContext.prototype;
  const draws = ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const;
  for (const name of [...draws, 'clear', 'blitFramebuffer'] as const) {
    const call = gl[name];
    gl[name] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      if ((globalThis as Switch).isDrawing) Reflect.apply(call, this, values);
    };
  }
}

/** Call before the page loads. In some hosts the game runs in a worker. */
export async function drawOnDemand(page: Page): Promise<void> {
  // A worker may end at once, when its page loads again.
  page.on('worker', worker => worker.evaluate(drawOnlyWanted).catch(() => {}));
  await page.addInitScript(drawOnlyWanted);
}

/** Draws one whole frame in the game's context. The canvas then keeps showing it. */
export function drawFrame(game: Pick<Page, 'evaluate'>): Promise<void> {
  return game.evaluate(async () => {
    // The game asks for its next frame first, so these callbacks run after it has drawn.
    await new Promise(requestAnimationFrame);
    (globalThis as Switch).isDrawing = true;
    await new Promise(requestAnimationFrame);
    (globalThis as Switch).isDrawing = false;
  });
}
