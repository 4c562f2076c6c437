import { row } from './boxes';
import { type Part, type Parts, type Place, part } from './node';
import { image } from './pictures';
import { caption } from './texts';
import { item } from './windows';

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

/** A red point. Its name is its key, usually a function id. */
export const redPoint = (key: string, place: Place = {}): Part =>
  part('app/components/redPoint/RedPoint', key, { right: -6, top: -8, ...place });

const ITEM = { width: 121, height: 121 };

/** A cell of a list that shows one item, under the path of its class. */
export const itemCell = (type: string, children: Parts = [], place: Place = {}): Part =>
  item(type, { ...ITEM, ...place }, [part('app/components/extend/ItemIcon', 'icon'), ...children]);

/** A red point that code shows. */
export const redDot = (name: string, place: Place = { right: -4, top: -4 }): Part =>
  image(name, { src: 'pack/a__com_main/com_red.png', visible: false, ...place });

/** The red point `img_red` at the upper right corner of a cell. */
export const itemRed = (place: Place = {}): Part => redDot('img_red', { right: -6, top: -8, ...place });
