import { expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import type { AView } from '../base/AView';
import { CSocket } from '../net/CSocket';
import { OpeningRequests } from '../net/OpeningRequests';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { ports } from '../ports';
import { ScreenUpdate } from './ScreenUpdate';
import { ViewMgr } from './ViewMgr';

const unanswered: number[] = [];
const send = (protocol: ProtoDef) => ServiceBuilder.sendMessage({ protocol });
/** The server answers in order. */
const answer = () => {
  const id = unanswered.shift()!;
  ServiceBuilder.notifyProtoHandler(id, {});
  return ProtoDef[id];
};

vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation(id => void unanswered.push(id));
ports.heartbeat.beat = () => send(ProtoDef.onHeartbeat);

test('the top view is redrawn when everything is answered, also if heartbeats were on their way before', () => {
  const shop = { hashCode: 1 };
  const onRefresh = vi.fn();
  ViewMgr.view = { onRefresh } as unknown as AView;
  OpeningRequests.during(shop, () => send(ProtoDef.onShopDataReq));
  answer();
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
