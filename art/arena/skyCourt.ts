import { type Colour, dark, light } from '../draw/colour';
import { band, line, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, path, rect, type Svg } from '../draw/svg';
import { glyphIcon } from '../icons/glyphIcon';
import { cloud, glow, peak, rays, sky } from '../scenery/sky';
import { STADIUM } from './stadium';

const { width: WIDTH, height: HEIGHT } = STADIUM;
const MARBLE = '#b8b4dc';
const GOLD = '#f0bd55';

function stars(bottom: number): Svg {
  const random = rng(21);
  return Array.from({ length: 90 }, () =>
    circle(oneDecimal(random() * WIDTH), oneDecimal(random() * bottom), oneDecimal(0.8 + random() * 1.8), {
      fill: '#fff8e0',
      opacity: oneDecimal(0.3 + random() * 0.6),
    }),
  ).join('');
}

/** A pillar with a fire bowl, standing on the origin. */
function pillar(height: number): Svg {
  return [
    shape(`M-20 0V${-height}H20V0Z`, MARBLE, 3, 0),
    stroke(`M-7 -16V${12 - height}M7 -16V${12 - height}`, dark(MARBLE, 0.3), 3, 0.6),
    shape('M-30 6V-16H30V6Z', MARBLE, 3),
    shape(`M-22 ${-height}L-34 ${-height - 22}H34L22 ${-height}Z`, GOLD, 3),
    glow(0, -height - 50, 80, '#ffb050', 0.6),
    at(0, -height - 48, glyphIcon('flame', 'ember', { size: 56 })),
  ].join('');
}

function floor(y: number, colour: Colour): Svg {
  const rim = `M-10 ${y + 50}Q375 ${y - 50} 760 ${y + 50}`;
  const ring = { fill: 'none', stroke: light(colour, 0.5), opacity: 0.22 };
  return [
    path(`${rim}V${HEIGHT}H-10Z`, { fill: linear([light(colour, 0.05), [0.4, dark(colour, 0.5)], '#141230']) }),
    ...[1, 2, 3].map(i => ellipse(375, y + 330, 190 * i, 90 * i, { ...ring, strokeWidth: 7 - i })),
    band(rim, GOLD, 8),
  ].join('');
}

/** The court above the clouds where the servers meet, at night. `y` is its far edge. */
export function skyCourt(y: number, colour: Colour): Svg {
  const clouds = { colour: light(colour, 0.55), under: dark(colour, 0.15) };
  return [
    sky(WIDTH, y + 60, ['#0c1034', [0.55, dark(colour, 0.55)], light(colour, 0.3)]),
    stars(y - 160),
    glow(375, y - 140, 420, light(colour, 0.6), 0.55),
    rays(375, y - 140, 760, '#fff0d0', 14, 0.07),
    at(90, y + 30, peak(420, 250, dark(colour, 0.4), 4)),
    at(660, y + 30, peak(460, 290, dark(colour, 0.4), 9)),
    at(-70, y + 30, cloud(380, 5, clouds)),
    at(420, y + 30, cloud(400, 8, clouds)),
    at(190, y + 20, cloud(340, 3, clouds)),
    floor(y, colour),
    at(44, y + 56, pillar(210)),
    at(706, y + 56, pillar(210)),
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: '#120e30', opacity: 0.16 }),
  ].join('');
}

/** A round platform for a figure, whose feet are at `x`, `y`. */
export function platform(x: number, y: number, radius: number, height: number, colour: Colour): Svg {
  const depth = oneDecimal(radius * 0.3);
  const side = `M${-radius} 0V${height}A${radius} ${depth} 0 0 0 ${radius} ${height}V0Z`;
  return at(
    x,
    y,
    [
      ellipse(0, height + 8, radius + 18, depth + 8, { fill: '#0b0d20', opacity: 0.35 }),
      shape(side, dark(MARBLE, 0.25), 3, 0),
      ellipse(0, 0, radius, depth, { fill: linear([light(MARBLE, 0.4), MARBLE]), ...line(3) }),
      ellipse(0, 0, radius - 14, depth - 6, { fill: colour, opacity: 0.55, stroke: GOLD, strokeWidth: 4 }),
      glow(0, -90, radius * 1.4, light(colour, 0.6), 0.4),
    ].join(''),
  );
}
