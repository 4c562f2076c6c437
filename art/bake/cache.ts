import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { FACES, fontFile } from './fonts';

const FOLDER = join(import.meta.dirname, '../../.cache/art');

export function hashOf(...parts: (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part);
  return hash.digest('hex');
}

/** What draws, besides the code of this project. */
const PACKAGES = ['@iconify-json/game-icons', '@libav.js/variant-obsolete', '@resvg/resvg-js', 'sharp', 'three'];
/** Part of every cache key: a change in this folder's source or in these packages bakes everything again. */
const BAKER = hashOf(
  ...readdirSync(import.meta.dirname)
    .filter(file => !file.endsWith('.test.ts'))
    .sort()
    .concat(PACKAGES.map(name => `../../node_modules/${name}/package.json`))
    .map(file => readFileSync(join(import.meta.dirname, file))),
);
/** Part of the cache key only for pictures with text, so that a new glyph in a font does not bake the others again. */
const FONTS = hashOf(...FACES.map(face => readFileSync(fontFile(face))));

/** `inputs` has to hold everything that the result depends on, except what `BAKER` holds, and the fonts. */
export const cacheKey = (inputs: string, hasText = inputs.includes('<text')): string =>
  hashOf(BAKER, hasText ? FONTS : '', inputs);

/** Returns the result stored on disk under this key by an earlier build, or calls `make` and stores its result. */
export async function cached<T>(key: string, make: () => Promise<T>): Promise<T> {
  const file = join(FOLDER, key);
  const kept = await readFile(file).catch(() => null);
  if (kept) return deserialize(kept) as T;
  const made = await make();
  await mkdir(FOLDER, { recursive: true });
  // Another build, or another picture with the same drawing, may write the same file at the same time.
  const draft = `${file}.${randomUUID()}`;
  await writeFile(draft, serialize(made));
  // Windows refuses to replace a file that another process reads. It holds the same.
  await rename(draft, file).catch(() => rm(draft));
  return made;
}
