import { cached } from '../bake/cache';
import { FIGURES, fileOf, SMALL } from './catalogue';
import { WorkerPool } from './WorkerPool';

/** The addresses of all 3D files of the game: heroes, beasts, scenes, effects. */
export const MODELS: readonly string[] = Object.keys({ ...FIGURES, ...SMALL });

const cacheKey = (address: string, workers: WorkerPool): string => `${workers.sourceHash(fileOf(address))} ${address}`;

/** A 3D file: from the cache, or made by a worker. */
export async function makeModel(address: string, workers: WorkerPool): Promise<Uint8Array> {
  return SMALL[address]?.() ?? cached(cacheKey(address, workers), () => workers.make(address));
}

let hashPool: Promise<WorkerPool> | undefined;

/** A 3D file: from the cache, or made in this thread. No worker is left to close. */
export async function makeOneModel(address: string): Promise<Uint8Array> {
  if (address in SMALL) return SMALL[address]();
  hashPool ??= WorkerPool.open();
  return cached(cacheKey(address, await hashPool), async () => FIGURES[address]());
}
