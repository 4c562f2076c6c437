import { once } from 'node:events';
import { mkdirSync, rmdirSync } from 'node:fs';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { get, type IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { LoginReply } from '#formats/platform';
import type { Fault } from './InjectedFaults';
import { Server } from './Server';
import { State } from './State';

let folder: string;
let server: Server;
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'server-'));
  server = await Server.start();
});
afterEach(async () => {
  await server.stop();
  await rm(folder, { recursive: true });
});

const ask = (query: string) => fetch(`${server.url}/?${query}`);
const reply = async (query: string) => (await ask(query)).json();

test("login returns the account's roles and a server of every state", async () => {
  const login = await reply('action=user.login&open_id=ann');
  expect(login).toMatchObject({
    error: 200,
    msg: '',
    in_white: false,
    user: { open_id: 'ann', extra: '' },
    platform: 'temp',
    reviewing: '0',
    server: { id: 12, host: expect.stringContaining(`127.0.0.1:${server.port}/`), port: server.port, is_update: '0' },
  });
  const { data } = await reply('action=server.lists&open_id=ann');
  expect(data).toHaveLength(45);
  expect(data[11].host).not.toBe(login.server.host);
  expect(new Set(data.map((one: { status: number }) => one.status))).toEqual(new Set([0, 1, 2, 3, 4]));
  expect(data.filter((one: { nick?: string }) => one.nick)).toHaveLength(3);
  const host = expect.any(String);
  const others = data.map((one: { nick?: string }) => ({ ...one, host, ...(one.nick && { nick: `${one.nick}2` }) }));
  expect(await reply('action=server.lists&open_id=nobody')).toEqual({ server_switch: 0, data: others });
  expect([...server.state.accounts.keys()]).toEqual(['ann']);
});

test('an account is new until it has been on a server', async () => {
  const times: number[] = [];
  for (const isNew of [true, false]) {
    const other = await Server.start({ isNew });
    const login = await fetch(`${other.url}/?action=user.login&open_id=ann`);
    times.push(Number(((await login.json()) as LoginReply).chose_last_login_time));
    await other.stop();
  }
  expect(times.map(Boolean)).toEqual([false, true]);
});

test('no two accounts get the same names', async () => {
  for (const account of ['ann', 'bob', 'eve']) await reply(`action=user.login&open_id=${account}`);
  const roles = [...server.state.accounts.values()].flatMap(account => Object.values(account.roles));
  expect(new Set(roles.map(({ nick }) => nick)).size).toBe(9);
});

test('a server that may not listen does not run on, and save', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  await expect(Server.start({ port: server.port })).rejects.toThrow('EADDRINUSE');
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});

test('accounts and orders are kept after a restart', async () => {
  const file = join(folder, 'state.json');
  const first = await Server.start({ file });
  const query = 'goods_id=1&rid=1001&fun_id=1800&menu_id=1';
  const order = await (await fetch(`${first.url}/?action=pay.order&${query}`)).json();
  expect(order.code).toBe(200);
  await first.stop();
  const second = await Server.start({ file });
  expect(second.state.orders).toMatchObject([{ order_id: order.order_id, goods_id: '1' }]);
  await second.stop();
});

test('error reports are accepted from any origin', async () => {
  const asked = await fetch(`${server.url}/velto/eventReport`, { method: 'OPTIONS' });
  expect(asked.headers.get('Access-Control-Allow-Headers')).toBe('*');
  await fetch(`${server.url}/velto/eventReport`, { method: 'POST', body: '{"event_type":"charge_push"}' });
  await fetch(`${server.url}/Qorv/taskMonitoring?tid=1000`);
  expect(server.reports.map(report => report.query.tid ?? report.body)).toEqual([
    '{"event_type":"charge_push"}',
    '1000',
  ]);
});

test('files outside the page folder are not served', async () => {
  await writeFile(join(folder, 'index.html'), 'page');
  const site = await Server.start({ root: folder });
  const get = async (path: string) => (await fetch(site.url + path)).status;
  const paths = ['/', '/..%2f..%2f..%2fetc/passwd', '/%', '//'];
  expect(await Promise.all(paths.map(get))).toEqual([200, 404, 404, 404]);
  await site.stop();
});

const ACTION = '/?action=game.getNotice';
const LINK = { 'Sec-Fetch-Site': 'cross-site', 'Sec-Fetch-Mode': 'navigate' };

test.each([
  ['a link to the page', '/', LINK, true],
  ['a link to an action, or a frame with it', ACTION, LINK, false],
  ['a page on another port', ACTION, { Origin: 'http://localhost:3000' }, true],
  ['a request of another site', ACTION, { Origin: 'http://evil.example' }, false],
  ['its script element', '/', { ...LINK, 'Sec-Fetch-Mode': 'no-cors' }, false],
  ['its own name, led to this machine', ACTION, { Host: 'evil.example' }, false],
])('%s gets an answer only if it is no foreign site in the same browser', async (_, path, headers, isAdmitted) => {
  const asked = get(server.url + path, { headers });
  const [answer]: IncomingMessage[] = await once(asked, 'response');
  answer.resume();
  const socket = new WebSocket(server.url + path, { headers });
  const isConnected = once(socket, 'open').then(
    () => true,
    () => false,
  );
  expect([answer.statusCode !== 403, await isConnected]).toEqual([isAdmitted, isAdmitted]);
  socket.terminate();
});

test('a page of another site that leaves while it is refused does not end the server', async () => {
  const request = 'GET / HTTP/1.1\r\nHost: evil.example\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n';
  for (let tries = 0; tries < 100; tries++) {
    const socket = connect(server.port, '127.0.0.1');
    socket.write(request, () => socket.resetAndDestroy());
    await once(socket, 'close');
  }
  expect((await ask('action=game.getNotice')).status).toBe(200);
});

test('caching: only changeable files are revalidated, and sent only if they changed', async () => {
  const path = (name: string) => join(folder, name);
  await writeFile(path('game.js'), 'old();');
  await writeFile(path('game.0123abcd.json'), '{}');
  const site = await Server.start({ root: folder });
  const first = await fetch(`${site.url}/game.js`);
  const ask = () => fetch(`${site.url}/game.js`, { headers: { 'If-None-Match': first.headers.get('ETag')! } });
  expect([await first.text(), (await ask()).status]).toEqual(['old();', 304]);
  await writeFile(path('game.js'), 'fresh();');
  expect(await (await ask()).text()).toBe('fresh();');
  const keeps = async (name: string) => (await fetch(`${site.url}/${name}`)).headers.get('Cache-Control');
  expect([await keeps('game.js'), await keeps('game.0123abcd.json')]).toEqual([
    'no-cache',
    expect.stringMatching('immutable'),
  ]);
  await site.stop();
});

test.each([
  [false, '', '?gm=0'],
  [false, '?openId=ann', '?openId=ann&gm=0'],
  [false, '?gm=1', null],
  [true, '', null],
])('the test buttons are shown by default or on request: %s %s', async (isTest, query, sentTo) => {
  const site = await Server.start({ isTest });
  const reply = await fetch(`${site.url}/${query}`, { redirect: 'manual' });
  expect(reply.headers.get('Location')).toBe(sentTo);
  await site.stop();
});

const outcome = async (): Promise<unknown> => {
  try {
    return (await reply('action=game.getNotice')).code;
  } catch (reason) {
    return (reason as Error).name;
  }
};

test.each<[string, Fault, unknown[]]>([
  ['refuses', { reply: { code: 500 } }, [500, 500]],
  ['drops once', { drop: true, times: 1 }, ['TypeError', 200]],
  ['garbles once', { garble: true, times: 1 }, ['SyntaxError', 200]],
])('%s when it is told to', async (_, fault, outcomes) => {
  server.faults.inject('game.getNotice', fault);
  expect([await outcome(), await outcome()]).toEqual(outcomes);
  server.faults.clear();
  expect(await outcome()).toBe(200);
});

test.each(['{"players":[{"rid"', 'null', '{"players":{}}', '{"players":[{"rid":1}]}'])(
  'the server refuses to start with the damaged state file %s, names it and keeps it',
  async text => {
    const file = join(folder, 'state.json');
    await writeFile(file, text);
    await expect(Server.start({ file })).rejects.toThrow(file);
    expect(await readFile(file, 'utf8')).toBe(text);
  },
);

test('a server with ten requests a second saves every five seconds', () => {
  vi.useFakeTimers();
  const state = new State(join(folder, 'state.json'));
  const save = vi.spyOn(state, 'save');
  for (let i = 0; i < 100; i++) {
    state.changed();
    vi.advanceTimersByTime(100);
  }
  vi.useRealTimers();
  expect(save).toHaveBeenCalledTimes(2);
});

test('a failed save is logged once, and tried again after the next change', () => {
  const file = join(folder, 'state.json');
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.useFakeTimers();
  const state = new State(file);
  const add = (account: string) => {
    state.accounts.set(account, { roles: {} });
    state.changed();
    vi.runAllTimers();
  };
  mkdirSync(`${file}.new`);
  add('ann');
  add('bob');
  rmdirSync(`${file}.new`);
  add('eve');
  vi.useRealTimers();
  expect([...new State(file).accounts.keys()]).toEqual(['ann', 'bob', 'eve']);
  expect(logged.mock.calls).toEqual([[expect.stringContaining(file)]]);
  logged.mockRestore();
});

test('a request body above the limit is refused, and only the latest reports are kept', async () => {
  const report = (body: string) => fetch(`${server.url}/velto/eventReport`, { method: 'POST', body });
  for (let count = 1; count <= 205; count++) await report(String(count));
  expect((await report('x'.repeat(1_000_000))).status).toBe(413);
  expect([server.reports.length, server.reports.at(-1)?.body]).toEqual([200, '205']);
});

test('a client that has stood still for a while goes on with its open connection', async () => {
  const login = () => reply('action=user.login&open_id=ann');
  await login();
  await login();
  // Longer than Node keeps an idle connection by default.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 6000);
  await expect(Promise.all([login(), login()])).resolves.toHaveLength(2);
});
