import { expect, test } from 'vitest';
import { Workers } from './Workers';

test('a process that ends during its job fails that job', async () => {
  const workers = await Workers.open('fixtures/endingWorker.ts');
  await expect(workers.jobs.recordSound('tap')).rejects.toThrow(/^recordSound: its process ended with (SIGKILL|1)$/);
  workers.close();
});

test('a fault in a drawing names its source file', async () => {
  const workers = await Workers.open();
  await expect(workers.jobs.buildModel('none')).rejects.toMatchObject({
    stack: expect.stringContaining('catalogue.ts:'),
  });
  workers.close();
});
