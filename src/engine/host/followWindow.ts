import type { PixiDrawing } from '../draw/pixi';
import { fitStage, type ScaleMode } from './fit';
import { stage } from './stage';

/** The most pixels per stage unit; more would cost time without visible gain. */
export const MAX_RESOLUTION = 2;

/** Fits canvas and stage to the window, now and whenever it changes. */
export function followWindow(canvas: HTMLCanvasElement, pixi: PixiDrawing, mode?: ScaleMode): void {
  let width = 0;
  const follow = () => {
    // A phone's keyboard shrinks the window; the stage keeps its size meanwhile.
    if (innerWidth === width && isTyping()) return;
    width = innerWidth;
    const { stage: size, place, scale } = fitStage({ width, height: innerHeight }, mode);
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

const isTyping = (): boolean =>
  navigator.maxTouchPoints > 0 && (document.activeElement?.matches('input, textarea') ?? false);
