import type { RawData, WebSocket } from 'ws';
import { headPlain, JSON_HEAD, LAST_SEQUENCE, PLAIN_BODY, readChecked } from '#formats/frame';
import type { GameFault } from './faults';
import type { Player } from './Player';

export interface Request {
  id: number;
  body: unknown;
}

/** The WebSocket code for a peer that does not keep to the protocol. */
const PROTOCOL_ERROR = 1002;

/** One client's connection: it reads and writes frames. */
export class Connection {
  /** Who plays here, from the login on. */
  player: Player | null = null;
  private sequence = 0;

  constructor(
    private readonly socket: WebSocket,
    readonly address: string,
  ) {}

  get isOpen(): boolean {
    return this.socket.readyState === this.socket.OPEN;
  }

  /** The request in a frame. A wrong checksum, sequence number or body ends the connection. */
  read(data: RawData): Request | null {
    const frame = readChecked(data as Buffer);
    this.sequence = this.sequence === LAST_SEQUENCE ? 1 : this.sequence + 1;
    const body = frame?.sequence === this.sequence ? parse(frame.body) : undefined;
    if (body !== undefined) return { id: frame!.id, body };
    this.socket.close(PROTOCOL_ERROR);
    return null;
  }

  send(id: number, body: object, { garble, repeat }: GameFault = {}): void {
    if (!this.isOpen) return;
    const text = Buffer.from(JSON.stringify(body));
    const sent = garble ? text.subarray(0, text.length / 2) : text;
    const frame = Buffer.alloc(PLAIN_BODY + sent.length);
    frame.set(sent, PLAIN_BODY);
    headPlain(frame, JSON_HEAD, id, sent.length);
    this.socket.send(frame);
    if (repeat) this.socket.send(frame);
  }

  /** Ends the connection after everything that was sent. */
  close(): void {
    this.socket.close();
  }

  /** Ends the connection at once, as a broken line does. */
  drop(): void {
    this.socket.terminate();
  }
}

function parse(body: Uint8Array): unknown {
  try {
    return JSON.parse(Buffer.from(body).toString());
  } catch {
    return undefined;
  }
}
