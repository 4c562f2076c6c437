import { buildGame } from '../../build/build';
import { removeEarlier } from '../../build/publish';
import { PACKAGES, SITE } from './site';

/** Builds the game once for all end-to-end tests. */
export default async function build(): Promise<void> {
  await buildGame(SITE, { packages: PACKAGES });
  await removeEarlier(SITE);
}
