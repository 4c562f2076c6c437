import { cached } from '../bake/cache';
import type { Made } from '../make';
import { FIGURES, SMALL } from './catalogue';
import { Workshop } from './Workshop';

/** All 3D files of the game: heroes, beasts, scenes, effects. What did not change comes out of the cache. */
export async function makeModels(): Promise<Made[]> {
  const workshop = await Workshop.open();
  const { recipe } = workshop;
  const figures = Object.keys(FIGURES).map(async address => ({
    address,
    bytes: await cached(`${recipe} ${address}`, () => workshop.make(address)),
  }));
  const small = Object.entries(SMALL).map(([address, make]) => ({ address, bytes: make() }));
  try {
    return [...(await Promise.all(figures)), ...small];
  } finally {
    await workshop.close();
  }
}
