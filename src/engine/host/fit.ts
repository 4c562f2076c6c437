import type { Rect, Size } from '../base/geometry';
import { DESIGN } from '../tree/Stage';

/** On a lower stage, the buttons at the upper and the lower edge would lie on each other. */
export const LOWEST_STAGE = 1170;

export interface Fit {
  stage: Size;
  /** Where the stage lies in the window, in the window's own pixels. */
  place: Rect;
  /** Pixels of the window for each unit of the stage. */
  scale: number;
}

/** Fits the stage into a window: it follows the window's height, and leaves room at the sides of a low one. */
export function fitStage(window: Size): Fit {
  const width = Math.max(window.width, 1);
  const height = Math.max(window.height, 1);
  const isLandscape = width >= height;
  const following = Math.max((DESIGN.width * height) / width, LOWEST_STAGE);
  const stage = { width: DESIGN.width, height: isLandscape ? DESIGN.height : following };
  const scale = Math.min(width / stage.width, height / stage.height);
  const size = { width: stage.width * scale, height: stage.height * scale };
  return { stage, place: { x: (width - size.width) / 2, y: 0, ...size }, scale };
}
