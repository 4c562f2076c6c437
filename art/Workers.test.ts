import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { Workers } from './Workers';

test('a job whose process ends is done by another, and fails if that ends, too', async () => {
  const workers = await Workers.open('fixtures/endingWorker.ts');
  const folder = mkdtempSync(join(tmpdir(), 'workers-'));
  const record = (name: string) => workers.do({ job: 'recordSound', args: [name] });
  await expect(record('')).rejects.toThrow(/^recordSound: its process ended with (SIGKILL|1)$/);
  expect(await record(join(folder, 'ended'))).toBe('done');
  rmSync(folder, { recursive: true });
});

test('a fault in a drawing names its source file', async () => {
  const workers = await Workers.open();
  const stack = expect.stringContaining('models/make.ts:');
  await expect(workers.do({ job: 'buildModel', args: ['none'] })).rejects.toMatchObject({ stack });
});
