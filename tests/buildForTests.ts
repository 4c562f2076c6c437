import { buildGame } from '../build/build';

/** Builds the site and the packages that tests play in a browser. `npm test` has built them just before. */
export default async function buildForTests(): Promise<void> {
  if (!process.env.IS_BUILT) await buildGame('dist/page', { packages: 'dist/minigame' });
}
