import { rm } from 'node:fs/promises';
import { ATLASES, packedAddress } from '#formats/atlas';
import { SCHEMA_ADDRESS, writeSchema } from '#formats/schema';
import { drawPacked, type Made, makeResources } from '../art/make';
import { checkReplacements, readReplacements, replaceFiles } from '../art/replace';
import { writeFiles } from './output';
import { showProgress } from './progress';
import { pictureTable } from './publish';

export type { Made };

/** Makes every resource but the scenes. Files of `replacements/` take the place of drawn ones. */
export async function makeArt(): Promise<Made[]> {
  const replacements = await readReplacements();
  const drawn = await makeResources(showProgress(), replacements);
  const all = [...drawn, { address: SCHEMA_ADDRESS, bytes: Buffer.from(writeSchema()) }];
  const { atlases } = pictureTable(all);
  checkReplacements(replacements, [
    ...all.map(({ address }) => address).filter(address => !address.startsWith(ATLASES)),
    ...Object.entries(atlases).flatMap(([atlas, names]) => names.map(name => packedAddress(atlas, name))),
  ]);
  return replaceFiles(all, replacements);
}

/** Writes every resource by its plain address, for looking at them, and as templates for `replacements/`. */
export default async function main([folder = 'dist/art']: string[]): Promise<void> {
  const start = performance.now();
  const made = [...(await makeArt()), ...(await drawPacked())];
  await rm(folder, { recursive: true, force: true });
  await writeFiles(folder, Object.fromEntries(made.map(({ address, bytes }) => [address, bytes])));
  const bytes = made.reduce((sum, one) => sum + one.bytes.length, 0);
  const seconds = (performance.now() - start) / 1000;
  console.log(`${made.length} files, ${(bytes / 1024).toFixed(0)} KB, ${seconds.toFixed(1)} s, in ${folder}`);
}
