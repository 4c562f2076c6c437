import { type Colour, dark, light } from '../draw/colour';
import { type Sprite, sprite } from '../draw/sprite';
import { linear, path, rect, type Svg } from '../draw/svg';
import { cutCorners } from '../kit/outline';

// Health and energy bars above a unit. Each is 76 wide when full.

const BAR_WIDTH = 76;

/** Background of both bars, which start 4 from its left edge. */
const cradle = (): Svg =>
  rect(0, 0, 84, 28, 6, { fill: '#0a0818' }) +
  rect(1.5, 1.5, 81, 25, 5, { fill: linear(['#c89a56', '#6a4a28']) }) +
  rect(4, 4, 76, 12, 3, { fill: '#141a34' });
const trough = (): Svg => rect(0, 0, BAR_WIDTH, 6, 2, { fill: '#141a34' });

const filling = (height: number, colour: Colour): Sprite => ({
  ...sprite(
    16,
    height,
    rect(0, 0, 16, height, 3, { fill: linear([light(colour, 0.5), [0.45, colour], dark(colour, 0.35)]) }) +
      rect(2, 1, 12, 1.8, 1, { fill: '#fff', opacity: 0.5 }),
  ),
  stretches: true,
});

/** Glow around the bars of a unit with full energy. */
const halo = (): Svg =>
  [
    [13, '#ff8a1e', 0.22],
    [9.5, '#ff9a1e', 0.45],
    [6, '#ffe27a', 1],
  ]
    .map(([n, fill, opacity]) => [Number(n), { fill: String(fill), opacity }] as const)
    .map(([n, style]) => rect(18 - n, 18 - n, 76 + 2 * n, 20 + 2 * n, n + 2, style))
    .join('');

const BUFFS: [colour: Colour, sign: string][] = [
  ['#f28b1d', 'M1 -9C2 -4 7 -2 6 4C5 8 2 9 0 9C-4 9 -7 6 -6 2C-5 -1 -3 -2 -3 -5C-1 -4 0 -2 0 0C2 -3 1 -6 1 -9Z'],
  [
    '#49b8f0',
    'M-1.2 -9H1.2V-2L7 -5.4L8.2 -3.4L2.4 0L8.2 3.4L7 5.4L1.2 2V9' +
      'H-1.2V2L-7 5.4L-8.2 3.4L-2.4 0L-8.2 -3.4L-7 -5.4L-1.2 -2Z',
  ],
  ['#58a83c', 'M0 -9C4 -3 7 0 7 4C7 7.5 4 9 0 9C-4 9 -7 7.5 -7 4C-7 0 -4 -3 0 -9Z'],
  ['#e8b42c', 'M0 -9L2.2 -3L8.6 -2.8L3.6 1.2L5.3 7.4L0 3.8L-5.3 7.4L-3.6 1.2L-8.6 -2.8L-2.2 -3Z'],
  ['#9a58ee', 'M-8 -6H8V3H1L-4 8V3H-8ZM-5 -3L-2 0M-2 -3L-5 0M2 -3L5 0M5 -3L2 0'],
  ['#8c8478', 'M-7 7L-8 0L-3 -7L4 -8L8 -2L7 7Z'],
  ['#e070b0', 'M-7 -2C-7 -8 -1 -9 1 -5L4 -8L5 -2C9 2 6 8 0 8C-5 8 -8 4 -7 -2Z'],
  ['#4fb043', 'M-2.4 -8H2.4V-2.4H8V2.4H2.4V8H-2.4V2.4H-8V-2.4H-2.4Z'],
  ['#e63b36', 'M-1 -9C3 -3 5 -1 5 3C5 6 3 8 -1 8C-5 8 -7 6 -7 3C-7 -1 -4 -4 -1 -9ZM6 -8L8 -3L5 -3Z'],
  ['#4fb043', 'M0 -7L7 2H3V8H-3V2H-7Z'],
  ['#e63b36', 'M0 8L7 -1H3V-7H-3V-1H-7Z'],
  ['#3a88ee', 'M0 -8L7 -5C7 2 4 6 0 9C-4 6 -7 2 -7 -5Z'],
];

const buff = ([colour, sign]: [Colour, string]): Svg =>
  path(cutCorners(0, 0, 28, 28, 6), { fill: '#0b0d20' }) +
  path(cutCorners(1.7, 1.7, 24.6, 24.6, 5.2), { fill: linear([light(colour, 0.4), dark(colour, 0.2)]) }) +
  path(sign, {
    fill: '#fffdf2',
    transform: 'translate(14 14) scale(1.08)',
    stroke: dark(colour, 0.55),
    strokeWidth: 1.1,
    strokeLinejoin: 'round',
    paintOrder: 'stroke',
  });

export const fighterBars = (): Record<string, Sprite> => ({
  a_battle_bar_bg1: sprite(84, 28, cradle()),
  a_battle_bar1: filling(12, '#5bcf3c'),
  a_battle_bar1_foe: filling(12, '#f0493a'),
  a_battle_bar2: filling(12, '#fff0c0'),
  a_battle_bar_bg2: sprite(BAR_WIDTH, 6, trough()),
  a_battle_bar3: filling(6, '#3fd0e0'),
  a_battle_bar4: filling(6, '#a473f6'),
  a_battle_bar5: filling(6, '#ffc63a'),
  a_battle_glow: sprite(112, 56, halo()),
  ...Object.fromEntries(BUFFS.map((kind, i) => [`buff_${i + 1}`, sprite(28, 28, buff(kind))])),
});
