import { setTimeout as wait } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { watchSources } from './watch';

let save: (file: string) => void;
vi.mock('node:fs', () => ({
  watch: (_folder: string, _options: object, listener: (event: string, file: string) => void) => {
    save = file => listener('change', file);
  },
}));

test('files saved during a build are built next, together and once; what the build writes starts none', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const builds: string[][] = [];
  watchSources(['src'], async paths => {
    builds.push(paths);
    for (const file of builds.length === 1 ? ['b.ts', 'b.ts', 'c.ts', 'generated/views.ts', 'd.test.ts'] : [])
      save(file);
    await wait(10);
    if (builds.length === 1) throw new Error('a fault in the code');
  });
  save('a.ts');
  await vi.waitFor(() => expect(builds).toHaveLength(2));
  await wait(100);
  expect(builds).toEqual([['src/a.ts'], ['src/b.ts', 'src/c.ts']]);
});
