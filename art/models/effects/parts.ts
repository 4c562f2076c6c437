import type { Curve, ParticleLayer } from '#formats/show';
import type { Colour } from '../../draw/colour';
import type { Point } from '../mesh/piece';

export const WHITE = '#ffffff';
/** Just above the flagstones. */
export const GROUND: Point = [0, 0.06, 0];

/** Rises from 0 until `come`, holds `most` until `go`, then falls to 0. */
export const pulse = (come: number, go: number, most = 1): Curve => [
  [0, 0],
  [come, most],
  [go, most],
  [1, 0],
];
/** Holds a value until `hold`, then falls to 0. */
export const fading = (from: number, hold = 0): Curve => [
  [hold, from],
  [1, 0],
];
/** Changes from one value to another, fast at first. */
export const opening = (from: number, to: number): Curve =>
  [0, 0.15, 0.35, 0.65, 1].map(share => [share, from + (to - from) * (1 - (1 - share) ** 3)]);

/** Shards of light that fly outwards, parallel to the screen. */
export const shards = (
  count: number,
  colour: Colour,
  reach: number,
  arc: [number, number] = [0, 360],
): ParticleLayer => ({
  shape: 'shard',
  count,
  colour,
  plane: 'screen',
  arc,
  radius: 0.25,
  fly: [reach * 0.7, reach * 1.2],
  turn: 'out',
  size: [
    [0, 0.09],
    [1, 0.04],
  ],
  long: [4, 6],
  alpha: fading(1, 0.3),
});
