import { gzipSync } from 'node:zlib';
import { rolldown } from 'rolldown';
import { bundle, FIRST_FILES } from '../../build/code/bundle';
import { makeScreens } from '../../build/screens';
import type { Row } from './row';

const kilobytes = (code: string | Uint8Array): number => gzipSync(code, { level: 9 }).length / 1024;

/** The code that a player waits for before the first screen, beside PixiJS alone. */
export async function measure(): Promise<Row[]> {
  await makeScreens();
  const { scripts } = await bundle();
  const ours = FIRST_FILES.map(name => kilobytes(scripts[name])).reduce((a, b) => a + b);
  return [
    { what: 'code before the first screen', ours, reference: await pixiAlone(), unit: 'KB', limit: { most: 260 } },
  ];
}

async function pixiAlone(): Promise<number> {
  const entry = 'pixi-alone';
  const build = await rolldown({
    input: entry,
    platform: 'browser',
    plugins: [
      {
        name: 'entry',
        resolveId: id => (id === entry ? id : null),
        load: id => (id === entry ? "import * as pixi from 'pixi.js'; globalThis.pixi = pixi;" : null),
      },
    ],
  });
  const { output } = await build.generate({ format: 'iife', minify: true, codeSplitting: false });
  await build.close();
  return kilobytes(output[0].code);
}
