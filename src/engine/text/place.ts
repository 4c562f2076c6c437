import type { Rect, Size } from '../base/geometry';
import type { Mark } from '../draw/Drawing';
import type { Piece, Typeset } from './typeset';

export type Align = 'left' | 'center' | 'right';
export type VAlign = 'top' | 'middle' | 'bottom';

/** The share of the spare space that comes before the text. */
const BEFORE = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 } as const;

/** The distance from a line's middle down to the baseline, per unit of font size. */
export const BASELINE = 0.38;

/** A piece of text and the room that it takes, as high as its line. */
export interface Placed extends Rect {
  piece: Piece;
}

/** Aligns lines in an area. Text larger than the area overflows away from the aligned edge. */
export function place({ lines, height }: Typeset, area: Size, align: Align, valign: VAlign): Placed[] {
  const top = (area.height - height) * BEFORE[valign];
  return lines.flatMap(line => {
    const left = (area.width - line.width) * BEFORE[align];
    return line.pieces.map(piece => ({
      piece,
      x: left + piece.x,
      y: top + line.top,
      width: piece.width,
      height: line.height,
    }));
  });
}

/** What is drawn of a placed piece: letters, or a picture once it is there. */
export function markOf({ piece, x, y, width, height }: Placed): Mark | null {
  const { text, from, squeeze } = piece;
  const middle = y + height / 2;
  if (!from.inset) return { text, look: from.look, x, y: middle + from.look.fontSize * BASELINE, squeeze };
  const { picture, height: own } = from.inset;
  return picture && { picture, x, y: middle - own / 2, width, height: own };
}
