import { type Args, type Part, type Place, part, read } from './node';

/** A node that holds others where they say. */
export function group(...args: Args<Place>): Part {
  const { name, options, children } = read(args);
  return part('Node', name, options, children);
}

export interface BoxOptions extends Place {
  /** Between two children: 8 within a group, 12 between groups. */
  gap?: number;
  /** Where the children stand across the box; left out, each says so itself. */
  align?: 'start' | 'center' | 'end';
}

/** Children side by side. A hidden one gives up its place. */
export function row(...args: Args<BoxOptions>): Part {
  const { name, options, children } = read(args);
  return part('Row', name, { gap: 8, align: 'center', ...options } as Place, children);
}

/** Children below each other. A hidden one gives up its place. */
export function column(...args: Args<BoxOptions>): Part {
  const { name, options, children } = read(args);
  return part('Column', name, { gap: 8, ...options } as Place, children);
}

/** Empty room inside a row or column. */
export const spacer = (size: number): Part => part('Node', undefined, { width: size, height: size });
