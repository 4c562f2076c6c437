import type { Colour } from '../draw/colour';
import { stroke } from '../draw/ink';
import { at, type Stop, type Svg } from '../draw/svg';
import { gate, tower, wall } from '../scenery/castle';
import { house } from '../scenery/house';
import { pine, tree } from '../scenery/plants';
import { stall } from '../scenery/square';
import * as prop from '../scenery/town/props';

/** What makes each chapter a place of its own: light, ground, growth, and what was built there. */
export interface Climate {
  sky: readonly Stop[];
  sun: Colour;
  haze: Colour;
  peak: Colour;
  turf: Colour;
  rock: Colour;
  /** The lower ones are nearer. */
  trees: readonly [Colour, Colour, Colour];
  pine: Colour;
  heather: Colour;
  /** The light of its standing stones. */
  runes: Colour;
  cloth: Colour;
  water: Colour;
  /** Where the chapter's lord waits, and what stands half way up. Both stand on 0,0. */
  keep: Svg;
  landmark: Svg;
}

const castle = (roof: Colour, top: Colour, stone: Colour, flag: Colour): Svg =>
  [
    at(-44, 4, tower(44, 62, { roof, wall: stone, seed: 2, windows: 1 })),
    at(46, 4, tower(44, 62, { roof, wall: stone, seed: 3, windows: 1 })),
    tower(66, 104, { roof: top, wall: stone, seed: 6, flag, roofHeight: 78 }),
    at(0, 4, wall(128, 40, stone)),
    at(0, 5, gate(36, 40)),
  ].join('');

/** A circle of stones, and what they guard. */
const henge = (light: Colour): Svg =>
  [
    at(-64, -6, prop.runeStone(light, 74)),
    at(-26, -16, prop.runeStone(light, 88)),
    at(26, -16, prop.runeStone(light, 92)),
    at(66, -4, prop.runeStone(light, 78)),
    at(0, 2, prop.crystals(light, 0.9)),
  ].join('');

const hall = (): Svg =>
  at(-34, 0, prop.column(86)) + at(0, -4, prop.column(58)) + at(34, 2, prop.column(96)) + at(66, 4, prop.column(40));

const camp = (): Svg => at(-22, 0, prop.tent('#c8503a'), 0.9) + at(40, 4, prop.tent('#e0a03a'), 0.66);

const ferry = (): Svg =>
  at(-20, 0, house(54, 32, 36, 28, { roof: '#4f8fc8', chimney: true })) +
  stroke('M18 2H84M30 4V14M52 4V14M74 4V14', '#5a3a2a', 6) +
  stroke('M18 0H84', '#b98a5c', 4);

const harbour = (): Svg => castle('#2f7fb8', '#3fb0c8', '#dfe6ea', '#fff2da') + at(94, 6, prop.banner('#2f7fb8'), 0.8);

/** By chapter. */
export const CLIMATES: readonly Climate[] = [
  {
    sky: ['#34459c', [0.3, '#7f8fe0'], [0.55, '#f4c9c4'], [0.8, '#ffd9a4'], [1, '#f0b48c']],
    sun: '#fff0c8',
    haze: '#ffe0cc',
    peak: '#9a94d4',
    turf: '#9db862',
    rock: '#a78cac',
    trees: ['#d08a3c', '#c8702e', '#d79a44'],
    pine: '#5d8a86',
    heather: '#a462c8',
    runes: '#8fe9ff',
    cloth: '#8a4be0',
    water: '#3f8fc4',
    keep: castle('#6a4ac0', '#a03a78', '#d2c2d4', '#f0b12c'),
    landmark: hall(),
  },
  {
    sky: ['#2f7fd0', [0.34, '#7fc0f0'], [0.62, '#fff0c4'], [0.85, '#ffe2a0'], [1, '#f4cf84']],
    sun: '#fff6d0',
    haze: '#fff2cc',
    peak: '#8fb0d8',
    turf: '#b4cc5c',
    rock: '#b49a7c',
    trees: ['#78b048', '#5f9e44', '#96b844'],
    pine: '#5f9a68',
    heather: '#e0709a',
    runes: '#ffe27a',
    cloth: '#4aa83a',
    water: '#4fa8dc',
    keep: at(-30, 2, prop.windmill(), 1.12) + at(52, 4, house(52, 32, 34, 28, { roof: '#c8503a' })),
    landmark: at(-34, 0, prop.hay()) + at(18, 2, prop.hay(), 0.8) + at(74, 4, stall('#4aa83a'), 0.66),
  },
  {
    sky: ['#1c2a5c', [0.3, '#41609c'], [0.6, '#a4c0d0'], [0.84, '#dcd6e4'], [1, '#b8a8c4']],
    sun: '#e4f6ff',
    haze: '#d4e2ec',
    peak: '#7486b4',
    turf: '#7fa27c',
    rock: '#8688a8',
    trees: ['#6a9a8a', '#5a8a86', '#86a890'],
    pine: '#4a7a82',
    heather: '#7a7ae0',
    runes: '#8ffff0',
    cloth: '#7286b4',
    water: '#3f78b0',
    keep: henge('#a9fff4'),
    landmark: at(-30, 0, prop.statue()) + at(36, 2, prop.runeStone('#8ffff0', 70)),
  },
  {
    sky: ['#4a2458', [0.28, '#a04a6c'], [0.56, '#f08a54'], [0.8, '#ffc26a'], [1, '#f09a54']],
    sun: '#ffe0a0',
    haze: '#ffcf9c',
    peak: '#a06a8a',
    turf: '#a8944c',
    rock: '#8f6a6a',
    trees: ['#d8702e', '#c04a2c', '#e09a3a'],
    pine: '#4a6a52',
    heather: '#d8504a',
    runes: '#ff9a6a',
    cloth: '#e4502f',
    water: '#b8603a',
    keep: castle('#8a2f2c', '#c8502e', '#c8a898', '#ffd24a') + at(-92, 4, pine(0.9, '#4a6a52')),
    landmark: camp(),
  },
  {
    sky: ['#1a5a9c', [0.3, '#4fa4d8'], [0.58, '#c4f0f0'], [0.82, '#fff0d8'], [1, '#c8e4e0']],
    sun: '#ffffff',
    haze: '#e4fbf8',
    peak: '#7fa8d0',
    turf: '#86bc7c',
    rock: '#8a9cb0',
    trees: ['#5aa88a', '#4a9a76', '#8abf6a'],
    pine: '#3f8a7a',
    heather: '#5a8ae8',
    runes: '#7fd8ff',
    cloth: '#2f86e8',
    water: '#2f9ad0',
    keep: harbour(),
    landmark: at(0, 0, ferry()) + at(-78, 2, tree(0.5, '#5aa88a', 3)),
  },
];
