import { type Colour, dark, light, mix } from '../draw/colour';
import { band, line, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, path, type Svg, times } from '../draw/svg';
import { glyphIcon } from '../icons/glyphIcon';
import { nibOrnament } from '../kit/plate';
import { cloud, glow, rays, sky } from '../scenery/sky';
import { edge, ring, STADIUM, stands } from './stadium';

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

/** The wall before the stands, with the round's banners. */
function wall(y: number, colour: Colour): Svg {
  const top = ring(y - 36, 62);
  const banners = Array.from({ length: 6 }, (_, i) => {
    const x = 50 + i * 130;
    const cloth = shape('M-24 0H24V62L0 48L-24 62Z', i % 2 ? colour : mix(colour, GOLD, 0.7), 2.8);
    return at(x, edge(x, y - 32, 60), cloth + at(0, 25, nibOrnament(0.8, '#ffe8b0')) + band('M-29 0H29', GOLD, 4));
  });
  return (
    path(`${top}V${y + 60}H-10Z`, { fill: linear([light(MARBLE, 0.2), dark(MARBLE, 0.45)]) }) +
    stroke(top, dark(MARBLE, 0.8), 12) +
    stroke(top, GOLD, 6) +
    banners.join('')
  );
}

function floor(y: number, colour: Colour): Svg {
  const rim = ring(y + 44, 34);
  const marks = { fill: 'none', stroke: light(colour, 0.5), opacity: 0.22 };
  return [
    path(`${rim}V${HEIGHT}H-10Z`, { fill: linear([light(colour, 0.2), [0.4, dark(colour, 0.45)], '#141230']) }),
    ...[1, 2, 3].map(i => ellipse(375, y + 330, 190 * i, 90 * i, { ...marks, strokeWidth: 7 - i })),
    band(rim, GOLD, 7),
  ].join('');
}

/** Lanterns that the spectators hold up. */
function lanterns(y: number, colour: Colour): Svg {
  const random = rng(8);
  return times(26, () => {
    const x = oneDecimal(random() * WIDTH);
    const height = oneDecimal(edge(x, y - 140 + random() * 80, 80));
    return glow(x, height, 19, random() > 0.4 ? '#ffd890' : light(colour, 0.5), 0.9);
  });
}

/** The court above the clouds where the servers meet, at night. `y` is its far edge, above which a monument rises. */
export function skyCourt(y: number, colour: Colour, monument: Svg): Svg {
  const clouds = { colour: light(colour, 0.55), under: dark(colour, 0.15) };
  return [
    sky(WIDTH, y + 60, ['#0c1034', [0.5, dark(colour, 0.5)], light(colour, 0.35)]),
    stars(y - 160),
    glow(375, y - 260, 460, light(colour, 0.6), 0.5),
    rays(375, y - 260, 800, '#fff0d0', 14, 0.08),
    at(-100, y - 190, cloud(380, 5, clouds)) + at(470, y - 200, cloud(400, 8, clouds)),
    at(375, y - 130, monument),
    stands(y),
    path(`${ring(y - 152, 92)}V${y}H-10Z`, { fill: dark(colour, 0.5), opacity: 0.42 }),
    lanterns(y, colour),
    wall(y, colour),
    floor(y, colour),
    at(30, y + 130, pillar(210)) + at(720, y + 130, pillar(210)),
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
