import { type Args, type Part, type Place, part, read } from './node';

/** A window over content that may be larger than it. */
export function scroll(...args: Args<Place>): Part {
  const { name, options, children } = read(args);
  return part('Panel', name, options, children);
}

export interface ListOptions extends Place {
  /** The class of its cells, by path. */
  cell?: string;
  direction?: 'vertical' | 'horizontal';
  gapX?: number;
  gapY?: number;
  columns?: number;
  rows?: number;
  /** A tap on a cell selects it. */
  selectable?: boolean;
}

/** Shows items in equal cells. */
export function list(...args: Args<ListOptions>): Part {
  const { name, options } = read(args);
  return part('List', name, options);
}
