import type { Colour } from '../draw/colour';
import { stroke } from '../draw/ink';
import { at, type Stop, type Svg } from '../draw/svg';
import { gate, tower, wall } from '../scenery/castle';
import { house } from '../scenery/house';
import { pine, tree } from '../scenery/plants';
import { stall } from '../scenery/square';
import * as prop from '../scenery/town/props';

/** Colours and buildings of a chapter's landscape. */
export interface ChapterPalette {
  sky: readonly Stop[];
  sun: Colour;
  haze: Colour;
  peak: Colour;
  turf: Colour;
  rock: Colour;
  /** From the farthest trees to the nearest. */
  trees: readonly [Colour, Colour, Colour];
  pine: Colour;
  heather: Colour;
  /** Glow of the standing stones. */
  runes: Colour;
  cloth: Colour;
  water: Colour;
  /** Heroes who bar the way: the boss at the top, then two further down. */
  foes: readonly [string, string, string];
  /** Boss building at the top, and landmark half way up. Both stand on 0,0. */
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

const village = (): Svg =>
  at(-58, 4, house(56, 34, 40, 30, { roof: '#d9553c', chimney: true })) +
  at(44, 6, house(62, 38, 44, 32, { roof: '#c8702e' })) +
  at(0, -8, tower(40, 84, { roof: '#d9553c', wall: '#f0dcc0', seed: 4, flag: '#fff2da', roofHeight: 52 }));

const icePeaks = (): Svg =>
  castle('#4f8fd8', '#7fc4f0', '#dfeaf6', '#ffffff') +
  at(-100, 2, prop.crystals('#8fe4ff', 0.9)) +
  at(102, 4, prop.crystals('#8fe4ff', 1.1));

const lighthouse = (): Svg =>
  tower(60, 132, { roof: '#8a4be0', wall: '#d8c6da', seed: 5, flag: '#f0b12c', roofHeight: 84, windows: 1 }) +
  at(0, 5, gate(30, 36)) +
  at(-74, 4, prop.runeStone('#e7a8ff', 62)) +
  at(76, 4, prop.runeStone('#e7a8ff', 70));

/** By chapter. */
export const CHAPTER_PALETTES: readonly ChapterPalette[] = [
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
    foes: ['骨闸', '枯诵', '影尾'],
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
    foes: ['赤獠', '绯面', '巨苔'],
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
    foes: ['磐心', '枯诵', '墨隐'],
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
    foes: ['夜枭', '影尾', '赤獠'],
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
    foes: ['裂浪', '渡船人', '深锚'],
    keep: harbour(),
    landmark: at(0, 0, ferry()) + at(-78, 2, tree(0.5, '#5aa88a', 3)),
  },
  {
    sky: ['#4a5cc0', [0.3, '#90a4ec'], [0.6, '#fbd4dc'], [0.84, '#ffe8c8'], [1, '#f0c4b4']],
    sun: '#fff2dc',
    haze: '#ffe4e4',
    peak: '#a8a4dc',
    turf: '#a4c470',
    rock: '#b08c90',
    trees: ['#e08aa8', '#d8708c', '#f0a8b4'],
    pine: '#6a9a72',
    heather: '#c85ac0',
    runes: '#ffb4dc',
    cloth: '#d9553c',
    water: '#5a9ed8',
    foes: ['巨苔', '赤獠', '绯面'],
    keep: village(),
    landmark: at(-40, 0, prop.hay(), 0.9) + at(26, 4, stall('#d9553c'), 0.72),
  },
  {
    sky: ['#2a1838', [0.28, '#6a2844'], [0.56, '#c8482c'], [0.8, '#ff9a4a'], [1, '#a8402c']],
    sun: '#ffc07a',
    haze: '#e88a5c',
    peak: '#6a4460',
    turf: '#7e7450',
    rock: '#6a4c5a',
    trees: ['#8a5a3c', '#74483a', '#a06a3c'],
    pine: '#4a4a48',
    heather: '#e2603a',
    runes: '#ffb02e',
    cloth: '#b8301e',
    water: '#e2601e',
    foes: ['焚语', '炉心', '赤獠'],
    keep: castle('#3a2a38', '#6a2a2c', '#8a7078', '#ff9a2e'),
    landmark: at(-30, 0, prop.deadTree()) + at(34, 2, prop.runeStone('#ffb02e', 78)),
  },
  {
    sky: ['#2a5aa8', [0.32, '#7fb4ec'], [0.6, '#d4ecfc'], [0.84, '#f4f4ff'], [1, '#c4d8f0']],
    sun: '#ffffff',
    haze: '#eef6ff',
    peak: '#9fbce8',
    turf: '#d0e0f0',
    rock: '#8fa0cc',
    trees: ['#a8ccdc', '#8fb8d0', '#c4dce8'],
    pine: '#5a8a9c',
    heather: '#8aa8f0',
    runes: '#a9f0ff',
    cloth: '#4f8fd8',
    water: '#7fc8ec',
    foes: ['霜鬃', '霜谣', '凌峰'],
    keep: icePeaks(),
    landmark: at(-24, 0, prop.crystals('#a9e6ff', 1.2)) + at(44, 2, pine(0.8, '#5a8a9c')),
  },
  {
    sky: ['#1a1440', [0.3, '#41307c'], [0.6, '#8a5ab4'], [0.84, '#e09ab8'], [1, '#8a6aa8']],
    sun: '#ffd8f0',
    haze: '#d0b0dc',
    peak: '#5a4a8c',
    turf: '#7c9068',
    rock: '#7a6898',
    trees: ['#8a6ac0', '#7456a8', '#a07ad0'],
    pine: '#4a5a7c',
    heather: '#b46ae8',
    runes: '#e7a8ff',
    cloth: '#8a4be0',
    water: '#5a5ab8',
    foes: ['月镰', '墨隐', '枯诵'],
    keep: lighthouse(),
    landmark: at(-30, 0, prop.statue('#a89cc0')) + at(36, 2, prop.mushrooms('#b46ae8')),
  },
  {
    sky: ['#2f6cc8', [0.3, '#7fb0f0'], [0.56, '#ffecc0'], [0.8, '#ffd684'], [1, '#f0b860']],
    sun: '#fff4c8',
    haze: '#fff0cc',
    peak: '#a0a8dc',
    turf: '#a8c860',
    rock: '#b8a08c',
    trees: ['#f0b83c', '#e0a02e', '#c8c04a'],
    pine: '#5f9a72',
    heather: '#f0a83c',
    runes: '#ffe27a',
    cloth: '#3f6fd0',
    water: '#4f9ee0',
    foes: ['昼王', '铁翎', '沙誓'],
    keep: castle('#3f6fd0', '#d9553c', '#f0e2cc', '#f0b12c') + at(-98, 6, prop.banner('#3f6fd0'), 0.8),
    landmark: at(-30, 0, prop.statue('#f0d48a')) + at(44, 2, prop.banner('#d9553c'), 0.9),
  },
];
