import { cached } from '../bake/cache';
import { CACHED_MODELS, fileOf, UNCACHED_MODELS } from './catalogue';
import { WorkerPool } from './WorkerPool';

/** The addresses of all 3D files of the game: heroes, beasts, scenes, effects. */
export const MODEL_ADDRESSES: readonly string[] = Object.keys({ ...CACHED_MODELS, ...UNCACHED_MODELS });

const cacheKey = (address: string, workers: WorkerPool): string => `${workers.sourceHash(fileOf(address))} ${address}`;

/** A 3D file: from the cache, or made by a worker. */
export async function makeModel(address: string, workers: WorkerPool): Promise<Uint8Array> {
  return UNCACHED_MODELS[address]?.() ?? cached(cacheKey(address, workers), () => workers.make(address));
}

let hashPool: Promise<WorkerPool> | undefined;

/** A 3D file: from the cache, or made in this thread. No worker is left to close. */
export async function makeOneModel(address: string): Promise<Uint8Array> {
  if (address in UNCACHED_MODELS) return UNCACHED_MODELS[address]();
  hashPool ??= WorkerPool.open();
  return cached(cacheKey(address, await hashPool), async () => CACHED_MODELS[address]());
}
