import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { StateLock } from './StateLock';

const newFile = () => join(mkdtempSync(join(tmpdir(), 'lock-')), 'server.json');

test('a state file belongs to one server, from before it is built', async () => {
  const file = newFile();
  const lock = await StateLock.take(file);
  await expect(StateLock.take(file)).rejects.toThrow(`process ${process.pid}, still building`);
  lock.write('http://127.0.0.1:8080');
  await expect(StateLock.take(file)).rejects.toThrow(`process ${process.pid}, http://127.0.0.1:8080`);
});

test.each([
  ['number', { pid: process.pid, port: 1 }],
  ['port', { pid: spawnSync(process.execPath, ['--version']).pid, port: 0 }],
])('the state of a killed server is free, also where another process has its %s', async (_, owner) => {
  const file = newFile();
  const other = createServer().listen(0, '127.0.0.1');
  await once(other, 'listening');
  const { port } = other.address() as AddressInfo;
  writeFileSync(`${file}.lock`, JSON.stringify({ ...owner, port: owner.port || port, url: 'http://127.0.0.1:8080' }));
  await expect(StateLock.take(file)).resolves.toBeInstanceOf(StateLock);
  other.close();
});
