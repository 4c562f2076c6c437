import type { Colour } from '../draw/colour';
import { gem, highlight, shade, shape, stroke } from '../draw/ink';
import { at, type Svg } from '../draw/svg';

// All are centred.

/** 48 wide. */
export const heart = (): Svg =>
  shape('M0 21C-34 -2 -22 -31 0 -13C22 -31 34 -2 0 21Z', '#f0506e', 3.4) +
  highlight('M-16 -8C-15 -15 -8 -15 -6 -10C-10 -11 -13 -10 -16 -8Z', 0.8);

/** Points right. */
export const arrow = (colour: Colour): Svg => shape('M-13 -5H0V-12L14 0L0 12V5H-13Z', colour, 3);

const whiteSign = (outline: string, edge: Colour): Svg => stroke(outline, edge, 12) + stroke(outline, '#fffdf5', 6);

export const tick = (): Svg => whiteSign('M-14 1L-4 11L14 -10', '#5d3600');
export const cross = (): Svg => whiteSign('M-11 -11L11 11M11 -11L-11 11', '#4e0808');
export const forbidden = (): Svg => whiteSign('M0 -15A15 15 0 1 0 0.1 -15ZM-10 -10L10 10', '#4e0808');
export const renew = (): Svg => at(0, 0, whiteSign('M13 6A14 14 0 1 1 11 -9M13 -18V-7H2', '#052a61'), 0.8);

const box = (colour: Colour, ribbon: Colour): Svg =>
  shape('M-30 -6H30V36H-30Z', colour, 4) + shade('M12 -6H30V36H12Z', 0.2) + shape('M-7 -6H7V36H-7Z', ribbon, 3);

const lid = (colour: Colour, ribbon: Colour): Svg =>
  shape('M0 -18C-28 -16 -26 -42 -13 -39C-5 -37 -1 -28 0 -18C1 -28 5 -37 13 -39C26 -42 28 -16 0 -18Z', ribbon, 3.4) +
  shape('M-36 -19H36V-3H-36Z', colour, 4) +
  shape('M-7 -19H7V-3H-7Z', ribbon, 3) +
  gem(0, -20, 6, ribbon);

/** 76 wide and high. */
export const closedGift = (colour: Colour = '#e8493c', ribbon: Colour = '#ffd056'): Svg =>
  box(colour, ribbon) + lid(colour, ribbon);

export const openedGift = (): Svg =>
  shape('M-30 -6L-22 -14H22L30 -6Z', '#6a1a24', 3.4) +
  box('#e8493c', '#ffd056') +
  at(-8, -16, lid('#e8493c', '#ffd056'), 0.74, -20);
