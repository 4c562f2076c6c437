import { type Colour, light } from '../draw/colour';
import { highlight, shape } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import type { Pose } from '../heroes/figure';
import { hero } from '../heroes/hero';
import { flag, gate, tower, wall } from '../scenery/castle';
import { pine, tree } from '../scenery/plants';
import { glow } from '../scenery/sky';
import {
  banner,
  column,
  crystals,
  deadTree,
  flowerBed,
  mushrooms,
  runeStone,
  signpost,
  statue,
  tent,
} from '../scenery/town/props';
import { citadel, isle, type Land } from './void';

/** The lands on the way, each as far as its chest. */
const MEADOW: Land = { turf: '#7fd05a', rock: '#8a6648' };
const AUTUMN: Land = { turf: '#f0b04a', rock: '#9a5a50' };
const SNOW: Land = { turf: '#e6f4ff', rock: '#5f86c0' };
const DUSK: Land = { turf: '#c07af0', rock: '#5c3f94' };
const EMBER: Land = { turf: '#ff8a5a', rock: '#7a3040' };

const fir = (x: number, scale: number, colour: Colour): Svg => at(x, 0, pine(scale, colour));

const arch = (stone: Colour, light0: Colour): Svg =>
  glow(0, -34, 46, light0, 0.8) +
  shape('M-34 0V-40C-34 -84 34 -84 34 -40V0H18V-38C18 -60 -18 -60 -18 -38V0Z', stone, 3) +
  highlight('M-30 -2V-40C-30 -62 -14 -72 0 -72C-14 -64 -24 -56 -24 -38V-2Z');

/** What stands on the floors, from the first. Where a chest waits, it rises above all others of its land. */
const FLOORS: readonly [Land, () => Svg][] = [
  [MEADOW, () => at(-10, 0, tent('#e8603c'), 0.7) + at(40, 2, signpost(), 0.6)],
  [MEADOW, () => at(-20, 0, tree(0.62, '#5fae44')) + at(26, 4, flowerBed(40))],
  [MEADOW, () => at(-14, 2, mushrooms('#e8483c'), 1.7) + at(28, 2, mushrooms('#f0a030'), 1.1)],
  [MEADOW, () => tower(40, 30, { roof: '#3c7fd6', roofHeight: 30, windows: 1 }) + flag(-44, 4, '#ffc93c')],
  [AUTUMN, () => at(-24, 0, tree(0.58, '#e8702c')) + at(24, 2, tree(0.48, '#f0c030', 3))],
  [AUTUMN, () => at(-32, 0, column(42)) + at(0, -4, column(60)) + at(32, 2, column(30))],
  [AUTUMN, () => glow(0, -40, 46, '#ffe07a', 0.8) + at(0, 2, statue('#f0c04a'), 0.62)],
  [SNOW, () => fir(-28, 0.5, '#7fb0d8') + fir(26, 0.44, '#8fc0e4') + at(0, 4, fir(0, 0.64, '#a8d4f0'))],
  [SNOW, () => at(0, 2, crystals('#58d0ff', 1.25))],
  [SNOW, () => arch('#b8d0ec', '#5ce8ff')],
  [DUSK, () => at(-24, 0, runeStone('#ff9af0', 46)) + at(22, 0, runeStone('#8fe9ff', 60))],
  [DUSK, () => at(-4, 2, deadTree('#8a5ab8'), 0.8) + at(34, 2, mushrooms('#5ce8d0'))],
  [DUSK, () => at(-16, 2, crystals('#ff7ad8', 1.05)) + at(32, 2, crystals('#a88aff', 0.7))],
  [
    DUSK,
    () =>
      [-40, 40].map(x => at(x, 4, banner('#d83c78'), 0.62)).join('') +
      at(0, 0, wall(58, 40, light('#7a5ab8', 0.3)) + gate(30, 34)),
  ],
  [EMBER, citadel],
];

/** Who bars the way on each floor. */
const FOES: readonly (readonly [name: string, pose: Pose])[] = [
  ['巨苔', 'guard'],
  ['影尾', 'duel'],
  ['赤獠', 'charge'],
  ['铁翎', 'guard'],
  ['绯面', 'duel'],
  ['磐心', 'guard'],
  ['昼王', 'charge'],
  ['霜谣', 'cast'],
  ['霜鬃', 'charge'],
  ['凌峰', 'duel'],
  ['枯诵', 'cast'],
  ['夜枭', 'duel'],
  ['月镰', 'charge'],
  ['骨闸', 'guard'],
  ['焚语', 'cast'],
];
/** With the feet on 0,0. */
export const floorFoes = (): Svg[] => FOES.map(([name, pose]) => hero(name, 0.42, pose));

/** The isles of the expedition's map, from the first floor. */
export const floorIsles = (): Svg[] => FLOORS.map(([land, landmark]) => isle(landmark(), land));
