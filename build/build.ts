import { rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import type { Made } from '../art/make';
import { checkScreens } from './check';
import { type BundleOptions, bundle, PARTS, type Program } from './code/bundle';
import { checkScripts } from './code/tooNew';
import { type Files, writeFiles } from './output';
import { publishPackages } from './packages';
import { type Listed, publish, publishedName, type Resource, removeEarlier } from './publish';
import { makeArt } from './resources';
import { type MadeScreens, makeScreens } from './screens';
import { makeSite, type Site } from './site';
import { MAPS } from './trace';

const SITE = 'dist/page';

/** For each release the files that lead to its others: uploading these again goes back to it. */
const RELEASES = 'dist/releases';

/** npm run build [-- --clean]: builds the game for every host, and checks its screens. */
export default async function main(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: { clean: { type: 'boolean' } } });
  const start = performance.now();
  const { made, program, resources } = await makeGame({ hasMaps: true });
  const published = byPublishedName(program);
  // Kept to read the stack traces of players.
  await writeFiles(MAPS, published.maps);
  // First of all: whoever uploads the site after a failed build uploads the last good one.
  await checkScripts(published.scripts);
  await checkScreens(made);
  const site = await writeGame(SITE, 'dist/minigame', program, resources);
  if (values.clean) {
    console.log(`${SITE}: ${await removeEarlier(SITE, site.files)} files of earlier releases removed`);
    await rm(RELEASES, { recursive: true, force: true });
  }
  const release = new Date().toISOString().slice(0, 19).replace(/\D/g, '');
  await writeFiles(`${RELEASES}/${release}`, site.entries);
  console.log(`release ${release}, built in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/** The scripts of a release and their source maps, by the names that players' browsers know. */
function byPublishedName({ scripts, maps }: Program): Record<'scripts' | 'maps', Files> {
  const published: Record<'scripts' | 'maps', Files> = { scripts: {}, maps: {} };
  for (const [address, bytes] of Object.entries(scripts)) {
    const name = publishedName({ address, bytes });
    published.scripts[name] = bytes;
    const map = maps[`${address}.map`];
    if (map) published.maps[`${name}.map`] = map;
  }
  return published;
}

export interface GameOptions extends BundleOptions {
  /** The folder for the mini-game packages. Without it none are made. */
  packages?: string;
}

export interface Game {
  made: MadeScreens;
  program: Program;
  resources: Resource[];
}

/** The same for every build of this process. */
let art: Promise<Made[]> | undefined;

async function makeGame(options: BundleOptions): Promise<Game> {
  // The program imports what the screens generate.
  const made = await makeScreens();
  art ??= makeArt();
  const [program, drawn] = await Promise.all([bundle(options), art]);
  return { made, program, resources: [...made.resources, ...drawn] };
}

/**
 * Builds the site for pages and native shells into a folder. Mini-game hosts load their resources from it too, but get
 * their code from the packages.
 */
export async function buildGame(folder: string, { packages, ...options }: GameOptions = {}): Promise<Game> {
  const game = await makeGame(options);
  await writeGame(folder, packages, game.program, game.resources);
  return game;
}

/** Writes all files of the game: last those that lead to the others. */
export async function writeGame(
  folder: string,
  packages: string | undefined,
  program: Program,
  resources: readonly Listed[],
): Promise<Site> {
  const { [PARTS.adapter]: _, ...code } = program.scripts;
  const site = await makeSite(code, resources);
  publish(folder, site.files);
  await writeFiles(folder, { ...site.entries, 'licenses.txt': program.licenses });
  if (packages) await publishPackages(packages, program, resources);
  return site;
}
