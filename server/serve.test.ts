import { fork } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { ToServer } from './ServerProcess';

test.skipIf(process.platform === 'win32')(
  'Ctrl+C ends the server after all that it has answered is saved',
  async () => {
    const file = join(mkdtempSync(join(tmpdir(), 'serve-')), 'server.json');
    const child = fork('build/run.mjs', ['server/serve.ts']);
    await once(child, 'message');
    const start = { site: 'page', host: 'page', values: {}, port: 0, isAnyPort: false, file, build: 0 } as const;
    child.send({ start } satisfies ToServer);
    const [{ url }] = await once(child, 'message');
    const answered: string[] = [];
    const logIn = async (name: string) => {
      const reply = await fetch(`${url}/?action=user.login&open_id=${name}`).catch(() => null);
      if (!reply) return;
      answered.push(name);
      child.kill('SIGINT');
    };
    await Promise.all([once(child, 'exit'), ...Array.from({ length: 200 }, (_, i) => logIn(`player${i}`))]);
    const { accounts } = JSON.parse(readFileSync(file, 'utf8'));
    expect(accounts.map(([name]: [string]) => name)).toEqual(expect.arrayContaining(answered));
  },
);

test('the game goes on where nobody takes any more what the server prints', async () => {
  const child = fork('build/run.mjs', ['server/serve.ts'], { silent: true });
  await once(child, 'message');
  const values = { test: true };
  const start = { site: 'page', host: 'page', values, port: 0, isAnyPort: false, file: '', build: 0 } as const;
  child.send({ start } satisfies ToServer);
  const [{ url }] = await once(child, 'message');
  child.stderr!.destroy();
  // Each prints an error. Node.js itself forgives the first.
  for (let i = 0; i < 2; i++) await expect(fetch(`${url}/?action=test.play`)).rejects.toThrow();
  expect(await fetch(url)).toMatchObject({ ok: true });
  child.disconnect();
});

test('a request for a file that is not drawn yet waits until it is, or cannot be', async () => {
  const site = mkdtempSync(join(tmpdir(), 'serve-'));
  cpSync('page/index.html', join(site, 'index.html'));
  const child = fork('build/run.mjs', ['server/serve.ts']);
  await once(child, 'message');
  const start = { site, host: 'page', values: {}, port: 0, isAnyPort: false, file: '', build: 0 } as const;
  child.send({ start } satisfies ToServer);
  const [{ url }] = await once(child, 'message');
  child.on('message', ({ draw }: { draw: string }) => {
    if (draw === 'a.png') writeFileSync(join(site, draw), 'picture');
    child.send({ drawn: draw } satisfies ToServer);
  });
  const answers = ['a.png', 'a.png', 'b.png', 'error', 'error'].map(async name => {
    const answer = await fetch(`${url}/${name}`);
    return answer.ok ? answer.text() : answer.status;
  });
  expect(await Promise.all(answers)).toEqual(['picture', 'picture', 404, 404, 404]);
  child.disconnect();
});
