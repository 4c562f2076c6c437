import { type Colour, dark } from '../draw/colour';
import { stroke } from '../draw/ink';
import { circle, path, type Svg } from '../draw/svg';

/** Icons by name; some take a colour of their own. */
export type Icons = Record<string, (colour?: Colour) => Svg>;

/** The game's quill emblem, for coins and letters. */
export const QUILL = 'M-12 22C-10 4 -4 -12 14 -24C16 -12 10 2 -2 10L-6 11L-12 22Z';
/** The flat nib on books and banners. */
export const nibMark = (colour: Colour): Svg =>
  path('M0 -18C8 -6 11 2 7 11L0 20L-7 11C-11 2 -8 -6 0 -18Z', { fill: colour }) +
  stroke('M0 -14V2', dark(colour, 0.7), 2) +
  circle(0, 4, 2.6, { fill: dark(colour, 0.7) });
