import { copyFile, mkdir, readFile, rename } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { deserialize } from 'node:v8';
import { iconsVersion } from './draw/glyph';
import type { Picture } from './pictures/pictures';
import type { Workers } from './Workers';

export interface WrittenPictures {
  /** The state of the code that has written them. */
  key: string;
  pictures: Picture[];
}

const FILE = join(import.meta.dirname, '../.cache/art/pictures');
const read = async (file: string): Promise<WrittenPictures> => deserialize(await readFile(file));

/**
 * The drawings of all pictures. Writing them takes seconds, so those of the last build serve until the code or the icons
 * change. Only the last are kept: they take 50 MB, which is also too much for a message between processes.
 */
export async function writtenPictures(workers: Workers): Promise<Picture[]> {
  const key = `${workers.sourceHash('pictures/pictures.ts')} ${iconsVersion()}`;
  const last = await read(FILE).catch(() => null);
  if (last?.key === key) return last.pictures;
  const draft = join(workers.folder, 'pictures');
  await workers.jobs.writePictures(draft, key);
  const { pictures } = await read(draft);
  await mkdir(dirname(FILE), { recursive: true });
  // Moving fails to another disk, and on Windows while another process reads the old file.
  await rename(draft, FILE)
    .catch(() => copyFile(draft, FILE))
    .catch(() => {});
  return pictures;
}
