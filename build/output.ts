import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** Files by their path below some folder. */
export type Files = Record<string, string | Uint8Array>;

/** All paths below a folder, on every system with "/". */
export const pathsBelow = async (folder: string): Promise<string[]> =>
  (await readdir(folder, { recursive: true })).map(path => path.replaceAll('\\', '/'));

/** Writes the files that are new or changed, and returns their number. */
export async function writeFiles(folder: string, files: Files): Promise<number> {
  const written = await Promise.all(Object.entries(files).map(([path, data]) => write(join(folder, path), data)));
  return written.filter(Boolean).length;
}

async function write(path: string, data: string | Uint8Array): Promise<boolean> {
  const bytes = Buffer.from(data as string);
  const old = await readFile(path).catch(() => null);
  if (old?.equals(bytes)) return false;
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, bytes);
  return true;
}
