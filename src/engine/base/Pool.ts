import { log } from './log';
import { getOrCreate } from './maps';

/** A returned node is removed from its parent; a destroyed one is never reused. */
type Pooled = object & { destroyed?: boolean; removeSelf?(): unknown };

const pools = new Map<string, Pooled[]>();
/** All objects that are in a pool now. */
const resting = new WeakSet<object>();

/** Object pools by name. A class resets its own returned objects. */
export const Pool = {
  /** An object given back earlier, or a new one. */
  take<T extends object>(name: string, make: () => T): T {
    const pool = pools.get(name);
    while (pool?.length) {
      const item = pool.pop()!;
      resting.delete(item);
      if (!item.destroyed) return item as T;
    }
    return make();
  },

  /** Returns an object to its pool. A node is removed from its parent, not destroyed. */
  give(name: string, item: Pooled): void {
    if (resting.has(item)) {
      log.error('given back twice to the pool', name);
      return;
    }
    item.removeSelf?.();
    resting.add(item);
    getOrCreate(pools, name, () => []).push(item);
  },

  size: (name: string): number => pools.get(name)?.length ?? 0,
};
