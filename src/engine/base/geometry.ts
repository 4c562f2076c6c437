export interface Point {
  x: number;
  y: number;
}

export interface Rect extends Point {
  width: number;
  height: number;
}

export interface Size {
  width: number;
  height: number;
}

/** The value, or the end of the range that it lies beyond. */
export const clamp = (least: number, most: number, value: number): number => Math.max(least, Math.min(value, most));

/** Nine-slice borders, in the picture's own pixels. `repeat` tiles the middle. */
export interface Slice {
  top: number;
  right: number;
  bottom: number;
  left: number;
  repeat: boolean;
}

/** Reads "top,right,bottom,left,repeat"; the empty text means no borders. */
export function readSlice(text: string): Slice | null {
  if (!text) return null;
  const [top = 0, right = 0, bottom = 0, left = 0, repeat = 0] = text.split(',').map(Number);
  return { top, right, bottom, left, repeat: repeat === 1 };
}
