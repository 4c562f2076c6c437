import { createHash } from 'node:crypto';
import { bundleStart, configurations, indexPage, supportTest } from '../page/files';
import { configFile, nativeLoaders } from '../page/loaders';
import type { Manifest } from '../page/scripts';
import { FIRST_FILES, PARTS } from './code/bundle';
import type { Files } from './output';
import { publishedName, type Resource, tablesOf } from './publish';

/** A release for pages and native shells. */
export interface Site {
  /** The number in the addresses of its scripts, which changes with any of them. */
  version: number;
  /** Published under names with a hash: the releases lie side by side. */
  files: Resource[];
  /** The small files with fixed names, which lead to all others. Only these differ when a release replaces another. */
  entries: Files;
}

/** Tells the launcher where the files of its release are. */
const RELEASE = 'conf/release.js';
const START = 'start.js';
const SUPPORT = 'support.js';

export async function makeSite(scripts: Files, resources: readonly Resource[]): Promise<Site> {
  const { versions, pictures } = tablesOf(resources);
  const release = {
    versionTable: publishedName(versions),
    asynchScripts: [PARTS.core, PARTS.views].map(address => publishedName({ address, bytes: scripts[address] })),
  };
  const code: Files = {
    ...scripts,
    ...configurations(),
    [RELEASE]: `Object.assign(GameConst, ${JSON.stringify(release)});\n`,
    [START]: await bundleStart('main.ts'),
    [SUPPORT]: await supportTest(),
  };
  const codeFiles = Object.entries(code).map(([address, bytes]) => ({ address, bytes }));
  const names = new Map(codeFiles.map(file => [file.address, publishedName(file)]));
  const nameOf = (address: string) => names.get(address)!;

  const launcher = [...FIRST_FILES, RELEASE];
  const version = versionOf(scripts);
  const manifest: Manifest = {
    ResVer: version,
    loadList: [...launcher, configFile('page')].map(nameOf),
    start: nameOf(START),
  };
  const entries = {
    'index.html': await indexPage(manifest, nameOf),
    'manifest.json': JSON.stringify(manifest),
    ...nativeLoaders({ launcher, core: [PARTS.core], views: [PARTS.views] }, nameOf),
  };
  return { version, files: [...resources, versions, pictures, ...codeFiles], entries };
}

function versionOf(scripts: Files): number {
  const hash = createHash('sha1');
  for (const [name, code] of Object.entries(scripts)) hash.update(name).update(code);
  return hash.digest().readUIntBE(0, 6);
}
