import { rm } from 'node:fs/promises';
import { type Made, makeResources } from '../art/make';
import { writeFiles } from './output';
import { showProgress } from './progress';

export { type Made, makeResources };

/** Draws every resource and writes them by their plain addresses, for looking at them. */
export default async function main([folder = 'dist/art']: string[]): Promise<void> {
  const start = performance.now();
  const made = await makeResources(showProgress());
  await rm(folder, { recursive: true, force: true });
  await writeFiles(folder, Object.fromEntries(made.map(({ address, bytes }) => [address, bytes])));
  const bytes = made.reduce((sum, one) => sum + one.bytes.length, 0);
  const seconds = (performance.now() - start) / 1000;
  console.log(`${made.length} files, ${(bytes / 1024).toFixed(0)} KB, ${seconds.toFixed(1)} s, in ${folder}`);
}
