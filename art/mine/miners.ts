/** The heroes who dig in the mines. */
import { gem, shape, stroke } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import type { Pose } from '../heroes/figure';
import { hero } from '../offers/scenery';

/** Held at 0,0. */
const pick = (): Svg =>
  stroke('M0 46V-92', '#3a2018', 13) +
  stroke('M0 44V-90', '#b07a48', 7.5) +
  shape(
    'M-70 -66C-48 -96 -24 -108 0 -108C24 -108 48 -96 70 -66C46 -82 24 -88 0 -88C-24 -88 -46 -82 -70 -66Z',
    '#b9c4da',
    3,
  ) +
  gem(0, -98, 7, '#f0bd55');

/** With the feet on 0,0. */
export const miner = (name: string, scale: number, turn: number, pose: Pose = 'forge'): Svg =>
  hero(name, scale, pose, { turn, holds: at(0, 0, pick(), 1, turn > 0 ? -16 : 16) });
