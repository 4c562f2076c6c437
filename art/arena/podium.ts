import { type Colour, dark, light } from '../draw/colour';
import { band, gem, shape } from '../draw/ink';
import { at, linear, rect, type Svg } from '../draw/svg';
import { hero, inHand } from '../heroes/hero';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { PLACES } from '../scenery/places/places';
import { glow, rays } from '../scenery/sky';

export const PODIUM = { width: 630, height: 170 };

export const ACCLAIM = { width: 750, height: 300 };
/** Two who cheer the player at the sides of a prize. */
export const acclaim = (): Svg =>
  at(104, 282, hero('烬羽', 0.76, 'cheer', { turn: 28 })) + at(646, 282, hero('霜鬃', 0.76, 'cheer'));

/** A step whose foot stands on 0,0. */
const step = (height: number, metal: Colour): Svg =>
  shape(`M-66 0V${-height}H66V0Z`, metal, 3, 70) +
  rect(-72, -height - 7, 144, 12, 3, {
    fill: linear([light(metal, 0.6), metal]),
    stroke: dark(metal, 0.7),
    strokeWidth: 3,
  }) +
  gem(0, 8 - height * 0.5, 7, light(metal, 0.3));

/** The first three, before full stands. */
export function podium(): Svg {
  const { width, height } = PODIUM;
  const middle = width / 2;
  const foot = height - 12;
  const place = (x: number, rise: number, metal: Colour, winner: Svg): Svg =>
    at(middle + x, foot, step(rise, metal) + at(0, -rise - 6, winner));
  return framed(
    cutCorners(3, 3, width - 6, height - 6, 14),
    [
      at(middle + 60, height - 44, PLACES.ring('#8a4be0'), 0.8),
      rect(0, 0, width, height, 0, { fill: '#2c1458', opacity: 0.42 }),
      glow(middle, 60, 260, '#ffe08a', 0.8),
      rays(middle, 70, 330, '#fff6d0', 14, 0.3),
      place(-136, 22, '#b9c6e2', hero('霜鬃', 0.32, 'cheer', { turn: 28 })),
      place(136, 16, '#dc9458', hero('石楠', 0.33, 'greet')),
      place(0, 36, '#f4bc34', hero('烬羽', 0.33, 'lift', { holds: inHand('cup', 96) })),
      band(`M0 ${foot}H${width}`, '#e0ac50', 4),
    ],
    6,
  );
}

export const CHALLENGE = { width: 630, height: 130 };

/** Two opponents in the ring. The middle is dark: the player's power stands there. */
export function challenge(): Svg {
  const { width, height } = CHALLENGE;
  return framed(
    cutCorners(3, 3, width - 6, height - 6, 14),
    [
      at(390, height - 30, PLACES.ring('#3c7fd6'), 0.74),
      rect(0, 0, width, height, 0, { fill: '#141034', opacity: 0.5 }),
      glow(width / 2, height / 2, 250, '#141034', 0.95),
      at(92, height - 10, hero('烬羽', 0.37, 'duel', { turn: 28 })),
      at(width - 92, height - 10, hero('霜鬃', 0.37, 'duel')),
    ],
    6,
  );
}
