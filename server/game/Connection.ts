import type { RawData, WebSocket } from 'ws';
import { type Frame, headPlain, LAST_SEQUENCE, PLAIN_BODY, PROTO_HEAD, readChecked } from '#formats/frame';
import { writeResponse } from './bodies';
import { type Encoding, json, protocolBuffers } from './encodings';
import type { GameFault } from './faults';
import type { Player } from './Player';

export interface Request {
  id: number;
  body: unknown;
}

/** The WebSocket close code for a protocol violation. */
const PROTOCOL_ERROR = 1002;
/** A device that loses its power or network doesn't close its connection. Two unanswered pings end it, 14 to 21 s later. */
const PING_MS = 7000;

/** One client's connection: it reads and writes frames. */
export class Connection {
  /** Null until the login. */
  player: Player | null = null;
  private sequence = 0;
  private pings = 0;
  /** The server answers in the encoding of the latest request. */
  private encoding: Encoding = json;

  constructor(
    private readonly socket: WebSocket,
    /** New with each login, and the same when its client reconnects. */
    readonly path: string,
  ) {
    let unanswered = 0;
    // Not an interval: tests move those by the game's clock, faster than a pong can come.
    const pinger = setTimeout(() => {
      // One pong may be missing: after a standstill, this runs before it is read.
      if (unanswered++ < 2) this.ping();
      else this.drop();
      pinger.refresh();
    }, PING_MS).unref();
    socket.on('pong', () => {
      unanswered = 0;
    });
    socket.on('close', () => clearTimeout(pinger));
  }

  get isOpen(): boolean {
    return this.socket.readyState === this.socket.OPEN;
  }

  /** Calls back once the client has received what was sent before: at once, or when its device wakes. */
  whenAwake(callback: () => void): void {
    const ping = this.ping();
    const hear = (pong: Buffer) => {
      // A device that wakes answers older pings, too.
      if (Number(pong) < ping) return;
      this.socket.off('pong', hear);
      callback();
    };
    this.socket.on('pong', hear);
  }

  /** Returns the ping's number, which its pong repeats. */
  private ping(): number {
    this.socket.ping(String(++this.pings));
    return this.pings;
  }

  /** The request in a frame. A wrong checksum, sequence number or body ends the connection. */
  read(data: RawData): Request | null {
    const frame = readChecked(data as Buffer);
    this.sequence = this.sequence === LAST_SEQUENCE ? 1 : this.sequence + 1;
    this.encoding = (data as Buffer)[0] === PROTO_HEAD ? protocolBuffers : json;
    const body = frame?.sequence === this.sequence ? this.decode(frame) : undefined;
    if (body !== undefined) return { id: frame!.id, body };
    this.socket.close(PROTOCOL_ERROR);
    return null;
  }

  private decode({ id, body }: Frame): unknown {
    try {
      return this.encoding.decode(id, body);
    } catch {
      return undefined;
    }
  }

  send(id: number, body: object, { garble, repeat, reply }: GameFault = {}): void {
    if (!this.isOpen) return;
    const bytes = this.encoding.encode(id, { ...writeResponse(id, body), ...reply });
    const sent = garble ? bytes.subarray(0, bytes.length / 2) : bytes;
    const frame = Buffer.alloc(PLAIN_BODY + sent.length);
    frame.set(sent, PLAIN_BODY);
    headPlain(frame, this.encoding.head, id, sent.length);
    this.socket.send(frame);
    if (repeat) this.socket.send(frame);
  }

  /** Closes the connection once everything queued is sent. */
  close(): void {
    this.socket.close();
  }

  /** Ends the connection at once, as a network failure does. */
  drop(): void {
    this.socket.terminate();
  }
}
