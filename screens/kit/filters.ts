import { type Part, part } from './node';
import { frame, image } from './pictures';
import { item } from './windows';

/** They turn around their middle. */
const KEY = { y: 37.5, width: 61, height: 61, anchorX: 0.5, anchorY: 0.5, pressed: true } as const;
const xOf = (place: number): number => 37.5 + 80 * place;

/** Slots to choose a value, called `item_1` and so on. */
export const slots = (numbers: readonly number[]): Part[] =>
  numbers.map((number, i) => part('app/components/extend/SortItem', `item_${number}`, { ...KEY, x: xOf(i) }));

/** A bar to filter a list, under the path of its class. */
export const filterBar = (name: string): Part =>
  item(`app/components/extend/${name}`, { width: 640, height: 76 }, [
    frame('inset', 'img_ground', { alpha: 0.7 }),
    ...slots([0, 1, 2, 3, 4, 5, 6]),
    image('img_line', {
      src: 'pack/a__com_main/com_line.png',
      left: 0,
      right: 0,
      bottom: 0,
      height: 2,
      visible: false,
    }),
    image('img_change', { ...KEY, x: xOf(7) }),
  ]);
