import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { ATLASES, packedAddress } from '#formats/atlas';
import { SCHEMA_ADDRESS, writeSchema } from '#formats/schema';
import { Art } from '../art/Art';
import type { Made, Undrawn } from '../art/make';
import { checkReplacements, readReplacements, replaceFile } from '../art/replace';
import { load } from './load.mjs';
import { writeFiles } from './output';
import { showProgress } from './progress';
import { pictureTable } from './publish';

/** Draws every resource but the scenes. */
export async function makeArt(): Promise<Made[]> {
  const art = await Art.open(await readReplacements());
  const files = await listResources(art);
  const onProgress = showProgress();
  let done = 0;
  return Promise.all(
    files.map(async file => {
      const bytes = await art.draw(file);
      onProgress(++done, files.length);
      return { ...file, bytes };
    }),
  );
}

/** Every resource but the scenes. Files of `replacements/` take the place of drawn ones. */
export async function listResources(art: Art): Promise<(Made | Undrawn)[]> {
  const { replacements } = art;
  const files = [...(await art.files()), { address: SCHEMA_ADDRESS, bytes: Buffer.from(writeSchema()) }];
  const { atlases } = pictureTable(files);
  checkReplacements(replacements, [
    ...files.map(({ address }) => address).filter(address => !address.startsWith(ATLASES)),
    ...Object.entries(atlases).flatMap(([atlas, names]) => names.map(name => packedAddress(atlas, name))),
  ]);
  return Promise.all(
    files.map(async file => {
      const own = replacements.get(file.address);
      return own ? replaceFile({ ...file, bytes: await art.draw(file) }, own) : file;
    }),
  );
}

/** Writes every resource by its plain address, for looking at them, and as templates for `replacements/`. */
export default async function main([folder = 'dist/art']: string[]): Promise<void> {
  const start = performance.now();
  // Loaded only here: the code of all pictures would make each start slower.
  const { drawPacked } = await load<typeof import('../art/make')>(resolve('art/make.ts'));
  const made = [...(await makeArt()), ...(await drawPacked())];
  await rm(folder, { recursive: true, force: true });
  await writeFiles(folder, Object.fromEntries(made.map(({ address, bytes }) => [address, bytes])));
  const bytes = made.reduce((sum, one) => sum + one.bytes.length, 0);
  const seconds = (performance.now() - start) / 1000;
  console.log(`${made.length} files, ${(bytes / 1024).toFixed(0)} KB, ${seconds.toFixed(1)} s, in ${folder}`);
}
