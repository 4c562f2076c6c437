import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { FACES, fontFile } from './fonts';

const FOLDER = join(import.meta.dirname, '../../.cache/art');

let recipe: Promise<string> | undefined;
/** The baker itself and the fonts belong to everything that is baked. */
async function readRecipe(): Promise<string> {
  const hash = createHash('sha1');
  for (const file of (await readdir(import.meta.dirname)).sort()) {
    hash.update(await readFile(join(import.meta.dirname, file)));
  }
  for (const face of FACES) hash.update(await readFile(fontFile(face)));
  return hash.digest('hex');
}

/** Makes a thing once for the same ingredients, and keeps it between builds. */
export async function cached<T>(ingredients: string, make: () => Promise<T>): Promise<T> {
  recipe ??= readRecipe();
  const name = createHash('sha1')
    .update(`${await recipe} ${ingredients}`)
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
