import { mkdtempSync, writeFileSync } from 'node:fs';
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

test('the state of a killed server is free, also where another process has its number', async () => {
  const file = newFile();
  writeFileSync(`${file}.lock`, JSON.stringify({ pid: process.pid, port: 1, url: 'http://127.0.0.1:8080' }));
  await expect(StateLock.take(file)).resolves.toBeInstanceOf(StateLock);
});
