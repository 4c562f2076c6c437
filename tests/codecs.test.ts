import { expect, test } from 'vitest';
import { JsonParse } from '#core/net/parse/JsonParse';
import { ProtoParse } from '#core/net/parse/ProtoParse';
import { ProtoDef } from '#enums/ProtoDef';
import { readChecked } from '#formats/frame';
import { type Fields, type FieldType, isList, isOptional } from '#formats/messages/describe';
import { MESSAGES, writeSchema } from '#formats/schema';
import { writeResponse } from '../server/game/bodies';
import { json, protocolBuffers } from '../server/game/encodings';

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

/** A body whose fields are all 0, false, "" or empty. */
function blank(fields: Fields): Record<string, unknown> {
  const value = (type: FieldType): unknown =>
    typeof type === 'string' ? { int32: 0, int64: 0, bool: false, string: '' }[type] : blank(type.fields);
  const required = Object.entries(fields).filter(([, field]) => !isOptional(field));
  return Object.fromEntries(required.map(([name, field]) => [name, isList(field) ? [] : value(field[1])]));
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

test('the client restores the empty fields that the server leaves out, in both encodings', () => {
  const client = new ProtoParse();
  client.builder(writeSchema());
  for (const [key, { response } = {}] of Object.entries(MESSAGES)) {
    if (!response) continue;
    const id = Number(key);
    const sent = writeResponse(id, blank(response));
    expect(sent, `response ${ProtoDef[id]}`).toEqual({});
    const received = [
      client.decodeByProtocol(id, protocolBuffers.encode(id, sent)),
      new JsonParse().decodeByProtocol(id, json.encode(id, sent).toString()),
    ];
    expect(received, `response ${ProtoDef[id]}`).toEqual([blank(response), blank(response)]);
  }
});
