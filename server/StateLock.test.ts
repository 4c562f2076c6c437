import { spawnSync } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { Server } from './Server';
import { StateLock } from './StateLock';

const ended = spawnSync(process.execPath, ['--version']).pid;
const nobody = 'http://127.0.0.1:1';

test.each([
  ['runs', process.ppid, undefined, /process \d+, http:\/\/127.0.0.1:\d+/],
  ['was killed', ended, undefined, null],
  ['was killed, and its number used again', process.ppid, nobody, null],
])('the state of a server that %s', async (_, pid, url, refusal) => {
  const server = await Server.start();
  onTestFinished(() => server.stop());
  const file = join(mkdtempSync(join(tmpdir(), 'lock-')), 'server.json');
  writeFileSync(`${file}.lock`, `${pid} ${url ?? server.url}`);
  const start = StateLock.take(file);
  if (refusal) await expect(start).rejects.toThrow(refusal);
  else await expect(start).resolves.toBeInstanceOf(StateLock);
});
