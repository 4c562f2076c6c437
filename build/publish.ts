import { createHash, randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { atlasName, NAMED_BY_CONTENT, type PictureTable, type VersionTable } from '#formats/atlas';
import type { ArtFile, Undrawn } from '../art/make';
import { pathsBelow } from './output';

export interface Resource extends ArtFile {
  bytes: string | Uint8Array;
}

/** An undrawn file is published when it is drawn. The hash in its name is that of its key. */
export type Listed = Resource | Undrawn;

/**
 * Writes files under names that hold a hash of their content, so that browsers can cache them for ever. Those of earlier
 * releases stay: somebody may still be playing one. Returns the number of new files.
 */
export const publish = (folder: string, files: readonly Listed[]): number =>
  files.filter(file => 'bytes' in file && writeOnce(join(folder, publishedName(file)), file.bytes)).length;

/**
 * Deletes all that earlier releases have published and this one has not, and returns the number of files. Files without
 * a content hash in their name may be the operator's, and stay.
 */
export async function removeEarlier(folder: string, files: readonly Listed[]): Promise<number> {
  const current = new Set(files.map(publishedName));
  const earlier = (await pathsBelow(folder)).filter(path => NAMED_BY_CONTENT.test(path) && !current.has(path));
  await Promise.all(earlier.map(path => rm(join(folder, path))));
  return earlier.length;
}

/**
 * The two tables by which the client finds resources. The version table also leads to the picture table, so that both
 * belong to one release.
 */
export function tablesOf(resources: readonly Listed[]): Record<'versions' | 'pictures', Resource> {
  const pictures = { address: 'fileconfig.json', bytes: JSON.stringify(pictureTable(resources)) };
  return { versions: { address: 'version.json', bytes: versionTable([...resources, pictures]) }, pictures };
}

function versionTable(resources: readonly Listed[]): string {
  const versions: VersionTable = {};
  for (const resource of resources) {
    const { address } = resource;
    const published = publishedName(resource);
    versions[address] = published;
    // Native builds ask for effects as OGG. They get the MP3 file: the decoder goes by the content, not the name.
    if (address.endsWith('.mp3')) versions[address.replace(/mp3$/, 'ogg')] = published;
  }
  return JSON.stringify(Object.fromEntries(Object.entries(versions).sort()));
}

/** A build writes its tables for several hosts, and hashing all files takes a while. */
const names = new WeakMap<Listed, string>();

/** `res/a/btn.png` → `res/a/btn.1f3a9c02.png` */
export function publishedName(resource: Listed): string {
  const known = names.get(resource);
  if (known) return known;
  const { address } = resource;
  const hash = createHash('sha1')
    .update('bytes' in resource ? resource.bytes : resource.key)
    .digest('hex')
    .slice(0, 8);
  const dot = address.lastIndexOf('.');
  const name = `${address.slice(0, dot)}.${hash}${address.slice(dot)}`;
  names.set(resource, name);
  return name;
}

/** The atlas and scale of each picture, which the client needs before loading it. */
export function pictureTable(files: readonly ArtFile[]): PictureTable {
  const table: PictureTable = { atlases: {}, scales: {} };
  for (const { address, scale = 1, pictures } of files) {
    if (pictures) table.atlases[atlasName(address)!] = pictures;
    else if (scale !== 1) table.scales[address] = scale;
  }
  return table;
}

/** For a path that holds a hash: an existing file is up to date. */
export function writeOnce(path: string, bytes: string | Uint8Array): boolean {
  if (existsSync(path)) return false;
  mkdirSync(dirname(path), { recursive: true });
  // Written under a name of its own first: an interrupted build must not leave half a file under the final one, nor may
  // two that write the same. Ctrl+C waits for this, so it leaves no draft.
  const draft = `${path}.${randomUUID()}`;
  writeFileSync(draft, bytes);
  renameSync(draft, path);
  return true;
}
