import { rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { checkScreens } from './check';
import { type BundleOptions, bundle, PARTS, type Program } from './code/bundle';
import { checkScripts } from './code/tooNew';
import { type Files, writeFiles } from './output';
import { publishPackages } from './packages';
import { publish, publishedName, type Resource, removeEarlier } from './publish';
import { type Made, makeArt } from './resources';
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
  const { made, program, site } = await buildGame(SITE, { packages: 'dist/minigame', hasMaps: true });
  // Kept to read the stack traces of players.
  await writeFiles(MAPS, mapsByPublishedName(program));
  if (values.clean) {
    console.log(`${SITE}: ${await removeEarlier(SITE, site.files)} files of earlier releases removed`);
    await rm(RELEASES, { recursive: true, force: true });
  }
  const release = new Date().toISOString().slice(0, 19).replace(/\D/g, '');
  await writeFiles(`${RELEASES}/${release}`, site.entries);
  await checkScripts(program.scripts);
  await checkScreens(made);
  console.log(`release ${release}, built in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/** The source maps of a release, by the published names of its scripts. */
const mapsByPublishedName = ({ scripts, maps }: Program): Files =>
  Object.fromEntries(
    Object.entries(maps).map(([file, map]) => {
      const address = file.replace(/\.map$/, '');
      return [`${publishedName({ address, bytes: scripts[address] })}.map`, map];
    }),
  );

export interface GameOptions extends BundleOptions {
  /** The folder for the mini-game packages. Without it none are made. */
  packages?: string;
}

export interface Built {
  made: MadeScreens;
  program: Program;
  site: Site;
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
  const site = await writeGame(folder, packages, program, [...made.resources, ...drawn]);
  return { made, program, site };
}

/** Writes all files of the game: last those that lead to the others. */
export async function writeGame(
  folder: string,
  packages: string | undefined,
  program: Program,
  resources: readonly Resource[],
): Promise<Site> {
  const { [PARTS.adapter]: _, ...code } = program.scripts;
  const site = await makeSite(code, resources);
  await publish(folder, site.files);
  await writeFiles(folder, { ...site.entries, 'licenses.txt': program.licenses });
  if (packages) await publishPackages(packages, program, resources);
  return site;
}
