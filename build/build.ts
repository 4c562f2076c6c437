import { gzipSync } from 'node:zlib';
import { SCHEMA_ADDRESS, writeSchema } from '#formats/schema';
import { configurations, pageFiles } from '../page/files';
import { nativeLoaders } from '../page/loaders';
import { checkScreens } from './check';
import { bundle, ENTRIES, FIRST_FILES, PARTS } from './code/bundle';
import { publishPackages } from './packages';
import { showProgress } from './progress';
import { publish } from './publish';
import { makeResources } from './resources';
import { type MadeScreens, makeScreens } from './screens';

/** npm run build: builds the game for every host, and checks its screens. */
export default async function main(): Promise<void> {
  const start = performance.now();
  await checkScreens(await buildGame('dist/page', 'dist/minigame'));
  console.log(`built in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/**
 * Builds the site for pages and native shells into a folder. Mini-game hosts load their resources from it too, but get
 * their code from the packages.
 */
export async function buildGame(folder: string, packages?: string, entries = ENTRIES): Promise<MadeScreens> {
  // The program imports what the screens generate.
  const made = await makeScreens();
  const [code, page, drawn] = await Promise.all([
    bundle(entries),
    pageFiles(FIRST_FILES),
    makeResources(showProgress()),
  ]);
  const loaders = nativeLoaders({ launcher: FIRST_FILES, core: [PARTS.core], views: [PARTS.views] });
  const resources = [...made.resources, ...drawn, { address: SCHEMA_ADDRESS, bytes: writeSchema() }];
  const { [PARTS.adapter]: _, ...scripts } = code;
  let written = await publish(folder, resources, { ...scripts, ...page, ...loaders, ...configurations() });
  if (packages) written += await publishPackages(packages, code, resources);
  const first = FIRST_FILES.reduce((sum, file) => sum + gzipSync(code[file]).length, 0);
  console.log(`${folder}: ${written} files written; ${Math.round(first / 1024)} KB of code before the first screen`);
  return made;
}
