import { type Colour, light } from '../draw/colour';
import { groundShadow } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, path, type Svg, times } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { glow } from '../scenery/sky';

/** A four-pointed glint. */
const glint = (x: number, y: number, r: number, colour: Colour = '#fff8dc'): Svg =>
  at(x, y, path('M0 -10Q1 -1 10 0Q1 1 0 10Q-1 1 -10 0Q-1 -1 0 -10Z', { fill: colour }), r / 10);

/** Glints scattered over an area that begins at 0,0. */
export function glints(width: number, height: number, count: number, seed: number): Svg {
  const random = rng(seed);
  return times(count, () =>
    glint(oneDecimal(random() * width), oneDecimal(random() * height), oneDecimal(3 + random() * random() * 13)),
  );
}

/** A pyramid of icons with `rows` at its base, standing on 0,0. The kinds take turns. */
export function heap(kinds: readonly IconName[], rows: number, size: number, seed = 1): Svg {
  const random = rng(seed);
  const pieces: Svg[] = [];
  for (let row = rows - 1; row >= 0; row--)
    for (let i = 0; i < rows - row; i++) {
      const x = (i - (rows - row - 1) / 2) * size * 0.66 + (random() - 0.5) * size * 0.16;
      const y = -size * (0.36 + row * 0.4) + (random() - 0.5) * size * 0.12;
      pieces.push(
        at(
          oneDecimal(x),
          oneDecimal(y),
          icon(kinds[pieces.length % kinds.length], size),
          1,
          oneDecimal(random() * 56 - 28),
        ),
      );
    }
  return groundShadow(rows * size * 0.8) + pieces.join('');
}

/** A large icon that stands on 0,0 in its own light. */
export const showpiece = (name: IconName, size: number, colour: Colour = '#ffd24a'): Svg =>
  glow(0, -size / 2, size * 0.85, light(colour, 0.4), 0.6) + groundShadow(size) + at(0, -size * 0.42, icon(name, size));

/** What each diamond tier shows, from a few stones to a crowned hoard. Centred, 200 by 160. */
export function diamondTier(tier: number): Svg {
  const sides = (rows: number, x: number) =>
    at(-x, 4, heap(['gem'], rows, 38, 2)) + at(x, 4, heap(['gem'], rows, 38, 5));
  const hoards = [
    heap(['gem'], 2, 62),
    heap(['gem'], 3, 58, 3),
    showpiece('bag', 120) + sides(2, 54),
    showpiece('chest', 134) + sides(2, 62),
    at(0, -26, heap(['gem'], 4, 52, 4)) + at(0, 4, showpiece('chest', 108)) + sides(2, 66),
    at(0, -14, heap(['gem', 'gem', 'coin'], 5, 48, 6)) +
      at(0, -112, icon('crown', 66), 1, -8) +
      at(0, 6, showpiece('chest', 96)) +
      sides(2, 70),
  ];
  return glow(0, 0, 80, '#e6c2ff', 0.6) + at(0, 62, hoards[tier - 1]) + at(-85, -65, glints(170, 110, 2 + tier, tier));
}
