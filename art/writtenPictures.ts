import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { iconsVersion } from './draw/glyph';
import type { Picture } from './pictures/pictures';
import type { Workers } from './Workers';

const FILE = join(import.meta.dirname, '../.cache/art/pictures');

/**
 * The drawings of all pictures. Writing them takes seconds, so those of the last build serve until the code or the icons
 * change. Only the last are kept: they take 23 MB.
 */
export async function writtenPictures(workers: Workers): Promise<Picture[]> {
  const key = `${workers.sourceHash('pictures/pictures.ts')} ${iconsVersion()}`;
  // Another build may be writing the file.
  const last = await readFile(FILE)
    .then(deserialize, () => null)
    .catch(() => null);
  if (last?.key === key) return last.pictures;
  const pictures = await workers.jobs.writePictures();
  await mkdir(dirname(FILE), { recursive: true });
  await writeFile(FILE, serialize({ key, pictures }));
  return pictures;
}
