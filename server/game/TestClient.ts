import { once } from 'node:events';
import { WebSocket } from 'ws';
import { ProtoDef } from '#enums/ProtoDef';
import { CHECKED_BODY, headChecked, JSON_HEAD, readPlain } from '#formats/frame';
import { complete } from '#formats/messageDefaults';
import type { Given, RequestId, RequestOf, ResponseId, ResponseOf } from '#formats/messages';
import type { LoginReply } from '#formats/platform';
import { responses } from '#generated/messages';
import type { Server } from '../Server';

// biome-ignore lint/suspicious/noExplicitAny: tests say what they expect
type Body = any;

/** The reply to a request. After a refusal it holds `error` alone, after a bare success `protocal`. */
type Answer<Id extends RequestId> = { error?: number; protocal?: number } & (string extends keyof ResponseOf<Id>
  ? unknown
  : ResponseOf<Id>);

/** A bare WebSocket client for server tests. */
export class TestClient {
  /** The messages received since the last request, in order. */
  received: { id: number; body: Body }[] = [];
  readonly closed: Promise<unknown>;
  private sequence = 0;
  private onMessage = () => {};

  private constructor(private readonly socket: WebSocket) {
    this.closed = new Promise(resolve => socket.on('close', resolve));
    socket.on('message', data => {
      const { id, body } = readPlain(data as Buffer)!;
      this.received.push({ id, body: parse(id, Buffer.from(body).toString()) });
      this.onMessage();
    });
  }

  /** Each device has a path of its own. */
  static async connect({ port }: Server, path = ''): Promise<TestClient> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}/${path}`);
    const client = new TestClient(socket);
    await once(socket, 'open');
    return client;
  }

  /** Connects, and enters a server with an account. */
  static async enter(server: Server, openId: string, serverId = 1): Promise<TestClient> {
    const client = await TestClient.connect(server);
    await client.ask(ProtoDef.onLogin, await ticket(server, openId, serverId));
    await client.ask(ProtoDef.onHeartbeat);
    return client;
  }

  /** A frame as the client would send it. */
  frame(id: number, body: object = {}, sequence = ++this.sequence): Buffer {
    const text = JSON.stringify(body);
    const frame = Buffer.concat([Buffer.alloc(CHECKED_BODY), Buffer.from(text)]);
    headChecked(frame, JSON_HEAD, id, frame.length - CHECKED_BODY, sequence);
    return frame;
  }

  send(frame: Buffer): void {
    this.socket.send(frame);
  }

  /** The answer to a request: its own, a refusal or a bare success. Earlier pushes are in `received`. */
  ask<Id extends RequestId>(id: Id, body?: Partial<Given<RequestOf<Id>>>): Promise<Answer<Id>> {
    return this.askUnchecked(id, body);
  }

  /** As `ask`, for requests that no client would send. */
  async askUnchecked(id: number, body?: object): Promise<Body> {
    this.received = [];
    this.send(this.frame(id, body));
    return (await this.next(id, ProtoDef.onErrorResq, ProtoDef.onSuccessResq)).body;
  }

  /** Stays connected, but hears and answers nothing any more. */
  sleep(): void {
    this.socket.pause();
  }

  /** The names and bodies of the pushes that `happen` causes on the server. */
  async during(happen: () => void): Promise<[string, Body][]> {
    this.received = [];
    happen();
    this.send(this.frame(ProtoDef.onHeartbeat));
    await this.next(ProtoDef.onHeartbeat);
    return this.received.slice(0, -1).map(({ id, body }) => [ProtoDef[id], body]);
  }

  /** Tries to resume a session, and returns the offline push with which the server disconnects. */
  async refusedSession(rid: unknown): Promise<Body> {
    this.send(this.frame(ProtoDef.onTryLine, { rid }));
    await Promise.race([this.closed, this.next(ProtoDef.onTryLine)]);
    return this.received.find(({ id }) => id === ProtoDef.onOffline)?.body;
  }

  /** The first message with one of the ids. */
  async next(...ids: number[]): Promise<{ id: number; body: Body }> {
    for (;;) {
      const found = this.received.find(({ id }) => ids.includes(id));
      if (found) return found;
      await new Promise<void>(resolve => {
        this.onMessage = resolve;
      });
    }
  }

  /** The bodies in `received` with that id. */
  bodies<Id extends ResponseId>(id: Id): ResponseOf<Id>[] {
    return this.received.filter(message => message.id === id).map(({ body }) => body);
  }

  /** The `ProtoDef` names of the messages in `received`. */
  get names(): string[] {
    return this.received.map(({ id }) => ProtoDef[id]);
  }
}

/** Logs in at the platform, and returns the fields of the game login. */
export async function ticket({ url }: Server, openId: string, serverId = 1) {
  const { time, sign }: LoginReply = await (await fetch(`${url}/?action=user.login&open_id=${openId}`)).json();
  return { sign, time: Number(time), openId, serverId };
}

/** Undefined for a truncated body. */
function parse(id: number, text: string): Body {
  try {
    const body = JSON.parse(text);
    return responses[id] ? complete(responses[id], body) : body;
  } catch {
    return undefined;
  }
}
