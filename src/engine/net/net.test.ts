import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { clock, http, Socket } from '#engine';
import { log } from '../base/log';
import { pass } from './fixture';
import { type HttpRequest, type TransportCallbacks, transports, type WebSocketLike } from './transports';

const server = createServer((request, response) => {
  if (request.url === '/missing') {
    response.writeHead(404).end('{}');
    return;
  }
  let body = '';
  request.on('data', piece => {
    body += piece;
  });
  request.on('end', () => {
    response.end(JSON.stringify({ body, method: request.method, type: request.headers['content-type'] ?? null }));
  });
});
const sockets = new WebSocketServer({ server });
sockets.on('connection', socket => socket.on('message', data => socket.send(data)));
let host = '';

beforeAll(async () => {
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready));
  host = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  vi.spyOn(log, 'error').mockImplementation(() => {});
});
afterAll(() => {
  sockets.close();
  server.close();
});

const real = { ...transports };
afterEach(() => {
  Object.assign(transports, real);
});

const json = (request: HttpRequest) => new Promise(done => http.json(request, done));

test('requests reach a server and bring its reply', async () => {
  const url = `http://${host}/`;
  expect(await json({ url })).toEqual({ body: '', method: 'GET', type: null });
  const form = 'application/x-www-form-urlencoded';
  expect(await json({ url, method: 'POST', body: 'a=1' })).toEqual({ body: 'a=1', method: 'POST', type: form });
  const headers = { 'content-type': 'application/json' };
  const sent = { url, method: 'POST', body: '{"名":1}', headers } as const;
  expect(await json(sent)).toEqual({ body: '{"名":1}', method: 'POST', type: 'application/json' });
  expect(await json({ url: `http://${host}/missing` })).toBeNull();
  expect(await json({ url: 'http://127.0.0.1:1/' })).toBeNull();
});

const text = (words: string) => new TextEncoder().encode(words).buffer as ArrayBuffer;

test.each<[string, (outcome: TransportCallbacks) => void, unknown]>([
  ['replies twice', outcome => [1, 2].map(n => outcome.end(text(`{"n":${n}}`))), { n: 1 }],
  ['replies, then fails', outcome => [outcome.end(text('{"n":1}')), outcome.fail('late')], { n: 1 }],
  ['fails', outcome => outcome.fail('no network'), null],
  ['talks nonsense', outcome => outcome.end(text('<html>')), null],
  ['is silent', () => {}, null],
  ['answers too late', outcome => setTimeout(() => outcome.end(text('{}')), 1), null],
])('one answer, when a server %s', async (_, behave, answer) => {
  for (const inside of [true, false]) {
    const abort = vi.fn();
    let outcome!: TransportCallbacks;
    transports.request = (_exchange, to) => {
      outcome = to;
      if (inside) behave(to);
      return abort;
    };
    const done = vi.fn();
    http.json({ url: 'https://a.server/' }, done);
    expect(done).not.toHaveBeenCalled();
    if (!inside) behave(outcome);
    pass(4900);
    if (answer) expect(done).toHaveBeenCalled();
    pass(200);
    await new Promise(next => setTimeout(next, 3));
    pass(10_000);
    expect(done.mock.calls).toEqual([[answer]]);
  }
});

test('a socket delivers whole messages, and reports nothing without a listener', async () => {
  transports.socket = url => new WebSocket(url) as unknown as WebSocketLike;
  const socket = new Socket();
  const events: unknown[] = [];
  const next = (event: 'open' | 'message' | 'error' | 'close') =>
    new Promise<unknown>(done => {
      socket.once(event, events, (what?: unknown) => {
        events.push(event);
        done(what);
      });
    });
  socket.connect(`ws://${host}`);
  expect(socket.send(new Uint8Array([1]))).toBe(false);
  await next('open');
  expect(socket.send(new Uint8Array([1, 2, 255]))).toBe(true);
  expect(await next('message')).toEqual(new Uint8Array([1, 2, 255]));
  socket.close();
  await next('close');

  socket.connect(`ws://${host}`);
  await next('open');
  socket.on('message', events, () => events.push('too late'));
  socket.send(new Uint8Array([3]));
  socket.offAll();
  await new Promise(passed => setTimeout(passed, 30));
  expect(events).toEqual(['open', 'message', 'close', 'open']);
  socket.close();
});

test('a refused address is reported as an error after the call', () => {
  transports.socket = () => {
    throw new Error('insecure');
  };
  const socket = new Socket();
  const failed = vi.fn();
  socket.on('error', null, failed);
  socket.connect('ws://a.server');
  expect(failed).not.toHaveBeenCalled();
  clock.tick(20);
  expect(failed).toHaveBeenCalledOnce();
});
