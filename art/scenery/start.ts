/** Background of the start screen: the city on its crag at night, and three travellers. */
import { stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { figure } from '../heroes/figure';
import { ROSTER } from '../heroes/roster';
import { gate, tower, wall } from './castle';
import { terrace } from './ground';
import { heather, pine } from './plants';
import { cloud, glow, mist, peak, ridge, sky } from './sky';

/** Lower stages cut off both ends, higher ones enlarge the picture. */
export const START = { width: 750, height: 1700 };
/** Distance of the scene's origin from the upper edge. */
const TOP = 113;

function night(): Svg {
  const random = rng(9);
  const stars = Array.from({ length: 110 }, () =>
    circle(
      +(random() * 750).toFixed(0),
      +(random() * (560 + TOP) - TOP).toFixed(0),
      +(0.8 + random() * 1.9).toFixed(1),
      {
        fill: '#fff',
        opacity: +(0.35 + random() * 0.6).toFixed(2),
      },
    ),
  );
  const seas = [
    [310, 360, 26],
    [430, 480, 34],
    [450, 340, 16],
    [300, 490, 18],
    [380, 400, 12],
  ].map(([x, y, r]) => circle(x, y, r, { fill: '#d9b690', opacity: 0.3 }));
  return [
    rect(0, -TOP, 750, TOP + 1, 0, { fill: '#0f1440' }),
    sky(750, 900, ['#0f1440', [0.32, '#2a3a92'], [0.62, '#6a62c0'], [0.85, '#c489c4'], [1, '#f2b3a6']]),
    ...stars,
    glow(375, 420, 430, '#bcd6ff', 0.85),
    circle(375, 420, 178, { fill: radialXY(330, 370, 250, ['#ffffff', [0.55, '#fdf0cf'], '#e9c79a']) }),
    ...seas,
  ].join('');
}

const far = (): Svg =>
  [
    at(-120, 470, cloud(360, 4, { colour: '#b9b6ee', under: '#6f68b8', opacity: 0.92 })),
    at(500, 520, cloud(360, 9, { colour: '#c9b6e6', under: '#7a68b4', opacity: 0.92 })),
    at(520, 330, cloud(220, 2, { colour: '#a9b0ee', under: '#5a62b4', opacity: 0.7 })),
    at(-90, 760, peak(420, 260, '#5a5cae', 3, '#e6e6ff')),
    at(430, 760, peak(430, 290, '#5458a8', 8, '#e6e6ff')),
    ridge(750, 740, 60, 5, '#5a54a4', 900, 70),
    mist(750, 600, 180, '#d9a6cc', 0.6),
  ].join('');

function city(): Svg {
  const blue = { roof: '#3c4a9c', wall: '#8d86b8' };
  const inner = { roof: '#43519f', wall: '#968ebe' };
  return [
    at(-92, 4, tower(46, 66, blue)),
    at(96, 4, tower(48, 74, { ...blue, seed: 4 })),
    at(-50, 0, tower(48, 112, { ...inner, seed: 3 })),
    at(54, 0, tower(48, 104, { ...inner, seed: 6 })),
    tower(66, 160, { roof: '#8a3f74', wall: '#a197c6', roofHeight: 100, flag: '#f0b12c' }),
    at(0, 2, wall(190, 44, '#8d86b8')),
    at(0, 2, gate(34, 36)),
  ].join('');
}

export interface Traveller {
  hero: number;
  /** Position of the feet in the scene. */
  x: number;
  y: number;
  scale: number;
  /** Looks right instead of left. */
  mirrored?: boolean;
}
export const TRAVELLERS: readonly Traveller[] = [
  { hero: 1, x: 196, y: 926, scale: 0.92, mirrored: true },
  { hero: 8, x: 560, y: 930, scale: 0.9 },
  { hero: 0, x: 375, y: 962, scale: 1.12 },
];
/** A single traveller, with the feet at 0,0. */
export function traveller({ hero, scale, mirrored }: Traveller): Svg {
  const body = figure({ ...ROSTER[hero].look, mood: 'smile', rim: '#bfe0ff' });
  const side = mirrored ? -1 : 1;
  return at(-100 * scale * side, -288 * scale, body, [scale * side, scale]);
}

const hill = (): Svg =>
  terrace(
    [
      [-10, 900],
      [140, 872],
      [375, 840],
      [600, 868],
      [760, 896],
    ],
    340,
    { turf: '#5c8a6a', rock: '#4a4480', seed: 21, flat: 120, road: 'M375 830C340 880 440 920 380 980' },
  );
const crag = (): Svg =>
  terrace(
    [
      [210, 674],
      [300, 666],
      [375, 662],
      [460, 666],
      [545, 678],
    ],
    150,
    { turf: '#5a7a8a', rock: '#6a5f9c', seed: 8, flat: 20, taper: 46 },
  );

function fireflies(): Svg {
  const random = rng(23);
  return Array.from({ length: 20 }, () => {
    const [x, y, r] = [random() * 750, 640 + random() * 480, 5 + random() * 9].map(n => +n.toFixed(1));
    return glow(x, y, r, random() > 0.5 ? '#ffe68a' : '#9ff0ff', 1);
  }).join('');
}

/** Dark ground, so that the buttons in front of it are readable. */
const foreground = (): Svg =>
  [
    at(-20, 1070, heather(120, 5, '#7a48b8', '#24386a'), 1.9),
    at(540, 1070, heather(120, 7, '#7a48b8', '#24386a'), 1.9),
    path('M-10 1052C160 1010 560 1080 760 1036V1590H-10Z', {
      fill: linearXY(0, 1030, 0, 1240, ['#26326a', '#0f1438']),
    }),
    stroke('M-10 1052C160 1010 560 1080 760 1036', '#5a6ab8', 3, 0.6),
    rect(0, 900, 750, 690, 0, {
      fill: linearXY(0, 900, 0, 1334, [
        [0, '#0b0d2a', 0],
        [0.45, '#0b0d2a', 0.62],
        [1, '#0b0d2a', 0.96],
      ]),
    }),
    rect(0, -TOP, 750, 300 + TOP, 0, {
      fill: linearXY(0, 0, 0, 300, [
        [0, '#0b0d2a', 0.55],
        [1, '#0b0d2a', 0],
      ]),
    }),
  ].join('');

export const startPicture = (): Svg =>
  at(0, TOP, [
    night(),
    far(),
    at(375, 672, city()),
    crag(),
    mist(750, 690, 170, '#c9a0d8', 0.75),
    at(40, 850, pine(1.5, '#34507e')),
    at(112, 862, pine(1.1, '#3a5a86')),
    at(700, 846, pine(1.6, '#34507e')),
    at(630, 862, pine(1.15, '#3a5a86')),
    hill(),
    at(-20, 960, heather(120, 11, '#a862d0', '#3a5a6a'), 1.5),
    at(590, 958, heather(120, 14, '#a862d0', '#3a5a6a'), 1.5),
    ...TRAVELLERS.map(one => {
      const shadow = ellipse(one.x, one.y, 72 * one.scale, 13 * one.scale, { fill: '#0a0820', opacity: 0.5 });
      return shadow + at(one.x, one.y, traveller(one));
    }),
    fireflies(),
    foreground(),
  ]);
