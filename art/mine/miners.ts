/** The heroes who dig in the mines. */
import { gem, shape, stroke } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import type { Pose } from '../heroes/figure';
import { hero } from '../heroes/hero';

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

/** By the kind of mine: crystal, gold, silver, copper, iron. */
const GUARDS: readonly (readonly [name: string, pose: Pose, scale: number])[] = [
  ['枯诵', 'cast', 0.4],
  ['赤獠', 'guard', 0.36],
  ['骨闸', 'guard', 0.32],
  ['巨苔', 'charge', 0.36],
  ['焚语', 'cast', 0.36],
];

/** The monster that holds a mine until a player drives it out. */
export function guard(kind: number): Svg {
  const [name, pose, scale] = GUARDS[kind - 1];
  return hero(name, scale, pose);
}
