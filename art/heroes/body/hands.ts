import { type Colour, dark, light } from '../../draw/colour';
import { line, stroke } from '../../draw/ink';
import { at, path, type Svg } from '../../draw/svg';
import type { Held } from './held';
import { lit } from './ink';
import type { Spot } from './stance';
import { degreesOf, type Place } from './tube';

/** What an empty hand does. */
export type Gesture = 'fist' | 'open' | 'point';

/** A hand around a grip, which runs up and down. The fingers show on the right. */
const FIST =
  'M-9 -10C-5 -13 4 -13.5 9 -12.5C14 -12 15.5 -7 13 -5.8C16.5 -5 16.5 0 13.4 0.6C16 1.5 15.5 6.4 12 6.8' +
  'C14 8.5 11.5 12.5 8 12.2C1 13.5 -6 13 -9 10C-12.5 5 -12.5 -5 -9 -10Z';
const KNUCKLES = 'M13 -5.8L2 -6M13.4 0.6L1.5 0.4M12 6.8L2 6.6';
const THUMB = 'M-10 -3C-9 -11 -1 -14.5 6 -13C9.5 -11.5 8.5 -7.5 5 -7.5C1 -7.5 -2 -5 -3.5 0Z';
/** Empty hands point upwards. */
const OPEN =
  'M-8 6C-11 0 -12 -6 -15 -11C-17 -16 -12 -18 -9 -13L-7 -10L-8 -21C-8 -26 -2 -26 -2 -21L-1 -12L1 -24' +
  'C2 -29 8 -28 7 -23L5 -12L9 -21C11 -25 16 -23 15 -18L11 -8C12 -2 11 4 8 8C3 11 -4 11 -8 6Z';
const POINT =
  'M-9 7C-12 0 -11 -6 -8 -11L-5 -12L-5 -30C-5 -35 2 -35 2 -30L3 -13C8 -14 11 -11 11 -6C12 0 11 6 8 9C3 12 -5 12 -9 7Z';

const EMPTY: Record<Gesture, (colour: Colour) => Svg> = {
  fist: colour => lit(FIST, colour, 2.4) + stroke(KNUCKLES, dark(colour, 0.62), 1.9),
  open: colour => lit(OPEN, colour, 2),
  point: colour => lit(POINT, colour, 2) + stroke('M4 -7L4 -1M8 -6L8 0', dark(colour, 0.6), 1.9),
};

const closed = (colour: Colour): Svg =>
  EMPTY.fist(colour) + path(THUMB, { fill: light(colour, 0.22), ...line(1.9, dark(colour, 0.66)) });

/** A hand at the end of an arm, which reaches it by `way`. `side` is -1 for a mirrored hand. */
export function hand(wrist: Spot, way: Place, colour: Colour, side: 1 | -1, gesture: Gesture, held?: Held): Svg {
  const { x, y } = wrist;
  const size = wrist.size * 0.98;
  if (!held) return at(x, y, at(0, 0, EMPTY[gesture](colour), [side, 1]), size, degreesOf(way));
  const { art, degrees, length, isShield } = held;
  const turn = (degrees * Math.PI) / 180;
  const fingers = Math.cos(turn) * way.x + Math.sin(turn) * way.y >= 0 ? 1 : -1;
  const layers = [at(0, 0, art, [1, length]), at(0, 0, closed(colour), [fingers, 1])];
  return at(x, y, isShield ? layers.reverse() : layers, size, degrees);
}
