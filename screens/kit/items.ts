import { row } from './boxes';
import { type Part, type Place, part } from './node';
import { image } from './pictures';
import { caption } from './texts';

const STARS = 5;

/** Room for the stars of a hero or an item: a row, and the one that stands for ten and more, with its number. */
export function starRow(place: Place, size = 26): Part[] {
  const high = Math.round(size * 1.7);
  return [
    row(
      'box_star',
      { height: size, gap: -4, ...place },
      Array.from({ length: STARS }, () => star(size)),
    ),
    image(
      'm_highStar',
      { width: high, height: high, src: 'pack/a__com_main/com_star5.png', visible: false, ...place },
      [caption({ fontSize: Math.round(high * 0.4), centerX: 0, centerY: 1 })],
    ),
  ];
}

const star = (size: number): Part => image({ width: size, height: size, visible: false });

/** A red point. Its name is the key for which it stands: a function's id as a rule. */
export const redPoint = (key: string, place: Place = {}): Part =>
  part('app/components/redPoint/RedPoint', key, { right: -6, top: -8, ...place });
