import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { readTrace } from './trace';

test("a player's stack trace names the sources, and keeps the places that have none", async () => {
  const folder = await mkdtemp(join(tmpdir(), 'maps-'));
  // The first column of the second line comes from the third line of the source, that of the third line from none.
  const map = { version: 3, sources: ['../src/core/main.ts'], names: [], mappings: ';AAEA;A;' };
  await mkdir(join(folder, 'libs'));
  await writeFile(join(folder, 'libs/core.1f3a9c02.js.map'), JSON.stringify(map));
  const others = `
    at libs/core.1f3a9c02.js?v=7:3:1
    at https://play.test/a/libs/core.00000000.js?v=6:2:1
    at https://play.test/a/start.1f3a9c02.js:1:100
    at eval (native)`;
  const trace = `    at R.on (https://play.test/a/libs/core.1f3a9c02.js?v=7:2:1)\nid@file:///a/libs/core.1f3a9c02.js:2:1${others}`;
  expect(readTrace(trace, folder)).toBe(`    at R.on (src/core/main.ts:3:1)\nid@src/core/main.ts:3:1${others}`);
  await rm(folder, { recursive: true });
});
