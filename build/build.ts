import { parseArgs } from 'node:util';
import { configurations, pageFiles } from '../page/files';
import { nativeLoaders } from '../page/loaders';
import { checkScreens } from './check';
import { type BundleOptions, bundle, FIRST_FILES, PARTS, type Program } from './code/bundle';
import { writeFiles } from './output';
import { publishPackages } from './packages';
import { publish, type Resource, removeEarlier } from './publish';
import { type Made, makeArt } from './resources';
import { type MadeScreens, makeScreens } from './screens';

const SITE = 'dist/page';

/** npm run build [-- --clean]: builds the game for every host, and checks its screens. */
export default async function main(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: { clean: { type: 'boolean' } } });
  const start = performance.now();
  const { made, program, version } = await buildGame(SITE, { packages: 'dist/minigame', hasMaps: true });
  // Kept by release, to read the stack traces of players.
  await writeFiles(`dist/maps/${version}`, program.maps);
  if (values.clean) console.log(`${SITE}: ${await removeEarlier(SITE)} files of earlier releases removed`);
  await checkScreens(made);
  console.log(`release ${version}, built in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

export interface GameOptions extends BundleOptions {
  /** The folder for the mini-game packages. Without it none are made. */
  packages?: string;
}

export interface Built {
  made: MadeScreens;
  program: Program;
  /** The number by which browsers tell this release's scripts from others. */
  version: number;
}

/** The same for every build of this process. */
let art: Promise<Made[]> | undefined;

/**
 * Builds the site for pages and native shells into a folder. Mini-game hosts load their resources from it too, but get
 * their code from the packages.
 */
export async function buildGame(folder: string, { packages, ...options }: GameOptions = {}): Promise<Built> {
  // The program imports what the screens generate.
  const made = await makeScreens();
  art ??= makeArt();
  const [program, drawn] = await Promise.all([bundle(options), art]);
  const version = await writeGame(folder, packages, program, [...made.resources, ...drawn]);
  return { made, program, version };
}

/** Writes all files of the game, and returns the version of its scripts. */
export async function writeGame(
  folder: string,
  packages: string | undefined,
  { scripts }: Program,
  resources: readonly Resource[],
): Promise<number> {
  const { [PARTS.adapter]: _, ...code } = scripts;
  const pageScripts = { ...code, ...configurations() };
  const { version, files } = await pageFiles(FIRST_FILES, pageScripts);
  const loaders = nativeLoaders({ launcher: FIRST_FILES, core: [PARTS.core], views: [PARTS.views] });
  await publish(folder, resources, { ...pageScripts, ...files, ...loaders });
  if (packages) await publishPackages(packages, scripts, resources);
  return version;
}
