import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { FACES, fontFile } from './fonts';

const FOLDER = join(import.meta.dirname, '../../.cache/art');

const hashOf = async (files: readonly string[]): Promise<string> => {
  const hash = createHash('sha1');
  for (const file of files) hash.update(await readFile(file));
  return hash.digest('hex');
};

/** The baker's own source belongs to everything that is baked. */
const baker = once(async () => {
  const files = (await readdir(import.meta.dirname)).filter(file => !file.endsWith('.test.ts')).sort();
  return hashOf(files.map(file => join(import.meta.dirname, file)));
});
/** The fonts belong only to what is written on: a new letter leaves all other pictures as they are. */
const fonts = once(() => hashOf(FACES.map(fontFile)));

function once<T>(make: () => Promise<T>): () => Promise<T> {
  let made: Promise<T> | undefined;
  return () => {
    made ??= make();
    return made;
  };
}

/** Makes a thing once for the same ingredients, and keeps it between builds. */
export async function cached<T>(ingredients: string, make: () => Promise<T>): Promise<T> {
  const letters = ingredients.includes('<text') ? await fonts() : '';
  const name = createHash('sha1')
    .update([await baker(), letters, ingredients].join(' '))
    .digest('hex');
  const file = join(FOLDER, name);
  const kept = await readFile(file).catch(() => null);
  if (kept) return deserialize(kept) as T;
  const made = await make();
  await mkdir(FOLDER, { recursive: true });
  // Another build may write the same file at the same time.
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, serialize(made));
  await rename(draft, file);
  return made;
}
