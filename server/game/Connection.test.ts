import { EventEmitter } from 'node:events';
import { expect, test } from 'vitest';
import type { WebSocket } from 'ws';
import { Connection } from './Connection';

test('a device that wakes has received what was sent since only when it answers a later ping', () => {
  const pings: Buffer[] = [];
  const ping = (data = '') => pings.push(Buffer.from(data));
  const socket = Object.assign(new EventEmitter(), { ping });
  const connection = new Connection(socket as unknown as WebSocket, '');
  const awake: string[] = [];
  for (const message of ['first', 'second']) connection.whenAwake(() => awake.push(message));
  socket.emit('pong', pings[0]);
  expect(awake).toEqual(['first']);
  socket.emit('pong', pings[1]);
  expect(awake).toEqual(['first', 'second']);
  socket.emit('close');
});
