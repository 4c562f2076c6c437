import type { PixiDrawing } from '../draw/pixi';
import { hasScreenKeyboard } from '../text/PageKeyboard';
import { fitStage } from './fit';
import { stage } from './stage';

/** The most pixels per stage unit; more would cost time without visible gain. */
export const MAX_RESOLUTION = 2;

/**
 * Fits canvas and stage to the window, now and whenever it changes. The canvas reaches under a camera at the top, where
 * views make room for it, but ends above the home bar of a phone without buttons.
 */
export function followWindow(canvas: HTMLCanvasElement, pixi: PixiDrawing): void {
  let width = 0;
  let height = 0;
  const insetAt = watchInsets(canvas);
  const follow = () => {
    // A phone's keyboard shrinks the window; the stage keeps its size meanwhile.
    if (innerWidth === width && innerHeight <= height && isTyping()) return;
    width = innerWidth;
    height = innerHeight;
    const { stage: size, place, scale } = fitStage({ width, height: height - insetAt('bottom') });
    stage.topInset = insetAt('top') / scale;
    const [left, top, wide, high] = [place.x, place.y, place.width, place.height].map(pixels => `${pixels}px`);
    Object.assign(canvas.style, { left, top, width: wide, height: high });
    pixi.resize(size, Math.min(scale * devicePixelRatio, MAX_RESOLUTION));
    stage.clientScale = scale;
    if (stage.width === size.width && stage.height === size.height) stage.emit('resize');
    else stage.resize(size.width, size.height);
  };
  addEventListener('resize', follow);
  follow();
}

/** Reads what the browser tells of the device's covered edges, in the page's pixels. */
function watchInsets(canvas: HTMLCanvasElement): (edge: 'top' | 'bottom') => number {
  for (const edge of ['top', 'bottom']) canvas.style.setProperty(`--${edge}`, `env(safe-area-inset-${edge}, 0px)`);
  return edge => Number.parseFloat(getComputedStyle(canvas).getPropertyValue(`--${edge}`)) || 0;
}

const isTyping = (): boolean => hasScreenKeyboard() && (document.activeElement?.matches('input, textarea') ?? false);
