import { type Colour, dark, light } from '../draw/colour';
import { band, highlight, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, group, radialXY, type Svg } from '../draw/svg';
import { gate, tower, wall } from '../scenery/castle';
import { pine } from '../scenery/plants';
import { cloud, glow, sky } from '../scenery/sky';
import { runeStone } from '../scenery/town/props';

export interface VoidTheme {
  name: string;
  sky: Colour;
  nebula: Colour;
}

/** By difficulty. */
export const THEMES: readonly VoidTheme[] = [
  { name: '简单', sky: '#27509a', nebula: '#5ce0e8' },
  { name: '普通', sky: '#4a2c94', nebula: '#e07af0' },
  { name: '困难', sky: '#6a1c48', nebula: '#ff8a4a' },
];

/** Stars, a nebula and a far whirl. */
export function voidSky(width: number, height: number, { sky: colour, nebula }: VoidTheme): Svg {
  const random = rng(5);
  const stars = Array.from({ length: Math.round((width * height) / 7000) }, () =>
    circle(oneDecimal(random() * width), oneDecimal(random() * height), oneDecimal(0.8 + random() * 1.8), {
      fill: '#fff',
      fillOpacity: oneDecimal(0.3 + random() * 0.6),
    }),
  );
  const whirl = [110, 170, 240, 320].map((r, i) =>
    ellipse(0, 0, r, r * 0.42, {
      fill: 'none',
      stroke: light(nebula, 0.4),
      strokeWidth: 14 - 3 * i,
      strokeOpacity: 0.14,
    }),
  );
  return [
    sky(width, height, [dark(colour, 0.75), [0.55, colour], dark(colour, 0.35)]),
    glow(width * 0.75, height * 0.26, width * 0.55, nebula, 0.5),
    glow(width * 0.1, height * 0.66, width * 0.6, nebula, 0.28),
    at(width * 0.75, height * 0.26, whirl, 1, -18),
    ...stars,
  ].join('');
}

const crystal = (x: number, height: number, colour: Colour): Svg =>
  at(
    x,
    0,
    shape(`M-9 0V${12 - height}L0 ${-height}L9 ${12 - height}V0Z`, colour, 2.4) +
      highlight(`M-7 0V${13 - height}L0 ${3 - height}V0Z`),
  );

export interface Land {
  turf: Colour;
  rock: Colour;
}

/** A floating rock, 136 wide, with something on its turf. The turf's middle is 0,0. */
export const isle = (landmark: Svg, { turf, rock }: Land = { turf: '#62c0a0', rock: '#7a64a8' }): Svg =>
  [
    shape('M-66 2L-52 30L-36 34L-22 58L-4 72L14 52L34 44L48 24L66 2Z', rock),
    shade('M8 10L-4 72L14 52L34 44L48 24L66 2Z', 0.3),
    shape('M-68 0C-68 -24 68 -24 68 0C68 26 -68 26 -68 0Z', turf),
    highlight('M-58 -4C-44 -18 20 -20 40 -12C0 -14 -36 -10 -58 -4Z'),
    at(0, 4, landmark),
  ].join('');

export const LANDMARKS: readonly (() => Svg)[] = [
  () => tower(36, 34, { roof: '#8a52d8', wall: '#d8ccf0', seed: 2, windows: 1, roofHeight: 34 }),
  () => crystal(-24, 36, '#6ad8f8') + crystal(24, 42, '#6ad8f8') + crystal(0, 64, '#b88af8'),
  () => at(-24, 0, runeStone('#8fe9ff', 50)) + at(22, 0, runeStone('#ffd867', 62)),
  () => at(-26, 0, pine(0.5, '#5a6ac8')) + at(26, 0, pine(0.44, '#5a6ac8')) + at(0, 4, pine(0.62, '#7a5ac8')),
];

export const citadel = (): Svg =>
  at(
    0,
    0,
    [
      ...[-58, 58].map(x => at(x, 2, tower(40, 58, { roof: '#d8452e', wall: '#b8a8d8', seed: 3, windows: 1 }))),
      at(0, -10, tower(56, 70, { roof: '#d8452e', wall: '#b8a8d8', seed: 6, roofHeight: 56 })),
      at(0, 2, wall(124, 40, '#b8a8d8')),
      at(0, 3, gate(34, 36)),
    ],
    0.56,
  );

/** The expedition's airship, 220 wide. */
export const airship = (sail: Colour): Svg =>
  [
    stroke('M-60 -20L-44 40M0 -10V40M60 -20L44 40', '#3a2420', 3),
    shape('M-96 -52L-128 -86L-122 -50L-128 -16Z', dark(sail, 0.2)),
    shape('M-108 -50C-90 -108 84 -112 112 -50C84 8 -90 4 -108 -50Z', sail, 4),
    highlight('M-80 -66C-50 -96 50 -98 84 -68C40 -82 -40 -82 -80 -66Z'),
    band('M-44 -90C-56 -60 -56 -40 -44 -12M44 -91C56 -60 56 -40 44 -11', '#f0bd55', 5),
    shape('M-72 30H-48V38H62L88 26C76 66 48 76 0 76C-44 76 -68 64 -72 30Z', '#a5663a', 4),
    ...[-28, 0, 28].map(x => circle(x, 56, 6, { fill: radialXY(x, 56, 6, ['#fff6c0', '#f0a030']) })),
  ].join('');

export const cloudSea = (y: number, { sky: colour, nebula }: VoidTheme): Svg =>
  group(
    [-80, 180, 460].map((x, i) =>
      at(x, y + 30 * (i % 2), cloud(380, i + 2, { colour: light(nebula, 0.4), under: colour })),
    ),
    {
      opacity: 0.3,
    },
  );
