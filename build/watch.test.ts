import fs, { mkdirSync, mkdtempSync, renameSync, writeFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { syncBuiltinESMExports } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { watchSources } from './watch';

const home = process.cwd();
let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'watch-'));
  process.chdir(folder);
  mkdirSync('src/generated', { recursive: true });
  writeFileSync('src/a.ts', '');
  vi.spyOn(fs, 'watch');
  syncBuiltinESMExports();
});
afterEach(async () => {
  for (const { type, value } of vi.mocked(fs.watch).mock.results) if (type === 'return') value.close();
  vi.restoreAllMocks();
  syncBuiltinESMExports();
  process.chdir(home);
  // Windows keeps a watched folder for a moment.
  await rm(folder, { recursive: true, maxRetries: 5 });
});

const save = (file: string) => writeFileSync(`src/${file}`, 'new');

test('files saved during a build are built next, together and once; what the build writes starts none', async () => {
  const print = vi.spyOn(console, 'error').mockImplementation(() => {});
  const builds: string[][] = [];
  watchSources(['src'], async paths => {
    builds.push(paths);
    if (builds.length > 1) return;
    for (const file of ['b.ts', 'b.ts', 'c.ts', 'generated/views.ts', 'd.test.ts']) save(file);
    await wait(50);
    throw new Error('a fault in the code');
  });
  save('a.ts');
  await expect.poll(() => builds).toHaveLength(2);
  await wait(100);
  expect(builds).toEqual([['src/a.ts'], ['src/b.ts', 'src/c.ts']]);
  expect(print).toHaveBeenLastCalledWith(new Error('a fault in the code'));
});

test('notices each save of an editor that replaces the file, and files in new folders', async () => {
  const builds: string[][] = [];
  watchSources(['src'], async paths => {
    builds.push(paths);
  });
  const replace = () => {
    save('a.ts~');
    renameSync('src/a.ts~', 'src/a.ts');
  };
  const inNewFolder = () => {
    mkdirSync('src/new');
    save('new/b.ts');
  };
  for (const [change, path] of [
    [replace, 'src/a.ts'],
    [replace, 'src/a.ts'],
    [inNewFolder, 'src/new/b.ts'],
    [() => save('new/b.ts'), 'src/new/b.ts'],
  ] as const) {
    builds.length = 0;
    change();
    await expect.poll(() => builds).toEqual([[path]]);
    await wait(100);
  }
});

test("a new folder beyond the system's limit is reported, and does not end the game", async () => {
  const print = vi.spyOn(console, 'error').mockImplementation(() => {});
  const builds: string[][] = [];
  watchSources(['src'], async paths => {
    builds.push(paths);
  });
  vi.mocked(fs.watch).mockImplementation(() => {
    throw new Error('ENOSPC');
  });
  mkdirSync('src/new');
  await expect.poll(() => print.mock.calls).toEqual([['Some changes will not show: ENOSPC']]);
  save('a.ts');
  await expect.poll(() => builds).toEqual([['src/a.ts']]);
});
