/** What the altars of the hero screens share. Each altar's landmark has a file of its own in `altars/`. */
import { type Colour, light, mix } from '../draw/colour';
import { stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, path, radial, type Stop, type Svg } from '../draw/svg';

/** Lower stages cut off the top, higher ones enlarge the picture. */
export const ALTAR = { width: 750, height: 1624 };
/** The far edge of the floor. */
export const FLOOR_Y = 730;

/** A round platform. x and `above` are the middle of its top; `above` is measured from the lower edge. */
export type Platform = readonly [x: number, above: number, r: number];

const STONE = '#5d639f';

export function platform([x, above, r]: Platform, colour: Colour): Svg {
  const beam = linearXY(0, 0, 0, -380, [
    [0, light(colour, 0.5), 0.4],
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

/** A floor of slabs that run towards the viewer. */
export const slabs = (stops: readonly Stop[], joint: Colour): Svg =>
  path(`M0 ${FLOOR_Y}H${ALTAR.width}V${ALTAR.height}H0Z`, { fill: linearXY(0, FLOOR_Y, 0, 1180, stops) }) +
  Array.from({ length: 11 }, (_, i) =>
    stroke(`M${375 + (i - 5) * 84} ${FLOOR_Y}L${375 + (i - 5) * 330} 1200`, joint, 3, 0.4),
  ).join('') +
  [22, 58, 112, 190, 300].map(y => stroke(`M0 ${FLOOR_Y + y}H${ALTAR.width}`, joint, 3, 0.4)).join('');

/** Small lights between two heights: stars, sparks or fireflies. */
export function specks(count: number, top: number, bottom: number, colour: Colour, size = 1.6): Svg {
  const random = rng(11);
  return Array.from({ length: count }, () =>
    circle(
      oneDecimal(random() * ALTAR.width),
      oneDecimal(top + random() * (bottom - top)),
      oneDecimal(size * (0.5 + random())),
      { fill: colour, opacity: oneDecimal(0.3 + random() * 0.6) },
    ),
  ).join('');
}
