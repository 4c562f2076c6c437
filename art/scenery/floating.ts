/** The full moon and floating islands. */
import { shade, shape } from '../draw/ink';
import { at, circle, linear, type Svg } from '../draw/svg';

/** Around 0,0, with r 92. */
export const fullMoon = (): Svg =>
  circle(0, 0, 92, { fill: linear(['#fffbe8', '#e8d0c8'], 58) }) +
  [
    [-30, -30, 16],
    [32, 12, 22],
    [-12, 38, 11],
  ]
    .map(([x, y, r]) => circle(x, y, r, { fill: '#c8a8b8', opacity: 0.45 }))
    .join('');

/** A floating island, with `top` standing on 0,0. */
export const isle = (scale: number, top: Svg): Svg =>
  at(
    0,
    0,
    shape('M-84 2L-60 36L-40 42L-20 74L0 92L20 64L46 52L62 28L84 2Z', '#7a64b0', 3) +
      shade('M12 14L0 92L20 64L46 52L62 28L84 2Z', 0.3) +
      shape('M-86 0C-86 -24 86 -24 86 0C86 22 -86 22 -86 0Z', '#5cc0b0', 3) +
      top,
    scale,
  );
