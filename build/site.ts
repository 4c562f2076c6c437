import { createHash } from 'node:crypto';
import { configurations, indexPage, supportTest } from '../page/files';
import { configFile, nativeLoaders } from '../page/loaders';
import type { Manifest } from '../page/scripts';
import { FIRST_FILES, PARTS } from './code/bundle';
import { pageScript } from './code/pageScript';
import type { Files } from './output';
import { type Listed, publishedName, tablesOf } from './publish';

/** A release for pages and native shells. */
export interface Site {
  /** The number in the addresses of its scripts, which changes with any of them. */
  version: number;
  /** Published under names with a hash: the releases lie side by side. */
  files: Listed[];
  /** The small files with fixed names, which lead to all others. Only these differ when a release replaces another. */
  entries: Files;
}

/** Tells the launcher where the files of its release are, and the page that both have run. */
const RELEASE = 'conf/release.js';

export async function makeSite(scripts: Files, resources: readonly Listed[]): Promise<Site> {
  const files = [...resources];
  const names = new Map<string, string>();
  const nameOf = (address: string) => names.get(address)!;
  const add = (address: string, bytes: string | Uint8Array) => {
    const file = { address, bytes };
    files.push(file);
    names.set(address, publishedName(file));
  };
  const addAll = (added: Files) => {
    for (const [address, bytes] of Object.entries(added)) add(address, bytes);
  };

  const { versions, pictures } = tablesOf(resources);
  addAll({ ...scripts, ...configurations(), [versions.address]: versions.bytes, [pictures.address]: pictures.bytes });
  const release = { versionTable: nameOf(versions.address), asynchScripts: [PARTS.core, PARTS.views].map(nameOf) };
  add(RELEASE, `Object.assign(GameConst, ${JSON.stringify(release)});\nglobalThis.hasRelease = true;\n`);
  const launcher = [...FIRST_FILES, RELEASE];
  const version = versionOf(scripts);
  const manifest: Manifest = { ResVer: version, loadList: [...launcher, configFile('page')].map(nameOf) };
  addAll({
    'manifest.json': JSON.stringify(manifest),
    'start.js': await pageScript('page/main.ts', { minify: true }),
    'support.js': await supportTest(),
  });

  const ahead = [
    ...manifest.loadList.map(src => `${src}?v=${version}`),
    nameOf(versions.address),
    nameOf(pictures.address),
  ];
  const entries = {
    'index.html': await indexPage(ahead, nameOf),
    ...nativeLoaders({ launcher, core: [PARTS.core], views: [PARTS.views] }, nameOf),
  };
  return { version, files, entries };
}

function versionOf(scripts: Files): number {
  const hash = createHash('sha1');
  for (const [name, code] of Object.entries(scripts)) hash.update(name).update(code);
  return hash.digest().readUIntBE(0, 6);
}
