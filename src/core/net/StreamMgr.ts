import {
  CHECKED_BODY,
  headChecked,
  headPlain,
  JSON_HEAD,
  LAST_SEQUENCE,
  LONGEST_BODY,
  PLAIN_BODY,
  PROTO_HEAD,
  readPlain,
} from '#formats/frame';
import { sayError } from '../common/log';
import { ByteArray } from './ByteArray';
import type { PackData } from './message';

type Body = string | Uint8Array;

/** Frames of the connection: reads one from the server, and holds one that is being written. */
export class StreamMgr {
  /** The first byte of a frame, by the kind of its body: protocol buffers or JSON. */
  static readonly HEAD = PROTO_HEAD;
  static readonly HEAD2 = JSON_HEAD;
  private static _sid = 0;

  buffer: ByteArray | null = ByteArray.create();

  /** The next sequence number of the connection: 1 to 32767, then 1 again. */
  static getSid(): number {
    StreamMgr._sid = StreamMgr._sid >= LAST_SEQUENCE ? 1 : StreamMgr._sid + 1;
    return StreamMgr._sid;
  }

  static resetSid(): void {
    StreamMgr._sid = 0;
  }

  /** Null, with the reason in the log, if the body can't be decoded. */
  static onReacive(message: Uint8Array, decode: (id: number, body: Uint8Array) => unknown): PackData | null {
    const frame = readPlain(message);
    if (!frame) return null;
    try {
      return { protocol: frame.id, data: decode(frame.id, frame.body) };
    } catch (error) {
      sayError('a message can not be decoded', frame.id, error);
      return null;
    }
  }

  onWriteStr(id: number, text: string): boolean {
    return this.write(id, text, StreamMgr.HEAD2, false);
  }
  onWriteStrEncrypt(id: number, text: string): boolean {
    return this.write(id, text, StreamMgr.HEAD2, true);
  }
  onWrite(id: number, bytes: Uint8Array): boolean {
    return this.write(id, bytes, StreamMgr.HEAD, false);
  }
  onWriteEncrypt(id: number, bytes: Uint8Array): boolean {
    return this.write(id, bytes, StreamMgr.HEAD, true);
  }

  /** Returns false and empties the buffer when the body is too long for a frame. */
  private write(id: number, body: Body, head: number, checked: boolean): boolean {
    const at = checked ? CHECKED_BODY : PLAIN_BODY;
    const buffer = this.buffer!.clear().skip(at);
    if (typeof body === 'string') buffer.writeUtf8(body);
    else buffer.writeBytes(body);
    const length = buffer.length - at;
    if (length > LONGEST_BODY) {
      sayError('a message is too long to be sent', id, length);
      buffer.clear();
      return false;
    }
    const frame = buffer.content;
    if (checked) headChecked(frame, head, id, length, StreamMgr.getSid());
    else headPlain(frame, head, id, length);
    return true;
  }

  onClear(): void {
    this.buffer?.clear();
  }

  onDestory(): void {
    this.buffer?.recover();
    this.buffer = null;
  }
}
