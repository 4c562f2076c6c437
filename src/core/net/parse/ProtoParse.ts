import { GameConst } from '#client/GameConst';
import { schemaName } from '#formats/schemaName';
import { sayError } from '../../common/log';
import type { Message, PackData } from '../message';
import { StreamMgr } from '../StreamMgr';
import { completeResponse, type Reader } from './Reader';
import { readSchema, type Schema } from './schema';
import { decodeRecord, encodeRecord } from './wire';

interface Types {
  request?: string;
  response?: string;
}

/** Bodies as protocol buffers. Messages are named `<Name>_<id>` in the schema, requests with "Req_" in it. */
export class ProtoParse implements Reader {
  private m_pBuilder: Schema = new Map();
  private readonly m_pParseMap = new Map<number, Types>();

  get isEmpty(): boolean {
    return this.m_pParseMap.size === 0;
  }

  builder(text: string): void {
    this.m_pBuilder = readSchema(text);
    this.m_pParseMap.clear();
    for (const name of this.m_pBuilder.keys()) {
      const id = Number(name.split('_')[1] || Number.NaN);
      if (Number.isNaN(id)) continue;
      const types = this.m_pParseMap.get(id) ?? {};
      const slot = name.includes('Req_') ? 'request' : 'response';
      if (types[slot]) sayError(`协议号重复 ${id}`);
      types[slot] = name;
      this.m_pParseMap.set(id, types);
    }
  }

  newClazz(id: number): Message {
    return { protocol: id };
  }

  encode(id: number, { protocol, ...fields }: Message): StreamMgr | null {
    const type = this.m_pParseMap.get(id)?.request;
    if (!type) {
      sayError('the schema has no request', id);
      return null;
    }
    const stream = new StreamMgr();
    const named = Object.entries(fields).map(([name, value]) => [schemaName(name), value]);
    const body = encodeRecord(this.m_pBuilder, type, Object.fromEntries(named));
    if (GameConst.isEncrypt ? stream.onWriteEncrypt(id, body) : stream.onWrite(id, body)) return stream;
    stream.onDestory();
    return null;
  }

  decode(message: Uint8Array): PackData | null {
    return StreamMgr.onReacive(message, (id, body) => this.decodeByProtocol(id, body));
  }

  decodeByProtocol(id: number, body: Uint8Array): unknown {
    const type = this.m_pParseMap.get(id)?.response;
    return type && completeResponse(id, decodeRecord(this.m_pBuilder, type, body));
  }
}
