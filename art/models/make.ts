import { cached } from '../bake/cache';
import { Workers } from '../Workers';
import { buildModel, CACHED_MODELS, fileOf, UNCACHED_MODELS } from './catalogue';

/** The addresses of all 3D files of the game: heroes, beasts, scenes, effects. */
export const MODEL_ADDRESSES: readonly string[] = Object.keys({ ...CACHED_MODELS, ...UNCACHED_MODELS });

const cacheKey = (address: string, workers: Workers): string => `${workers.sourceHash(fileOf(address))} ${address}`;

/** A 3D file: from the cache, or made by a worker. */
export async function makeModel(address: string, workers: Workers): Promise<Uint8Array> {
  return (
    UNCACHED_MODELS[address]?.() ?? cached(cacheKey(address, workers), async () => workers.jobs.buildModel(address))
  );
}

let hashPool: Promise<Workers> | undefined;

/** A 3D file: from the cache, or made in this thread. No worker is left to close. */
export async function makeOneModel(address: string): Promise<Uint8Array> {
  if (address in UNCACHED_MODELS) return UNCACHED_MODELS[address]();
  hashPool ??= Workers.open();
  return cached(cacheKey(address, await hashPool), async () => buildModel(address));
}
