import { GameConst } from '#client/GameConst';
import { fromUtf8 } from '#engine';
import type { Message, PackData } from '../message';
import { StreamMgr } from '../StreamMgr';
import type { Reader } from './Reader';

/** Bodies as JSON texts. */
export class JsonParse implements Reader {
  newClazz(id: number): Message {
    return { protocol: id };
  }

  builder(): void {}

  /** The message loses its `protocol`: the id travels in the frame. */
  encode(id: number, message: Message): StreamMgr | null {
    delete message.protocol;
    const stream = new StreamMgr();
    const text = JSON.stringify(message);
    const written = GameConst.isEncrypt ? stream.onWriteStrEncrypt(id, text) : stream.onWriteStr(id, text);
    if (written) return stream;
    stream.onDestory();
    return null;
  }

  decode(frame: Uint8Array): PackData | null {
    const stream = new StreamMgr();
    try {
      if (!stream.onReacive(frame)) return null;
      return {
        protocol: stream.protocol,
        data: this.decodeByProtocol(stream.protocol, fromUtf8(stream.buffer!.content)),
      };
    } catch {
      return null;
    } finally {
      stream.onDestory();
    }
  }

  decodeByProtocol(_id: number, text: string): unknown {
    return JSON.parse(text);
  }
}
