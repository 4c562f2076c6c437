import { GameConst } from '#client/GameConst';
import { fromUtf8 } from '#engine';
import type { Message, PackData } from '../message';
import { StreamMgr } from '../StreamMgr';
import { completeResponse, type Reader } from './Reader';

/** Encodes message bodies as JSON. */
export class JsonParse implements Reader {
  newClazz(id: number): Message {
    return { protocol: id };
  }

  builder(): void {}

  /** Removes the message's `protocol`: the id is in the frame's header. */
  encode(id: number, message: Message): StreamMgr | null {
    delete message.protocol;
    const stream = new StreamMgr();
    const text = JSON.stringify(message);
    const written = GameConst.isEncrypt ? stream.onWriteStrEncrypt(id, text) : stream.onWriteStr(id, text);
    if (written) return stream;
    stream.onDestory();
    return null;
  }

  decode(message: Uint8Array): PackData | null {
    return StreamMgr.onReacive(message, (id, body) => this.decodeByProtocol(id, fromUtf8(body)));
  }

  decodeByProtocol(id: number, text: string): unknown {
    return completeResponse(id, JSON.parse(text));
  }
}
