import { cached } from '../bake/cache';
import { FIGURES, fileOf, SMALL } from './catalogue';
import { Workshop } from './Workshop';

/** The addresses of all 3D files of the game: heroes, beasts, scenes, effects. */
export const MODELS: readonly string[] = Object.keys({ ...FIGURES, ...SMALL });

const cacheKey = (address: string, workshop: Workshop): string => `${workshop.recipeOf(fileOf(address))} ${address}`;

/** A 3D file: from the cache, or made by one of the workshop's workers. */
export async function makeModel(address: string, workshop: Workshop): Promise<Uint8Array> {
  return SMALL[address]?.() ?? cached(cacheKey(address, workshop), () => workshop.make(address));
}

let idleWorkshop: Promise<Workshop> | undefined;

/** A 3D file: from the cache, or made in this thread. No worker is left to close. */
export async function makeOneModel(address: string): Promise<Uint8Array> {
  if (address in SMALL) return SMALL[address]();
  idleWorkshop ??= Workshop.open();
  return cached(cacheKey(address, await idleWorkshop), async () => FIGURES[address]());
}
