import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test.each([
  ['--host=phone', '--host is one of page, native, minigame; the network address is --address'],
  ['--prot=80', "Unknown option '--prot'"],
  ['--port=abc', '--port takes a number up to 65535'],
  ['--port=80800', '--port takes a number up to 65535'],
])('%s is refused in one line, without a stack trace', (option, line) => {
  const { status, stderr } = spawnSync(process.execPath, ['build/run.mjs', 'server/start.ts', option]);
  expect([status, String(stderr)]).toEqual([1, `${line}\n`]);
});
