import { beforeAll, expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { clock } from '#engine';
import { transports, type WebSocketLike } from '#engine/net/transports';
import { ProtoDef } from '#enums/ProtoDef';
import { ports } from '../ports';
import { CSocket } from './CSocket';

const link = { readyState: 1, send() {}, close() {} } as unknown as WebSocketLike;
transports.socket = () => link;
let isSignShown = false;
ports.waiting = {
  show: on => {
    isSignShown = on;
  },
};
const probe = vi.fn();
ports.heartbeat = { beat: probe, endBeat() {} };

const after = (ms: number) => {
  clock.tick(ms);
  return isSignShown;
};
const receive = () => link.onmessage!({ data: new ArrayBuffer(0) });

beforeAll(() => {
  CSocket.ins.setConnectInfo('game.test', 1);
  CSocket.ins.connect();
  link.onopen!();
});

test('a request to which no reply is awaited shows no waiting sign and causes no heartbeat', () => {
  CSocket.ins.sendData(ProtoDef.ShareDotReq, {});
  expect([after(1100), after(5000), probe.mock.calls.length]).toEqual([false, false, 0]);
});

test('a "please wait" message is shown while the server delays a request, until its next message', () => {
  expect(after(5000)).toBe(false);
  CSocket.ins.sendData(101, {});
  expect(after(900)).toBe(false);
  // Further requests do not postpone the waiting indicator.
  CSocket.ins.sendData(102, {});
  expect(after(200)).toBe(true);
  receive();
  expect(after(5000)).toBe(false);
  CSocket.ins.sendData(103, {});
  receive();
  expect(after(5000)).toBe(false);
});

test('the log names the server, and nothing that proves who plays', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  GameConst.DEBUG = true;
  CSocket.ins.close();
  CSocket.ins.setConnectInfo('game.test:1/secret', 1);
  CSocket.ins.connect();
  link.onopen!();
  CSocket.ins.sendData(ProtoDef.onLogin, { openId: 'ann', sign: 'secret' });
  const lines = JSON.stringify(log.mock.calls);
  expect([lines.includes('game.test:1'), lines.includes('ann'), lines.includes('secret')]).toEqual([true, true, false]);
});
