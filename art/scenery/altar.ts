/** Backgrounds of the screens that compose, resolve, swap and roll back heroes: altars under the night sky. */
import { type Colour, light, mix } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, path, radial, type Svg } from '../draw/svg';
import { glow, mist, peak, rays, ridge, sky } from './sky';

export const ALTAR = { width: 750, height: 1624 };

/** A round platform. x and `above` are the middle of its top; `above` is measured from the lower edge. */
export type Platform = readonly [x: number, above: number, r: number];

const STONE = '#5d639f';
const HORIZON = 700;

function stars(): Svg {
  const random = rng(11);
  const star = () =>
    circle(random() * ALTAR.width, random() * 560, 0.8 + random() * 1.8, {
      fill: '#fff',
      opacity: 0.3 + random() * 0.6,
    });
  return Array.from({ length: 110 }, star).join('');
}

/** A standing stone with a glowing rune. The origin is the middle of the foot. */
const menhir = (colour: Colour): Svg =>
  shape('M-34 0L-28 -230L-4 -272L26 -238L36 0Z', mix(STONE, colour, 0.18), 3, 0) +
  band('M-33 -34H34M-28 -214H27', '#cf9f4e', 5) +
  glow(0, -130, 70, colour, 0.5) +
  stroke('M0 -176V-80M-14 -156L0 -136L14 -156M-14 -104L0 -120L14 -104', light(colour, 0.7), 5) +
  gem(-1, -240, 9, colour);

function platform([x, above, r]: Platform, colour: Colour): Svg {
  const beam = linearXY(0, 0, 0, -380, [
    [0, light(colour, 0.5), 0.5],
    [1, colour, 0],
  ]);
  const disc = (y: number, size: number, fill: string) =>
    ellipse(0, y, r * size, r * size * 0.25, { fill, stroke: '#171a3c', strokeWidth: 3 });
  return at(x, ALTAR.height - above, [
    disc(40, 1.22, '#20244e'),
    disc(28, 1.22, linear([light(STONE, 0.2), '#343a72'])),
    disc(14, 1, '#6b4420'),
    disc(0, 1, linear(['#ffe3a0', '#a8702c'], 0)),
    disc(-2, 0.9, radial([light(colour, 0.8), colour, mix(colour, '#20245a', 0.7)])),
    ellipse(0, -2, r * 0.66, r * 0.16, {
      fill: 'none',
      stroke: '#fff6d8',
      strokeWidth: 3,
      strokeDasharray: '16 9',
      opacity: 0.8,
    }),
    path(`M${-r * 0.8} 0L${-r * 0.95} -380H${r * 0.95}L${r * 0.8} 0Z`, { fill: beam }),
  ]);
}

export function altar(colour: Colour, platforms: readonly Platform[]): Svg {
  const { width, height } = ALTAR;
  const stones = [
    [215, -8, 0.62],
    [535, -8, 0.62],
    [118, 22, 0.86],
    [632, 22, 0.86],
    [24, 90, 1.2],
    [726, 90, 1.2],
  ];
  return [
    sky(width, height, [
      '#0e1236',
      [0.22, mix('#232b6c', colour, 0.15)],
      [0.43, mix('#5a5aa8', colour, 0.5)],
      '#141838',
    ]),
    stars(),
    rays(375, 620, 620, light(colour, 0.6), 13, 0.14),
    glow(375, 600, 380, light(colour, 0.5), 0.6),
    at(-80, HORIZON, peak(420, 210, '#4a4c94', 4, '#c9c8f4')),
    at(400, HORIZON, peak(440, 180, '#51509a', 6, '#c9c8f4')),
    ridge(width, HORIZON - 10, 40, 8, '#33366f', HORIZON + 40),
    path(`M0 ${HORIZON}H${width}V${height}H0Z`, { fill: linearXY(0, HORIZON, 0, 1150, ['#444b8c', '#171b40']) }),
    ...[300, 420, 560, 720].map(r =>
      ellipse(375, HORIZON + r * 0.3, r, r * 0.28, { fill: 'none', stroke: '#171b40', strokeWidth: 3, opacity: 0.45 }),
    ),
    ...stones.map(([x, y, scale]) => at(x, HORIZON + 20 + y, menhir(colour), scale)),
    mist(width, HORIZON - 60, 140, light(colour, 0.4), 0.22),
    ...platforms.map(each => platform(each, colour)),
  ].join('');
}
