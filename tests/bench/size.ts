import { gzipSync } from 'node:zlib';
import { bundle, FIRST_FILES } from '../../build/code/bundle';
import { pageScript } from '../../build/code/pageScript';
import { makeScreens } from '../../build/screens';
import type { Row } from './row';

const kilobytes = (code: string | Uint8Array): number => gzipSync(code, { level: 9 }).length / 1024;

/** The code that a player waits for before the first screen, beside PixiJS alone. */
export async function measure(): Promise<Row[]> {
  await makeScreens();
  const { scripts } = await bundle();
  const ours = FIRST_FILES.map(name => kilobytes(scripts[name])).reduce((a, b) => a + b);
  const reference = kilobytes(await pageScript('tests/bench/pixiAlone.page.ts', { minify: true }));
  return [{ what: 'code before the first screen', ours, reference, unit: 'KB', limit: { most: 260 } }];
}
