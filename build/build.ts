import { gzipSync } from 'node:zlib';
import { pageFiles } from '../page/files';
import { checkScreens } from './check';
import { bundle, FIRST_FILES } from './code/bundle';
import { publish } from './publish';
import { makeResources } from './resources';
import { type MadeScreens, makeScreens } from './screens';

/** npm run build: makes the game and checks its screens. */
export default async function main(): Promise<void> {
  const start = performance.now();
  await checkScreens(await buildGame());
  console.log(`built in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/** Makes the whole game as a site in a folder. */
export async function buildGame(folder = 'dist/page'): Promise<MadeScreens> {
  // The program imports what the screens generate.
  const made = await makeScreens();
  const [code, page, drawn] = await Promise.all([bundle(), pageFiles(FIRST_FILES), makeResources()]);
  const written = await publish(folder, [...made.resources, ...drawn], { ...code, ...page });
  const first = FIRST_FILES.reduce((sum, file) => sum + gzipSync(code[file]).length, 0);
  console.log(`${folder}: ${written} files written; ${Math.round(first / 1024)} KB of code before the first screen`);
  return made;
}
