import { log } from './log';
import { obtain } from './maps';

/** Nodes leave their parent when they come back; what is destroyed is not given out again. */
type Pooled = object & { destroyed?: boolean; removeSelf?(): unknown };

const pools = new Map<string, Pooled[]>();
/** Everything that lies in a pool. */
const resting = new WeakSet<object>();

/** Objects kept for reuse, by name. Emptying a returned object is the business of its class. */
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

  /** Takes an object back; a node leaves its parent and stays alive. */
  give(name: string, item: Pooled): void {
    if (resting.has(item)) {
      log.error('given back twice to the pool', name);
      return;
    }
    item.removeSelf?.();
    resting.add(item);
    obtain(pools, name, () => []).push(item);
  },

  size: (name: string): number => pools.get(name)?.length ?? 0,

  clear(name: string): void {
    for (const item of pools.get(name) ?? []) resting.delete(item);
    pools.delete(name);
  },
};
