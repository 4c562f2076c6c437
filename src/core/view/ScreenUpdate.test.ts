import { beforeEach, expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import type { AView } from '../base/AView';
import { CSocket } from '../net/CSocket';
import { OpeningRequests } from '../net/OpeningRequests';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { ports } from '../ports';
import { ScreenUpdate } from './ScreenUpdate';
import { ViewMgr } from './ViewMgr';

/** The requests on their way. The server answers in order. */
const unanswered: number[] = [];
const send = (protocol: ProtoDef) => ServiceBuilder.sendMessage({ protocol });
const receive = ServiceBuilder.notifyProtoHandler;
const answer = () => {
  const id = unanswered.shift()!;
  receive(id, {});
  return ProtoDef[id];
};

vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation(id => void unanswered.push(id));
ports.heartbeat.beat = () => send(ProtoDef.onHeartbeat);

const shop = { hashCode: 1 };
const onRefresh = vi.fn();

beforeEach(() => {
  receive(ProtoDef.onConnectedClose);
  OpeningRequests.during(shop, () => send(ProtoDef.onShopDataReq));
  unanswered.length = 0;
  onRefresh.mockClear();
  ViewMgr.view = { onRefresh, children: [] } as unknown as AView;
});

test('the top view is redrawn when everything is answered, also if heartbeats were on their way before', () => {
  // An answer that causes another request.
  ServiceBuilder.registerProxy(ProtoDef.onShopDataReq, () => send(ProtoDef.onTeamRank), shop, undefined, true);
  send(ProtoDef.onHeartbeat);
  send(ProtoDef.onHeartbeat);
  ScreenUpdate.start();
  const before: string[] = [];
  while (!onRefresh.mock.calls.length) before.push(answer());
  expect(before).toEqual(expect.arrayContaining(['onShopDataReq', 'onTeamRank']));
  while (unanswered.length) answer();
  expect(ScreenUpdate.isRunning).toBe(false);
});

test('a heartbeat that the server ignored before the login delays nothing, not even what the login starts', () => {
  send(ProtoDef.onHeartbeat);
  unanswered.length = 0;
  ServiceBuilder.registerProxy(ProtoDef.onLogin, () => ScreenUpdate.start(), shop, undefined, true);
  receive(ProtoDef.onLogin, {});
  while (unanswered.length) answer();
  expect([onRefresh.mock.calls.length, ScreenUpdate.isRunning]).toEqual([1, false]);
});

test('a lost connection ends the update without a redraw', () => {
  ScreenUpdate.start();
  receive(ProtoDef.onConnectedClose);
  unanswered.length = 0;
  send(ProtoDef.onHeartbeat);
  answer();
  expect(onRefresh).not.toHaveBeenCalled();
});

test('only refusals of the repeated requests are kept from the player', () => {
  send(ProtoDef.onTeamRank);
  ScreenUpdate.start();
  send(ProtoDef.onTeamRank);
  const silent: string[] = [];
  while (unanswered.length) {
    const { isRepeating } = ScreenUpdate;
    const id = answer();
    if (isRepeating && id !== 'onHeartbeat') silent.push(id);
  }
  expect(silent).toEqual(['onShopDataReq']);
});
