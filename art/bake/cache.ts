import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { FACES, fontFile } from './fonts';

const FOLDER = join(import.meta.dirname, '../../.cache/art');

const hashOf = async (files: readonly string[]): Promise<string> => {
  const hash = createHash('sha1');
  for (const file of files) hash.update(await readFile(file));
  return hash.digest('hex');
};

/** Part of every cache key: a change in this folder's source bakes everything again. */
const bakerHash = once(async () => {
  const files = (await readdir(import.meta.dirname)).filter(file => !file.endsWith('.test.ts')).sort();
  return hashOf(files.map(file => join(import.meta.dirname, file)));
});
/** Part of the cache key only for pictures with text, so that a new glyph in a font does not bake the others again. */
const fontsHash = once(() => hashOf(FACES.map(fontFile)));

function once<T>(make: () => Promise<T>): () => Promise<T> {
  let made: Promise<T> | undefined;
  return () => {
    made ??= make();
    return made;
  };
}

/**
 * Returns the result stored on disk for these inputs by an earlier build, or calls `make` and stores its result.
 * `inputs` has to hold everything that the result depends on, except the fonts and the source of this folder.
 */
export async function cached<T>(inputs: string, make: () => Promise<T>): Promise<T> {
  const fontPart = inputs.includes('<text') ? await fontsHash() : '';
  const name = createHash('sha1')
    .update([await bakerHash(), fontPart, inputs].join(' '))
    .digest('hex');
  const file = join(FOLDER, name);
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
