import { buildGame } from '../../build/build';
import { PACKAGES, SITE } from './site';

/** Once for all roads: each of them would take its time and the machine's. */
export default async function build(): Promise<void> {
  await buildGame(SITE, PACKAGES);
}
