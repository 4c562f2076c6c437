/** The wishing pool's wheel, its arrow and the luck ring. All are drawn round 0,0. */
import { WHEEL_POSITIONS } from '#formats/draws';
import { type Colour, dark, light } from '../draw/colour';
import { gem, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal } from '../draw/random';
import { at, circle, path, radialXY, type Svg, times } from '../draw/svg';
import { bronze } from '../kit/outline';

const SECTOR = 360 / WHEEL_POSITIONS;
const R = 254;

/** The first sector, that of the grand prize, is golden. */
export function wheel(colour: Colour): Svg {
  const edge = oneDecimal(R * Math.SQRT1_2);
  const sector = (i: number) => {
    const own = i === 0 ? '#f0a82c' : i % 2 ? colour : light(colour, 0.3);
    const fill = radialXY(0, 0, R, [dark(own, 0.6), [0.6, own], light(own, 0.25)]);
    return at(
      0,
      0,
      path(`M0 0V${-R}A${R} ${R} 0 0 1 ${edge} ${-edge}Z`, { fill, ...line(3, '#f0cf85') }),
      1,
      i * SECTOR,
    );
  };
  const each = (draw: (i: number) => Svg) => times(WHEEL_POSITIONS, draw);
  return [
    circle(0, 0, R + 13, { fill: bronze(), ...line(3) }),
    each(sector),
    circle(0, 0, R, { fill: 'none', ...line(3, '#5a371d') }),
    each(i => at(0, 0, gem(0, -R - 3, 9, light(colour, 0.4)), 1, i * SECTOR)),
    circle(0, 0, 92, { fill: dark(colour, 0.7), ...line(4, '#f0cf85') }),
    circle(0, 0, 78, { fill: 'none', ...line(2, '#f0cf85'), strokeDasharray: '3 9' }),
  ].join('');
}

export const hand = (): Svg =>
  shape('M0 -134L30 -62L16 -30H-16L-30 -62Z', '#ffd24a', 3.5) +
  shade('M0 -134L30 -62L16 -30H0Z', 0.2) +
  stroke('M0 -118V-72', '#7a4a12', 3) +
  circle(0, -68, 5, { fill: '#7a4a12' }) +
  circle(0, 0, 46, { fill: bronze(), ...line(3.5) }) +
  gem(0, 0, 32, '#e03c5a');

const LUCK_RADIUS = 286;

export const luckTrack = (): Svg =>
  (
    [
      [34, '#1f1536'],
      [29, '#d9a552'],
      [21, '#141a3c'],
    ] as const
  )
    .map(([width, colour]) => circle(0, 0, LUCK_RADIUS, { fill: 'none', ...line(width, colour) }))
    .join('');

/** The right half of the full ring. */
export function luckHalf(): Svg {
  const arc = `M0 ${-LUCK_RADIUS}A${LUCK_RADIUS} ${LUCK_RADIUS} 0 0 1 0 ${LUCK_RADIUS}`;
  const band = (width: number, colour: Colour) => path(arc, { fill: 'none', stroke: colour, strokeWidth: width });
  return band(17, '#3ad08a') + band(6, '#d8ffe0');
}
