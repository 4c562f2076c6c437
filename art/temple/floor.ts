import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { glow } from '../scenery/sky';
import { bloodDrop, HALL } from './hall';

const STONE = '#7a5a7c';
const GOLD = '#d9a552';
const BLOOD = '#c22c48';
/** The middle of the five cards. */
const CENTRE = { x: 375, y: 752 };
const TILE = 124;

/** Worn tiles in two tones, laid on their corners. */
function tiles(): Svg {
  const random = rng(9);
  const half = TILE / 2;
  return Array.from({ length: Math.ceil(HALL.height / half) + 1 }, (_, row) =>
    times(8, i => {
      const worn = random();
      const tone = row % 2 ? light(STONE, 0.04 + worn * 0.14) : dark(STONE, 0.26 + worn * 0.16);
      const crack = worn > 0.85 ? stroke('M-20 -16l16 8l-4 16l22 12', dark(STONE, 0.65), 2.4, 0.6) : '';
      return at(i * TILE + (row % 2) * half, row * half, [
        path(`M0 ${3 - half}L${half - 3} 0L0 ${half - 3}L${3 - half} 0Z`, { fill: tone }),
        stroke(`M${9 - half} 0L0 ${9 - half}L${half - 9} 0`, light(STONE, 0.5), 2, 0.3),
        crack,
      ]);
    }),
  ).join('');
}

const around = (count: number, radius: number, draw: (i: number) => Svg): Svg =>
  times(count, i => at(0, 0, at(0, -radius, draw(i)), 1, (360 / count) * i));

/** The seal that is laid into the floor, centred. */
const seal = (): Svg =>
  [
    circle(0, 0, 368, {
      fill: radialXY(0, 0, 368, [light('#6a2c50', 0.2), '#4a1c42', '#2c1234']),
      ...line(8, '#2a1230'),
    }),
    circle(0, 0, 360, { fill: 'none', stroke: GOLD, strokeWidth: 7 }),
    circle(0, 0, 322, { fill: 'none', stroke: GOLD, strokeWidth: 3 }),
    around(24, 341, i => (i % 2 ? path('M0 -9L6 0L0 9L-6 0Z', { fill: GOLD }) : gem(0, 0, 6, BLOOD))),
    around(8, 0, () => shape('M0 -104C-74 -164 -74 -248 0 -312C74 -248 74 -164 0 -104Z', BLOOD, 4)),
    around(8, 0, () => stroke('M0 -124C-50 -172 -50 -240 0 -288C50 -240 50 -172 0 -124Z', GOLD, 3)),
    around(8, 0, i => at(0, 0, gem(0, -206, 12, i % 2 ? GOLD : '#ff8a6a'))),
    circle(0, 0, 104, { fill: '#2c1234', ...line(5, GOLD) }),
    bloodDrop(56),
  ].join('');

const candle = (x: number, y: number, height: number, wax: Colour = '#f4dcc8'): Svg =>
  at(x, y, [
    ellipse(3, 4, 24, 9, { fill: '#1c0c24', opacity: 0.5 }),
    ellipse(0, 0, 20, 8, { fill: wax, ...line(3) }),
    shape(`M-12 0V${-height}Q0 ${-height - 8} 12 ${-height}V0Q0 6 -12 0Z`, wax, 3, 0),
    glow(0, -height - 18, 86, '#ffb45c', 0.75),
    shape(
      `M0 ${-height - 38}C11 ${-height - 20} 10 ${-height - 4} 0 ${-height - 3}C-10 ${-height - 4} -11 ${-height - 20} 0 ${-height - 38}Z`,
      '#ffb03c',
      2.4,
    ),
  ]);

const candles = (x: number, y: number): Svg =>
  candle(x - 24, y - 14, 44) + candle(x + 22, y - 10, 30) + candle(x, y + 10, 58);

/** The temple's floor from above, where fortune lays its cards. */
export const cardFloor = (): Svg =>
  [
    rect(0, 0, HALL.width, HALL.height, 0, { fill: dark(STONE, 0.6) }),
    tiles(),
    band(`M30 -10V${HALL.height + 10}M720 -10V${HALL.height + 10}`, GOLD, 4),
    at(CENTRE.x, CENTRE.y, seal()),
    glow(CENTRE.x, CENTRE.y, 520, '#ff9a6a', 0.28),
    rect(0, 0, HALL.width, HALL.height, 0, {
      fill: radialXY(CENTRE.x, CENTRE.y, 860, [
        [0.4, '#180a24', 0],
        [1, '#180a24', 0.82],
      ]),
    }),
    ...[
      [72, 420],
      [680, 420],
      [62, 1150],
      [690, 1150],
    ].map(([x, y]) => candles(x, y)),
  ].join('');
