import { type Args, type Part, type Place, part, read } from './node';

/** A node that holds others where they say. */
export function group(...args: Args<Place>): Part {
  const { name, options, children } = read(args);
  return part('Node', name, options, children);
}
