import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { StateLock } from './StateLock';

const newFile = () => join(mkdtempSync(join(tmpdir(), 'lock-')), 'server.json');

test('a state file belongs to one server, from before it is built', async () => {
  const file = newFile();
  const lock = await StateLock.take(file);
  await expect(StateLock.take(file)).rejects.toThrow(`process ${process.pid}, still building`);
  lock.tell('http://127.0.0.1:8080');
  await expect(StateLock.take(file)).rejects.toThrow(`process ${process.pid}, http://127.0.0.1:8080`);
});

test.each([
  ['was killed', { pid: spawnSync(process.execPath, ['--version']).pid }],
  ['was killed, and its number used again', { port: 1 }],
])('the state of a server that %s is free', async (_, left) => {
  const file = newFile();
  await StateLock.take(file);
  writeFileSync(`${file}.lock`, JSON.stringify({ ...JSON.parse(readFileSync(`${file}.lock`, 'utf8')), ...left }));
  await expect(StateLock.take(file)).resolves.toBeInstanceOf(StateLock);
});
