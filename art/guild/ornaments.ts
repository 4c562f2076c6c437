/** What the guild's buildings share. */
import { type Colour, dark } from '../draw/colour';
import { band, line, shade, shape, stroke } from '../draw/ink';
import { at, linearXY, path, type Svg, times } from '../draw/svg';
import { nibOrnament } from '../kit/plate';

export const VIOLET = '#7d47d6';
export const STONE = '#e6cfb2';
export const GOLD = '#f0bd55';
export const CRYSTAL = '#49c6f4';

/** A lit window with a round top; x, y is the middle of its sill. */
export const litWindow = (x: number, y: number, w: number, h: number): Svg =>
  path(`M${x - w / 2} ${y}V${y - h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${y - h + w / 2}V${y}Z`, {
    fill: linearXY(0, y - h, 0, y, ['#fff3a8', '#ffb23e']),
    ...line(3, '#5a3220'),
  }) + stroke(`M${x} ${y - h + 2}V${y}M${x - w / 2} ${y - h * 0.42}H${x + w / 2}`, '#7a4a26', 1.8);
/** A hanging cloth with the pen nib, top middle at x, y. */
export const clothBanner = (x: number, y: number, w: number, h: number, colour = VIOLET): Svg =>
  at(
    x,
    y,
    shape(`M${-w / 2} 0H${w / 2}V${h}L0 ${h - w * 0.3}L${-w / 2} ${h}Z`, colour, 2.6) +
      shade(`M${w * 0.18} 0H${w / 2}V${h}L${w * 0.18} ${h - w * 0.2}Z`, 0.2) +
      at(0, h * 0.42, nibOrnament(w / 42, '#ffd873')) +
      band(`M${-w / 2 - 3} 0H${w / 2 + 3}`, GOLD, 4),
  );
export const pennant = (x: number, y: number, colour: Colour): Svg =>
  at(
    x,
    y,
    stroke('M0 0V-34', '#5a3a24', 3.4) +
      shape('M1 -34C12 -40 18 -28 34 -33L26 -24L33 -15C19 -12 12 -24 1 -18Z', colour, 2.4),
  );
/** Horizontal rows of tiles between two slanted edges. */
export const tiles = (x0: number, y0: number, x1: number, y1: number, n: number, colour: Colour): Svg =>
  stroke(
    times(n, i => {
      const t = (i + 1) / (n + 1);
      const x = x0 + (x1 - x0) * t;
      const y = y0 + (y1 - y0) * t;
      return `M${-x} ${y}H${x}`;
    }),
    dark(colour, 0.5),
    2.4,
    0.6,
  );
