import { resolve } from 'node:path';
import { load } from '../load.mjs';
import type { MadeScreens } from '../screens';

/**
 * Looks at all screens, and fails with one line for each fault. The game's components show them, and import
 * what the screens have just generated: so they are loaded only now.
 */
export async function checkScreens(made: MadeScreens): Promise<void> {
  const all = resolve('build/check/all.ts');
  const module = await load<typeof import('./all')>(all);
  await module.checkAll(made);
}
