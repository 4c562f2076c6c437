import { WebSocket } from 'ws';
import { clock } from '#engine';
import type { WebSocketLike } from '#engine/net/transports';
import { ProtoDef } from '#enums/ProtoDef';
import { CHECKED_BODY, headChecked, LAST_SEQUENCE, readChecked, readPlain } from '#formats/frame';

export interface SentRequest {
  id: number;
  /** Decoded from JSON; undefined in the protocol-buffers mode. */
  body: unknown;
}

/** Counts what either end of a connection has sent or closed. Client and server share this process. */
let news = 0;
for (const name of ['send', 'close', 'terminate'] as const) {
  const act = WebSocket.prototype[name] as (...parts: unknown[]) => void;
  WebSocket.prototype[name] = function (this: WebSocket, ...parts: unknown[]) {
    news++;
    act.apply(this, parts);
  };
}

/** Sent by the line-up's window before the fight. */
export const LINE_UPS: ReadonlySet<number> = new Set([
  ProtoDef.onFormationReq,
  ProtoDef.onFormationSave,
  ProtoDef.onTotemRecordReq_1200006,
]);

/**
 * The client's connection in tests: a real WebSocket that records requests, can hold them back for some game time,
 * and knows when the server has answered everything.
 */
export class TestSocket extends WebSocket {
  static readonly all = new Set<TestSocket>();
  /** What the client has sent, oldest first. */
  static readonly sent: SentRequest[] = [];
  /** Game time in milliseconds by message id; the key "all" applies to every other id but the heartbeat's. */
  static readonly delays = new Map<number | 'all', number>();

  /** While true, the server's messages wait for `deliver`. Those about line-ups arrive: a fight begins after its reply. */
  static isDeaf = false;

  private unheard: unknown[][] = [];
  private held: { id: number; frame: Uint8Array; due: number }[] = [];
  private sequence = 0;
  /** `news` at the last ping that was answered. A quiet connection needs no other one. */
  private heard = 0;

  static connect(url: string): WebSocketLike {
    const wire = new TestSocket(url);
    TestSocket.all.add(wire);
    wire.on('close', () => TestSocket.all.delete(wire));
    // Without a listener, an error on a connection that the client has left would end the process.
    wire.on('error', () => {});
    return wire as unknown as WebSocketLike;
  }

  override emit(event: string, ...parts: unknown[]): boolean {
    if (
      event !== 'message' ||
      !TestSocket.isDeaf ||
      LINE_UPS.has(readPlain(new Uint8Array(parts[0] as ArrayBuffer))?.id ?? 0)
    )
      return super.emit(event, ...parts);
    this.unheard.push(parts);
    return true;
  }

  /** Hands over the messages that arrived while `isDeaf` was set. */
  static deliver(): void {
    TestSocket.isDeaf = false;
    for (const wire of TestSocket.all) for (const parts of wire.unheard.splice(0)) wire.emit('message', ...parts);
  }

  override send(data: ArrayBuffer): void {
    const frame = new Uint8Array(data);
    const { id, body } = readChecked(frame)!;
    TestSocket.sent.push({ id, body: parse(body) });
    const delay = TestSocket.delays.get(id) ?? (id !== ProtoDef.onHeartbeat && TestSocket.delays.get('all'));
    if (delay) this.held.push({ id, frame, due: clock.now + delay });
    else this.forward(frame);
  }

  /** Sends the oldest held request now, and returns its id. */
  release(): number | undefined {
    const request = this.held.shift();
    if (request) this.forward(request.frame);
    return request?.id;
  }

  /** Requests may overtake a held one, so each gets its sequence number as it leaves. */
  private forward(frame: Uint8Array): void {
    if (this.readyState !== this.OPEN) return;
    this.sequence = (this.sequence % LAST_SEQUENCE) + 1;
    headChecked(frame, frame[0], readChecked(frame)!.id, frame.length - CHECKED_BODY, this.sequence);
    super.send(frame);
  }

  /** Sends what is due, and waits for its answers: the server's pong follows everything that it sent before. */
  async flush(): Promise<void> {
    if (this.readyState === this.CONNECTING) await this.next('open');
    const due = this.held.filter(({ due }) => due <= clock.now);
    this.held = this.held.filter(request => !due.includes(request));
    for (const { frame } of due) this.forward(frame);
    if (this.readyState === this.OPEN && this.heard !== news) {
      const told = news;
      this.ping();
      await this.next('pong');
      this.heard = told;
    }
    if (this.readyState === this.CLOSING) await this.next('close');
  }

  /** Resolves on the event, or when the connection closes. */
  private next(event: string): Promise<void> {
    return new Promise(resolve => {
      const done = () => {
        this.off(event, done).off('close', done);
        resolve();
      };
      this.on(event, done).on('close', done);
    });
  }
}

function parse(body: Uint8Array): unknown {
  try {
    return JSON.parse(Buffer.from(body).toString());
  } catch {
    return undefined;
  }
}
