import { log } from './log';
import { obtain } from './maps';

/** Nodes leave their parent when they come back; what is destroyed is not given out again. */
type Pooled = object & { destroyed?: boolean; removeSelf?(): unknown };

const pools = new Map<string, Set<Pooled>>();

/** Objects kept for reuse, by name. Emptying a returned object is the business of its class. */
export const Pool = {
  /** An object given back earlier, or a new one. */
  take<T extends object>(name: string, make: () => T): T {
    const pool = pools.get(name) as Set<T & Pooled> | undefined;
    for (const item of pool ?? []) {
      pool!.delete(item);
      if (!item.destroyed) return item;
    }
    return make();
  },

  /** Takes an object back; a node leaves its parent and stays alive. */
  give(name: string, item: Pooled): void {
    const pool = obtain(pools, name, () => new Set<Pooled>());
    if (pool.has(item)) {
      log.error('given back twice to the pool', name);
      return;
    }
    item.removeSelf?.();
    pool.add(item);
  },

  size: (name: string): number => pools.get(name)?.size ?? 0,

  clear(name: string): void {
    pools.delete(name);
  },
};
