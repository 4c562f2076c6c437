import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../Server';
import { TestClient, ticket } from './TestClient';

let folder: string;
let server: Server;
const start = async (port?: number) => {
  server = await Server.start({ file: join(folder, 'state.json'), port });
};
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'game-'));
  await start();
});
afterEach(async () => {
  await server.stop();
  await rm(folder, { recursive: true });
});

test("a login pushes the role, then its result, then the player's items", async () => {
  const client = await TestClient.connect(server);
  const { result, newRole } = await client.ask(ProtoDef.onLogin, await ticket(server, 'ann', 12));
  expect({ result, newRole }).toEqual({ result: 1, newRole: 1 });
  await client.next(ProtoDef.onWorldBossTimeResp_1201007);
  expect(client.names.slice(0, 2)).toEqual(['onRoleInfo', 'onLogin']);
  expect(client.names).toEqual(expect.arrayContaining(['onLoadHero', 'onLoadProp', 'onChatUpRemind']));
  expect(client.received[0].body).toMatchObject({ nick: '夜读的旅人', level: 100, firstRename: false });
  const newcomer = await TestClient.connect(server);
  expect(await newcomer.ask(ProtoDef.onLogin, await ticket(server, 'ann', 5))).toMatchObject({ result: 1, newRole: 0 });
});

const later = () => Math.floor(Date.now() / 1000) + 60;

test.each([
  ['a ticket of somebody else', { openId: 'bob' }, 0, { result: 4 }],
  ['a ticket of another time', { time: 1 }, 0, { result: 4 }],
  ['a server that does not exist', { serverId: 0 }, 0, { result: 2 }],
  ['a server beyond the list', { serverId: 46 }, 0, { result: 2 }],
  ['a server that is not open yet', { serverId: 45 }, 0, { result: 2 }],
  ['a server under maintenance, with a role there', { serverId: 38 }, 0, { result: 2 }],
  ['a full server that takes no newcomers', { serverId: 18 }, 0, { result: 2 }],
  ['a full server that still takes them', { serverId: 3 }, 0, { result: 1 }],
  ['a ban', {}, later(), { result: 3, forbidTime: expect.any(Number), remark: 'rude' }],
  ['a ban that is over', {}, 1, { result: 1 }],
])('the login with %s', async (_, changes, until, reply) => {
  await ticket(server, 'bob');
  const login = await ticket(server, 'ann');
  if (until) server.game.ban('ann', until, 'rude');
  const client = await TestClient.connect(server);
  expect(await client.ask(ProtoDef.onLogin, { ...login, ...changes })).toMatchObject(reply);
});

function changed(frame: Buffer): Buffer {
  frame[frame.length - 2]++;
  return frame;
}

test.each<[string, (client: TestClient) => Buffer]>([
  ['a digit that changed on the way', client => changed(client.frame(ProtoDef.onHeartbeat, { time: 1 }))],
  ['a frame that comes again', client => client.frame(ProtoDef.onHeartbeat, {}, 2)],
  ['a frame that is missing', client => client.frame(ProtoDef.onHeartbeat, {}, 4)],
])('%s ends the connection', async (_, frame) => {
  const client = await TestClient.connect(server);
  await client.ask(ProtoDef.onHeartbeat);
  await client.ask(ProtoDef.onHeartbeat);
  client.send(frame(client));
  await client.closed;
  expect(client.names).toEqual(['onHeartbeat']);
});

const goldOf = (client: TestClient) =>
  client.received
    .find(({ id }) => id === ProtoDef.onPropertyUpdate)!
    .body.pro.find(({ id }: { id: number }) => id === RoleAttrEnum.Gold).num;

test('after a restart, only the device that opened a session can continue it', async () => {
  const { port } = server;
  const first = await TestClient.connect(server);
  await first.ask(ProtoDef.onLogin, await ticket(server, 'ann'));
  const { rid } = first.received[0].body;
  await first.next(ProtoDef.onLoadHero);
  const hero = first.received.find(({ id }) => id === ProtoDef.onLoadHero)!.body.hero.find(isYoung);
  await first.ask(ProtoDef.onHeroUpgrade, { heroCode: hero.id });
  const gold = goldOf(first);
  server.game.moveClock('+3d');
  const { now } = server.game;
  await server.stop();
  await start(port);
  expect(server.game.now).toBeGreaterThanOrEqual(now);
  expect(server.game.computers).toHaveLength(60);

  const stranger = await TestClient.connect(server, 'stranger');
  expect(await stranger.refusedSession(rid)).toEqual({ action: 1 });
  const again = await TestClient.connect(server);
  expect(await again.ask(ProtoDef.onTryLine, { rid })).toEqual({});
  await again.next(ProtoDef.onLoadHero);
  expect(goldOf(again)).toBe(gold);
  for (const unknown of [1, 'abc', [rid]])
    expect(await (await TestClient.connect(server)).refusedSession(unknown)).toEqual({ action: 0 });
});
const isYoung = ({ level }: { level: number }) => level === 1;

test("a second login ends the account's first session", async () => {
  const first = await TestClient.enter(server, 'ann', 1);
  await TestClient.enter(server, 'bob', 1);
  await TestClient.enter(server, 'ann', 2);
  await first.closed;
  expect(first.received.at(-1)).toEqual({ id: ProtoDef.onOffline, body: { action: 1 } });
});

test('a device that wakes continues the session unless the player has logged in on another one since', async () => {
  const phone = await TestClient.connect(server, 'phone');
  await phone.ask(ProtoDef.onLogin, await ticket(server, 'ann'));
  const desktop = await TestClient.connect(server, 'desktop');
  await desktop.ask(ProtoDef.onLogin, await ticket(server, 'ann'));
  const [{ rid }] = server.game.everybody();
  const refusal = async () => (await TestClient.connect(server, 'phone')).refusedSession(rid);
  expect(await refusal()).toEqual({ action: 1 });
  expect(await desktop.ask(ProtoDef.onHeartbeat)).toMatchObject({ time: expect.any(Number) });

  desktop.sleep();
  expect(await refusal()).toEqual({ action: 1 });
  const woken = await TestClient.connect(server, 'desktop');
  expect(await woken.ask(ProtoDef.onTryLine, { rid })).toEqual({});
});

test('a phone that no longer answers goes offline, but nobody whose pong is read late', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await TestClient.enter(server, 'ann');
  (await TestClient.enter(server, 'bob')).sleep();
  // No pong is read between the first two pings.
  for (const ms of [14_000, 7000]) {
    vi.advanceTimersByTime(ms);
    await TestClient.connect(server);
  }
  const online = server.game.everybody().filter(({ connection }) => connection);
  expect(online.map(({ record }) => record.openId)).toEqual(['ann']);
});
