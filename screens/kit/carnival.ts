import { type ListOptions, list } from './boxes';
import { type Part, type Place, part } from './node';
import { item } from './windows';

export const CARNIVAL_VIEWS = 'app/view/crazyMoon/';

export const carnivalPicture = (name: string): string => `pack/crazyMoon/${name}.png`;

/** A cell with one item icon at four fifths of its size. */
export const smallIconCell = (name: string, place: Place = {}): Part =>
  item(CARNIVAL_VIEWS + name, { width: 97, height: 97 }, [
    part('app/components/extend/ItemIcon', 'icon', { scaleX: 0.8, scaleY: 0.8, ...place }),
  ]);

/** A grid for `showGrid`, which sets its width. */
export const rewardGrid = (name: string, options: ListOptions): Part =>
  list(name, { cell: `${CARNIVAL_VIEWS}CrazyMoonGetRewItem`, gapX: 8, gapY: 8, width: 517, centerX: 0, ...options });
