import { resolve } from 'node:path';
import { load } from '../load.mjs';
import type { MadeScreens } from '../screens';

/**
 * Checks all screens, and fails with one line for each fault. The game's components are imported only here, because
 * they import the code that the screens have just generated.
 */
export async function checkScreens(made: MadeScreens): Promise<void> {
  const all = resolve('build/check/all.ts');
  const module = await load<typeof import('./all')>(all);
  await module.checkAll(made);
}
