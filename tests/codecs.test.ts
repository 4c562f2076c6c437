import { expect, test } from 'vitest';
import { ProtoParse } from '#core/net/parse/ProtoParse';
import { ProtoDef } from '#enums/ProtoDef';
import { readChecked } from '#formats/frame';
import { type Fields, type FieldType, isList } from '#formats/messages/describe';
import { MESSAGES, writeSchema } from '#formats/schema';
import { protocolBuffers } from '../server/game/encodings';

/** A body with every field, each with a value of its own: negative, beyond 32 bits, and beyond ASCII. */
function sample(fields: Fields): Record<string, unknown> {
  const value = (type: FieldType, n: number): unknown =>
    typeof type === 'string'
      ? { int32: -n, int64: 2 ** 52 + n, bool: true, string: `石${n}` }[type]
      : sample(type.fields);
  const entries = Object.entries(fields).map(([name, field]) => {
    const [number, type] = field;
    return [name, isList(field) ? [value(type, number), value(type, number + 300)] : value(type, number)];
  });
  return Object.fromEntries(entries);
}

test('every message passes unchanged between the client’s codec and the server’s library', () => {
  const client = new ProtoParse();
  client.builder(writeSchema());
  for (const [key, { request, response } = {}] of Object.entries(MESSAGES)) {
    const id = Number(key);
    if (request) {
      const { body } = readChecked(client.encode(id, sample(request))!.buffer!.content)!;
      expect(protocolBuffers.decode(id, body), `request ${ProtoDef[id]}`).toEqual(sample(request));
    }
    if (response) {
      const body = protocolBuffers.encode(id, sample(response));
      expect(client.decodeByProtocol(id, body), `response ${ProtoDef[id]}`).toEqual(sample(response));
    }
  }
});
