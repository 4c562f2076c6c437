import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { readTrace } from './trace';

test("a player's stack trace names the sources of its own release", async () => {
  const folder = await mkdtemp(join(tmpdir(), 'maps-'));
  // The first column of the second line comes from the third line of the source.
  const map = { version: 3, sources: ['../src/core/main.ts'], names: [], mappings: ';AAEA' };
  await mkdir(join(folder, '7/libs'), { recursive: true });
  await writeFile(join(folder, '7/libs/core.js.map'), JSON.stringify(map));
  const trace = 'at R.on (https://play.test/a/libs/core.1f3a9c02.js?v=7:2:1)\nat eval (native)';
  expect(readTrace(trace, folder)).toBe('at R.on (src/core/main.ts:3:1)\nat eval (native)');
  await rm(folder, { recursive: true });
});
