import { expect, test } from 'vitest';
import { clock } from '#engine';
import { transports, type WebSocketLike } from '#engine/net/transports';
import { ports } from '../ports';
import { CSocket } from './CSocket';

test('a "please wait" message is shown while the server delays a request, until its next message', () => {
  const link = { readyState: 1, send() {}, close() {} } as unknown as WebSocketLike;
  transports.socket = () => link;
  let showsNumber = false;
  ports.waiting = {
    show: on => {
      showsNumber = on;
    },
  };
  const after = (ms: number) => {
    clock.tick(ms);
    return showsNumber;
  };
  CSocket.ins.setConnectInfo('game.test', 1);
  CSocket.ins.connect();
  link.onopen!();
  const receive = () => link.onmessage!({ data: new ArrayBuffer(0) });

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
