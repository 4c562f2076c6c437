import type { Page } from 'playwright-core';

// Without a graphics card, filling the pixels costs several cores and slows the game to a few frames a second. The
// game runs all of its own code either way; only the WebGL calls that fill pixels are dropped between screenshots.

interface Switch {
  isDrawing?: boolean;
  hasDrawn?: boolean;
}

function drawOnlyWanted(checksEveryFrame = false): void {
  // A mini-game host has no such global.
  const gl: WebGL2RenderingContext =
    typeof WebGL2RenderingContext === 'function'
      ? WebGL2RenderingContext.prototype
      : Object.getPrototypeOf(new OffscreenCanvas(1, 1).getContext('webgl2'));
  const draws = ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const;
  for (const name of [...draws, 'clear', 'blitFramebuffer'] as const) {
    const call = gl[name];
    gl[name] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      const { isDrawing } = globalThis as Switch;
      if (!isDrawing && !checksEveryFrame) return;
      if (!isDrawing) this.enable(this.RASTERIZER_DISCARD);
      Reflect.apply(call, this, values);
      if (!isDrawing) this.disable(this.RASTERIZER_DISCARD);
      else (globalThis as Switch).hasDrawn = true;
    };
  }
}

/**
 * Call before the page loads. In some hosts the game runs in a worker. With `checksEveryFrame` the graphics driver still
 * gets every call, and leaves out only the pixels.
 */
export async function drawOnDemand(page: Page, checksEveryFrame?: boolean): Promise<void> {
  // A worker may end at once, when its page loads again.
  page.on('worker', worker => worker.evaluate(drawOnlyWanted, checksEveryFrame).catch(() => {}));
  await page.addInitScript(drawOnlyWanted, checksEveryFrame);
}

/** Draws one whole frame in the game's context. The canvas then keeps showing it. */
export function drawFrame(game: Pick<Page, 'evaluate'>): Promise<void> {
  return game.evaluate(async () => {
    // The game asks for its next frame first, so these callbacks run after it has drawn.
    const game = globalThis as Switch;
    await new Promise(requestAnimationFrame);
    Object.assign(game, { isDrawing: true, hasDrawn: false });
    // A frame that comes soon after the last one brings nothing new, and is not drawn.
    for (let frames = 0; frames < 3 && !game.hasDrawn; frames++) await new Promise(requestAnimationFrame);
    game.isDrawing = false;
  });
}
