import protobuf from 'protobufjs';
import { JSON_HEAD, PROTO_HEAD } from '#formats/frame';
import { MESSAGES, typeName, writeSchema } from '#formats/schema';
import { schemaName } from '#formats/schemaName';

/** One of the two forms in which bodies travel. */
export interface Encoding {
  /** The first byte of its frames. */
  head: number;
  /** The body of a request. Throws for bytes that are none. */
  decode(id: number, bytes: Uint8Array): unknown;
  /** The bytes of a reply or push. */
  encode(id: number, body: object): Uint8Array;
}

export const json: Encoding = {
  head: JSON_HEAD,
  decode: (_id, bytes) => JSON.parse(Buffer.from(bytes).toString()),
  encode: (_id, body) => Buffer.from(JSON.stringify(body)),
};

/** Written at once, so that a fault in a description stops the server's start. */
const SCHEMA = writeSchema();
let types: protobuf.Root | undefined;

function typeOf(name: string): protobuf.Type {
  types ??= protobuf.parse(SCHEMA, { keepCase: true }).root;
  return types.lookupType(name);
}

/** By a library and not by the client's own codec, so that the client meets an independent peer. */
export const protocolBuffers: Encoding = {
  head: PROTO_HEAD,
  decode(id, bytes) {
    const fields = MESSAGES[id]?.request;
    if (!fields) return {};
    const type = typeOf(typeName(id, 'request'));
    const values = type.toObject(type.decode(bytes), { longs: Number });
    return Object.fromEntries(Object.keys(fields).map(name => [name, values[schemaName(name)]]));
  },
  encode(id, body) {
    const type = typeOf(typeName(id, 'response'));
    return type.encode(type.fromObject(body)).finish();
  },
};
