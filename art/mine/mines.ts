/** Mines and carts. Each stands on 0,0, at the middle of its foot. */
import { type Colour, mix } from '../draw/colour';
import { highlight, INK, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, linear, linearXY, path, type Svg } from '../draw/svg';
import { glow } from '../scenery/sky';

/** By kind: crystal, gold, silver, copper, iron. */
export const ORES: Record<number, Colour> = { 1: '#a65cf5', 2: '#ffc531', 3: '#c9d8f2', 4: '#e2814a', 5: '#56648e' };
const CRYSTAL = 1;
const GOLD = 2;

type Spot = readonly [x: number, y: number, scale: number, degrees: number];

export function shard(x: number, y: number, height: number, degrees: number, colour: Colour): Svg {
  const left = `M-7 0L-8 ${-height * 0.66}L0 ${-height}`;
  return at(
    x,
    y,
    shape(`${left}L8 ${-height * 0.66}L7 0Z`, colour, 2.6, 20) + highlight(`${left}L-1 0Z`, 0.35),
    1,
    degrees,
  );
}

const nugget = (colour: Colour): Svg =>
  shape('M-10 4L-8 -6L0 -10L9 -6L11 3L3 9L-6 9Z', colour, 2.6) + highlight('M-6 -4L0 -8L6 -5L0 -1Z', 0.6);

const lumps = (kind: number, spots: readonly Spot[]): Svg =>
  spots
    .map(([x, y, scale, degrees]) =>
      kind === CRYSTAL
        ? shard(x, y + 6, 30 * scale, degrees, ORES[kind])
        : at(x, y, nugget(ORES[kind]), scale, degrees),
    )
    .join('');

const ON_TOP: Spot[] = [
  [-34, -84, 1.15, -16],
  [34, -82, 1.1, 18],
  [0, -100, 1.45, 2],
];
const ON_FLANKS: Spot[] = [
  [-54, -28, 0.9, -30],
  [54, -26, 0.85, 26],
  [-40, -62, 0.8, -20],
  [42, -58, 0.75, 20],
];

const timber = (): Svg =>
  [
    path('M-30 2V-52H30V2Z', {
      fill: linearXY(0, -66, 0, 2, ['#2b1c3e', [0.6, '#4a2f4c'], '#b8702e']),
      ...line(3, '#241433'),
    }),
    stroke('M-30 2V-50M30 2V-50', '#3a2018', 14),
    stroke('M-30 2V-50M30 2V-50', '#b07a48', 8.5),
    stroke('M-41 -52H41', '#3a2018', 15),
    stroke('M-41 -52H41', '#c68c54', 9.5),
    stroke('M-38 -55H38', '#f0c890', 2.6, 0.8),
    ...[-30, 30].map(x => circle(x, -52, 2.6, { fill: '#4a2a1c' })),
    stroke('M-13 4L-6 -22M13 4L6 -22', '#8b93b4', 3, 0.8),
  ].join('');

/** A mine's mouth in a mound of its ore, about 150 by 140. */
export const mineMouth = (kind: number): Svg =>
  [
    ellipse(4, -2, 78, 13, { fill: INK, opacity: 0.35 }),
    kind <= GOLD ? glow(0, -66, 80, ORES[kind], 0.5) : '',
    lumps(kind, ON_TOP),
    shape(
      'M-74 2L-66 -34L-50 -62L-30 -84L-6 -94L18 -90L40 -72L58 -48L72 -22L74 2Z',
      mix('#a8846e', ORES[kind], 0.2),
      3.4,
      50,
    ),
    shade('M18 -90L40 -72L58 -48L72 -22L74 2H36C44 -30 36 -64 18 -90Z', 0.24),
    highlight('M-50 -62L-30 -84L-6 -94L-16 -74L-40 -54ZM-66 -34L-56 -50L-48 -34L-60 -18Z', 0.24),
    lumps(kind, ON_FLANKS),
    timber(),
  ].join('');

const LOW_LOAD: Spot[] = [
  [-20, -50, 0.95, -18],
  [2, -52, 1.05, 4],
  [22, -50, 0.9, 20],
];
const HEAP: Spot[] = [
  [0, -66, 0.9, 0],
  [-11, -57, 1, -8],
  [12, -57, 1, 10],
  [-20, -45, 0.95, -18],
  [2, -46, 1.05, 4],
  [22, -45, 0.9, 20],
];

/** Ore in a cart. Drawn behind the cart's sprite. */
export const cartLoad = (kind: number, isHeaped: boolean): Svg => lumps(kind, isHeaped ? HEAP : LOW_LOAD);

const wheel = (x: number): Svg =>
  circle(x, -9, 10.5, { fill: '#241a30' }) +
  circle(x, -9, 8, { fill: linear(['#f0c27a', '#8a5226']) }) +
  circle(x, -9, 3, { fill: '#3a2018' });

export const cart = (): Svg =>
  [
    ellipse(0, -1, 44, 6, { fill: INK, opacity: 0.35 }),
    shape('M-40 -46H40L30 -14H-30Z', '#8a93b8', 3.2, 60),
    shade('M14 -46H40L30 -14H12Z', 0.22),
    stroke('M-42 -46H42', '#2b3152', 9),
    stroke('M-42 -46H42', '#cfd8ee', 4.6),
    stroke('M-18 -42L-14 -17M18 -42L14 -17', '#3a4468', 3, 0.8),
    wheel(-19),
    wheel(19),
  ].join('');

export const fullCart = (kind: number): Svg => cartLoad(kind, true) + cart();
