/** Background of the start screen: a stone giant rises behind the moor, and five heroes meet it. */
import { FEET } from '#formats/startPicture';
import { stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, filter, group, linearXY, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { figure, type Pose, type Posture } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { colossus, colossusFire } from '../worldBoss/colossus';
import { terrace } from './ground';
import { heather, pine } from './plants';
import { cloud, glow, mist, peak, ridge, sky } from './sky';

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
    glow(375, 430, 470, '#bcd6ff', 0.9),
    circle(375, 430, 205, { fill: radialXY(330, 370, 280, ['#ffffff', [0.55, '#fdf0cf'], '#e9c79a']) }),
    ...seas,
  ].join('');
}

const far = (): Svg =>
  [
    at(-196, 470, cloud(360, 4, { colour: '#b9b6ee', under: '#6f68b8', opacity: 0.92 })),
    at(582, 520, cloud(360, 9, { colour: '#c9b6e6', under: '#7a68b4', opacity: 0.92 })),
    at(574, 330, cloud(220, 2, { colour: '#a9b0ee', under: '#5a62b4', opacity: 0.7 })),
    at(-90, 760, peak(420, 260, '#5a5cae', 3, '#e6e6ff')),
    at(430, 760, peak(430, 290, '#5458a8', 8, '#e6e6ff')),
    ridge(750, 740, 60, 5, '#5a54a4', 900, 70),
    mist(750, 600, 180, '#d9a6cc', 0.6),
  ].join('');

export interface Traveller extends Posture {
  name: string;
  pose: Pose;
  /** Position of the feet in the scene. */
  x: number;
  y: number;
  scale: number;
}
const BEHIND: readonly Traveller[] = [
  { name: '晴翼', pose: 'leap', x: 640, y: 768, scale: 0.8, turn: 28 },
  { name: '潮音', pose: 'float', x: 100, y: 788, scale: 0.84 },
];
const IN_FRONT: readonly Omit<Traveller, 'x' | 'y'>[] = [
  { name: '赤獠', pose: 'guard', scale: 0.92, turn: 28 },
  { name: '狐灯', pose: 'strike', scale: 0.92 },
  { name: '烬羽', pose: 'charge', scale: 1.36 },
];
/** Those in front. The nearest comes last. */
export const TRAVELLERS: readonly Traveller[] = IN_FRONT.map((one, i) => ({
  ...one,
  x: FEET[i].x,
  y: FEET[i].y - TOP,
}));

/** The moon above them catches hair and shoulders, inside of the outlines. */
const MOONLIGHT = filter(
  'x="-8%" y="-8%" width="116%" height="116%" color-interpolation-filters="sRGB"',
  '<feMorphology in="SourceAlpha" operator="erode" radius="4.5" result="inner"/>' +
    '<feOffset in="inner" dx="-2" dy="8" result="moved"/>' +
    '<feComposite in="inner" in2="moved" operator="out" result="edge"/>' +
    '<feGaussianBlur in="edge" stdDeviation="1.6" result="soft"/>' +
    '<feFlood flood-color="#e2eeff" flood-opacity=".8"/><feComposite in2="soft" operator="in" result="light"/>' +
    '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="light"/></feMerge>',
);

/** A single traveller, with the feet at 0,0. */
export const traveller = ({ name, pose, x, y, ...posture }: Traveller): Svg =>
  group(figure(heroNamed(name), pose, posture), { filter: MOONLIGHT });

const standing = (one: Traveller): Svg => {
  const { x, y, scale } = one;
  return ellipse(x, y, 72 * scale, 13 * scale, { fill: '#0a0820', opacity: 0.5 }) + at(x, y, traveller(one));
};

/** Night darkens the stone, but not what is red: its fire. */
const AFTER_DARK = filter(
  'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
  '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -3 0 3 1 0" result="stone"/>' +
    '<feFlood flood-color="#1c1548" flood-opacity=".45"/><feComposite in2="stone" operator="in" result="dark"/>' +
    '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/></feMerge>',
);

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
function fireflies(): Svg {
  const random = rng(23);
  return times(20, () => {
    const [x, y, r] = [random() * 750, 640 + random() * 480, 5 + random() * 9].map(n => +n.toFixed(1));
    return glow(x, y, r, random() > 0.5 ? '#ffe68a' : '#9ff0ff', 1);
  });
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
    at(375, 466, [group(colossus(), { filter: AFTER_DARK }), colossusFire()]),
    mist(750, 600, 300, '#9a78d0', 0.75),
    glow(388, 740, 270, '#ffd8a8', 0.6),
    at(40, 850, pine(1.5, '#34507e')),
    at(112, 862, pine(1.1, '#3a5a86')),
    at(700, 846, pine(1.6, '#34507e')),
    at(630, 862, pine(1.15, '#3a5a86')),
    hill(),
    at(-20, 960, heather(120, 11, '#a862d0', '#3a5a6a'), 1.5),
    at(590, 958, heather(120, 14, '#a862d0', '#3a5a6a'), 1.5),
    ...BEHIND.map(one => at(one.x, one.y, traveller(one))),
    ...TRAVELLERS.map(standing),
    at(170, 1030, heather(190, 17, '#8f58c4', '#34506a'), 1.4),
    at(400, 1034, heather(160, 19, '#8f58c4', '#34506a'), 1.4),
    glow(31, 498, 70, '#9ff0ff', 0.8),
    fireflies(),
    foreground(),
  ]);
