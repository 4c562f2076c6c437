import type { Colour } from '../draw/colour';
import { at, path, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { BUTTON, type ButtonKind, button } from './button';
import { cutCorners } from './outline';

/** A stamp across something that is done: two lines around slanted words. Centred. */
export function stamp(words: string, colour: Colour, size = 30): Svg {
  const w = words.length * size + size;
  const h = size * 1.7;
  const frame = (inset: number, width: number): Svg =>
    path(cutCorners(inset - w / 2, inset - h / 2, w - 2 * inset, h - 2 * inset, 8), {
      fill: 'none',
      stroke: colour,
      strokeWidth: width,
    });
  const letters = text(0, 0, words, {
    size,
    anchor: 'middle',
    face: 'serif',
    fill: colour,
    stroke: '#fff6dc',
    edge: 2,
  });
  return at(0, 0, frame(2, 4) + frame(7, 1.6) + letters, 1, -12);
}

/** A small button with its caption, where the game swaps whole pictures. */
export const captionedButton = (w: number, h: number, kind: ButtonKind, words: string, size = 24): Svg =>
  button(w, h, kind) +
  text(w / 2, h / 2 - 3, words, { size, anchor: 'middle', stroke: BUTTON[kind].line, edge: size / 9.5 });
