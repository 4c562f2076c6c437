import type { Rect, Size } from '../base/geometry';
import { DESIGN } from '../tree/Stage';

/** The stage fills the window and follows its height, or is shown whole at its design size. */
export type ScaleMode = 'fixedwidth' | 'showall';

export interface Fit {
  stage: Size;
  /** Where the stage lies in the window, in the window's own pixels. */
  place: Rect;
  /** Pixels of the window for each unit of the stage. */
  scale: number;
}

/** Fits the stage into a window. By default, a landscape window shows the whole stage. */
export function fitStage(window: Size, mode?: ScaleMode): Fit {
  const width = Math.max(window.width, 1);
  const height = Math.max(window.height, 1);
  if ((mode ?? (width >= height ? 'showall' : 'fixedwidth')) === 'fixedwidth') {
    const scale = width / DESIGN.width;
    return { stage: { width: DESIGN.width, height: height / scale }, place: { x: 0, y: 0, width, height }, scale };
  }
  const scale = Math.min(width / DESIGN.width, height / DESIGN.height);
  const size = { width: DESIGN.width * scale, height: DESIGN.height * scale };
  const place = { x: (width - size.width) / 2, y: (height - size.height) / 2, ...size };
  return { stage: DESIGN, place, scale };
}
