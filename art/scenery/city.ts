/** The city on its terraces, as it stands behind the main menu. */
import { stroke } from '../draw/ink';
import { at, ellipse, linearXY, path, rect, type Svg } from '../draw/svg';
import { figure } from '../heroes/figure';
import { ROSTER } from '../heroes/roster';
import { icon } from '../icons/icon';
import { gate, tower, wall } from './castle';
import { terrace } from './ground';
import { house } from './house';
import { heather, pine, tree } from './plants';
import { birds, cloud, glow, mist, peak, rays, ridge, sky } from './sky';
import { arena, lamp, sign, spring, stall, steps } from './square';

const shadow = (x: number, y: number, r: number): Svg => ellipse(x, y, r, r * 0.17, { fill: '#1f1536', opacity: 0.32 });

const evening = (): Svg =>
  [
    sky(750, 760, ['#2a55b0', [0.32, '#6aa5ea'], [0.56, '#ffe2b8'], [0.8, '#ffbf94'], [1, '#e9a2a8']]),
    glow(96, 330, 420, '#fff0c0', 1),
    rays(96, 330, 900, '#fff6da', 12, 0.12),
    at(-70, 318, cloud(330, 4)),
    at(500, 250, cloud(330, 9)),
    at(560, 392, cloud(250, 3, { colour: '#fff4e4', under: '#e9b4c4' })),
    at(-60, 620, peak(330, 210, '#a3a4dc', 3)),
    at(470, 620, peak(380, 230, '#9a9bd8', 8)),
    at(180, 620, peak(260, 130, '#b4acde', 5)),
    ridge(750, 600, 70, 23, linearXY(0, 520, 0, 700, ['#8f8ccb', '#caa6c6']), 900, 70),
    mist(750, 500, 160, '#ffe6d2', 0.8),
    birds([
      [300, 300, 0.9],
      [336, 282, 0.7],
      [560, 340, 0.8],
    ]),
  ].join('');

export function citadel(): Svg {
  const stone = '#e6cfb2';
  const side = { roof: '#5577c8', wall: stone };
  const inner = { roof: '#4a6cc0', wall: stone, flag: '#e2503a' };
  return [
    at(-128, 0, tower(66, 92, { ...side, seed: 2 })),
    at(128, 0, tower(66, 92, { ...side, seed: 3 })),
    at(0, -40, tower(92, 150, { roof: '#d9553c', wall: stone, seed: 6, flag: '#f0b12c', roofHeight: 108 })),
    wall(196, 70, stone),
    at(-72, 2, tower(58, 128, { ...inner, seed: 4 })),
    at(72, 2, tower(58, 128, { ...inner, seed: 5 })),
    at(0, 1, gate(52, 60)),
  ].join('');
}

const waterfall = (): Svg =>
  path(
    'M282 553C276 562 268 572 268 584C272 630 268 680 260 742L328 742C322 680 314 630 312 584C312 572 306 562 300 553Z',
    {
      fill: linearXY(0, 552, 0, 742, ['#6fc0ee', [0.2, '#f4fdff'], [0.6, '#8fd2f2'], '#eafaff']),
      stroke: '#4f86b8',
      strokeWidth: 2.5,
    },
  ) + stroke('M281 586C283 640 279 680 275 736M299 584C300 640 303 680 306 736', '#ffffff', 5, 0.85);

const crag = (): Svg =>
  [
    at(400, 556, citadel()),
    at(222, 566, pine(0.85, '#5a9478')),
    at(590, 566, pine(0.95, '#5a9478')),
    at(624, 572, pine(0.7, '#5a9478')),
    terrace(
      [
        [186, 566],
        [280, 550],
        [400, 546],
        [540, 550],
        [660, 570],
      ],
      150,
      { turf: '#93bd60', rock: '#b596a4', seed: 8, flat: 26, taper: 46 },
    ),
    waterfall(),
    mist(750, 620, 130, '#fff0e2', 0.55),
  ].join('');

export const mageTower = (): Svg =>
  at(64, -2, tower(52, 74, { roof: '#8a4be0', wall: '#e6d0d8', windows: 1 })) +
  tower(90, 142, { roof: '#8a4be0', wall: '#e6d0d8', roofHeight: 122, flag: '#f0b12c' });

const upperTerrace = (): Svg =>
  [
    at(42, 712, pine(1.2, '#4d8a6c')),
    at(722, 702, pine(1.3, '#4d8a6c')),
    terrace(
      [
        [-10, 700],
        [150, 690],
        [330, 706],
        [520, 692],
        [760, 684],
      ],
      96,
      { seed: 12, flat: 70, turf: '#8abb54', road: 'M-20 748C120 728 240 768 380 750S620 728 780 748' },
    ),
    shadow(160, 738, 86),
    at(142, 738, mageTower()),
    shadow(570, 748, 150),
    at(560, 738, arena()),
    at(374, 738, tree(0.95, '#6aa84a', 4)),
    at(28, 752, lamp(66)),
    at(330, 778, steps(58, 94)),
  ].join('');

export const tavern = (): Svg =>
  house(128, 84, 72, 62, { roof: '#d9553c', chimney: true }) + at(-102, -50, sign(icon('potion', 22, '#f0b12c')));
/** The forge glows behind its open door. */
export const smithy = (): Svg =>
  house(118, 92, 66, 56, {
    roof: '#4a72b8',
    wall: '#e3cdb0',
    chimney: true,
    front: path('M-60 0V-32A24 24 0 0 1 -12 -32V0Z', {
      fill: linearXY(0, -60, 0, 0, ['#7a2a18', '#ff8a2a', '#ffe27a']),
      stroke: '#4a2a1c',
      strokeWidth: 4,
    }),
  });

const mainTerrace = (): Svg =>
  [
    terrace(
      [
        [-10, 872],
        [180, 858],
        [380, 876],
        [560, 864],
        [760, 856],
      ],
      90,
      { seed: 31, flat: 84, road: 'M-20 932C140 914 250 962 400 938S640 908 780 930' },
    ),
    at(16, 904, tree(1.1, '#5f9e44', 9)),
    shadow(180, 914, 130),
    at(172, 912, tavern()),
    shadow(610, 908, 130),
    at(606, 902, smithy()),
    at(390, 908, stall('#3f8fea')),
    at(474, 930, lamp(76)),
    at(306, 936, lamp(76)),
    at(736, 900, tree(1.05, '#6aa84a', 15)),
    at(560, 954, steps(64, 84, 6)),
  ].join('');

const plaza = (): Svg =>
  [
    terrace(
      [
        [-10, 1046],
        [240, 1030],
        [500, 1042],
        [760, 1026],
      ],
      60,
      {
        seed: 44,
        flat: 132,
        turf: '#7dab4c',
        road: 'M560 1020C560 1090 470 1090 375 1096S60 1120 -30 1106M375 1096C520 1104 640 1130 790 1120',
      },
    ),
    ellipse(375, 1092, 150, 40, { fill: '#f3dfba', stroke: '#caa678', strokeWidth: 4 }),
    ellipse(375, 1092, 118, 30, { fill: 'none', stroke: '#dcbf92', strokeWidth: 3 }),
    shadow(385, 1094, 80),
    at(375, 1080, spring()),
    at(712, 1078, lamp(80)),
    at(44, 1084, lamp(80)),
    shadow(206, 1112, 30),
    at(248, 988, figure(ROSTER[1].look), [-0.42, 0.42]),
    shadow(560, 1116, 30),
    at(518, 992, figure(ROSTER[8].look), 0.42),
    at(-14, 1200, heather(92, 6), 1.7),
    at(610, 1200, heather(92, 9), 1.7),
  ].join('');

/** Warm light from the left, dusk to the right. */
const dusk = (): Svg =>
  rect(0, 0, 750, 1334, 0, {
    fill: linearXY(0, 300, 750, 1000, [
      [0, '#ffdf90', 0.2],
      [0.4, '#ffdf90', 0],
      [0.65, '#4a1c80', 0],
      [1, '#4a1c80', 0.16],
    ]),
  });

/** 750 x 1334. */
export const city = (): Svg => evening() + crag() + upperTerrace() + mainTerrace() + plaza() + dusk();
