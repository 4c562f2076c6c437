import { type Colour, light } from '../draw/colour';
import { INK, shape } from '../draw/ink';
import { at, circle, ellipse, path, type Svg } from '../draw/svg';

const FLAME =
  'M0 44C-30 44 -44 22 -40 -2C-37 -20 -26 -26 -24 -44C-16 -36 -12 -30 -10 -22C-10 -42 -2 -56 12 -66C10 -48 22 -40 30 -24C48 8 34 44 0 44Z';

/** A spirit of fire, 110 high. Its foot is at 0,44. */
export const wisp = (colour: Colour): Svg =>
  shape(FLAME, colour, 3.4) +
  at(1, 12, path(FLAME, { fill: light(colour, 0.75) }), 0.6) +
  ellipse(-12, 14, 5, 8, { fill: INK }) +
  ellipse(11, 14, 5, 8, { fill: INK }) +
  circle(-14, 11, 1.8, { fill: '#fff' }) +
  circle(9, 11, 1.8, { fill: '#fff' });
