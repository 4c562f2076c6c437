import type { Colour } from '../../draw/colour';
import { oneDecimal, rng } from '../../draw/random';
import { at, circle, linearXY, rect, type Stop, type Svg, times } from '../../draw/svg';
import { ridge, sky } from '../sky';

/**
 * The area that a place must fill. 0,0 lies on the far edge of the ground, behind the figures, and these stand at
 * y = 32. A low banner shows the whole width, a poster the whole height.
 */
export const FRAME = { left: -800, right: 340, top: -380, bottom: 110 };

const WIDTH = FRAME.right - FRAME.left;

/** Sky or back wall. */
export const behind = (stops: readonly Stop[]): Svg =>
  at(FRAME.left, FRAME.top, sky(WIDTH, FRAME.bottom - FRAME.top, stops));

/** Level ground from `y` to the lower edge. */
export const ground = (y: number, stops: readonly Stop[]): Svg =>
  rect(FRAME.left, y, WIDTH, FRAME.bottom - y, 0, { fill: linearXY(0, y, 0, FRAME.bottom, stops) });

export const hills = (y: number, height: number, seed: number, fill: string, step?: number): Svg =>
  at(FRAME.left, 0, ridge(WIDTH, y, height, seed, fill, FRAME.bottom, step));

/** The same drawing side by side, `step` apart. */
export const repeated = (step: number, draw: (x: number, i: number) => Svg): Svg =>
  times(Math.ceil(WIDTH / step) + 1, i => draw(FRAME.left + i * step, i));

/** Small lights between two heights: stars, sparks, fireflies or snow. */
export function lights(count: number, top: number, bottom: number, colour: Colour, size = 1.6, seed = 7): Svg {
  const random = rng(seed);
  return Array.from({ length: count }, () =>
    circle(
      oneDecimal(FRAME.left + random() * WIDTH),
      oneDecimal(top + random() * (bottom - top)),
      oneDecimal(size * (0.5 + random())),
      { fill: colour, opacity: oneDecimal(0.35 + random() * 0.6) },
    ),
  ).join('');
}
