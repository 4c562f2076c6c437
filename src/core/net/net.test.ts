import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { ProtoDef } from '#enums/ProtoDef';
import { headPlain, JSON_HEAD, PLAIN_BODY, readChecked } from '#formats/frame';
import { AModel } from '../base/Model';
import { ByteArray } from './ByteArray';
import { JsonParse } from './parse/JsonParse';
import { ProtoParse } from './parse/ProtoParse';
import { ServiceBuilder } from './ServiceBuilder';
import { StreamMgr } from './StreamMgr';

/** What the server sends: a plain frame with the body given. */
function answer(id: number, body: Uint8Array | string): Uint8Array {
  const bytes = typeof body === 'string' ? new TextEncoder().encode(body) : body;
  const frame = new Uint8Array(PLAIN_BODY + bytes.length);
  frame.set(bytes, PLAIN_BODY);
  headPlain(frame, JSON_HEAD, id, bytes.length);
  return frame;
}

beforeEach(() => {
  StreamMgr.resetSid();
  GameConst.isEncrypt = true;
});

afterEach(() => vi.restoreAllMocks());

test('a request is framed byte for byte, and its record loses the id', () => {
  for (let i = 0; i < 4; i++) StreamMgr.getSid();
  const message = { protocol: 107001 };
  const stream = new JsonParse().encode(107001, message)!;
  expect(Buffer.from(stream.buffer!.content).toString('hex')).toBe('018b050005000600' + '01a1f97b7d');
  expect(message).toEqual({});
});

test('sequence numbers wrap around and skip 0, and unchecked frames have none', () => {
  const taken = Array.from({ length: 32768 }, () => StreamMgr.getSid());
  expect([taken[0], taken[32766], taken[32767]]).toEqual([1, 32767, 1]);
  GameConst.isEncrypt = false;
  new JsonParse().encode(107001, {});
  expect(StreamMgr.getSid()).toBe(2);
});

test('a body that exceeds the length field is refused without using a sequence number', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const reader = new JsonParse();
  expect(reader.encode(109001, { chatData: '石'.repeat(22_000) })).toBeNull();
  const next = reader.encode(109001, { chatData: '石'.repeat(21_000) })!;
  expect(readChecked(next.buffer!.content)).toMatchObject({ id: 109001, sequence: 1 });
});

test('frames reuse one buffer', () => {
  const reader = new JsonParse();
  const first = reader.encode(107001, {})!;
  const { buffer } = first;
  first.onDestory();
  expect(reader.encode(107001, {})!.buffer).toBe(buffer);
  expect(ByteArray.create()).not.toBe(buffer);
});

test.each(['', '{', '{"a":1'])('a body that is no JSON (%s) is dropped, and logged with its id', body => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(new JsonParse().decode(answer(101001, body))).toBeNull();
  expect(logged).toHaveBeenCalledExactlyOnceWith(expect.any(String), 101001, expect.any(SyntaxError));
});

test.each<[string, ProtoDef, string, object]>([
  ['an absent list', ProtoDef.onTotemListReq, '{}', { totems: [] }],
  ['null for a list', ProtoDef.onTotemListReq, '{"totems":null}', { totems: [] }],
  ['an empty list as a record', ProtoDef.onTotemListReq, '{"totems":{}}', { totems: [] }],
  ['a number in a listed record', ProtoDef.onPropertyUpdate, '{"pro":[{"id":6}]}', { pro: [{ id: 6, num: 0 }] }],
  [
    'a record without its list',
    ProtoDef.SendActiveTaskResp,
    '{"msgActiveTask":{"id":6}}',
    { msgActiveTask: [{ id: 6, num: 0, state: 0 }] },
  ],
  ['an absent record', ProtoDef.RecSmeltRewResp, '{}', { type: 0, msgCheckReward: { check: 0, state: 0 } }],
  ['absent optional fields', ProtoDef.FitFrameResp, '{"showFrame":0,"msgFrame":null}', { showFrame: 0 }],
  ['a 64-bit number as text', ProtoDef.onChatServerRed, '{"rid":"4503599627370497"}', { rid: 2 ** 52 + 1 }],
  ['one beyond exact numbers', ProtoDef.onChatServerRed, '{"rid":"9007199254740993"}', { rid: '9007199254740993' }],
  ['a text that is no number', ProtoDef.onChatServerRed, '{"rid":"__proto__"}', { rid: 0 }],
  ['an undescribed field', ProtoDef.onAnswerOver, '{"a":null}', { a: null }],
])('a sparse JSON body is completed: %s', (_, id, body, data) => {
  expect(new JsonParse().decode(answer(id, body))).toStrictEqual({ protocol: id, data });
});

const SCHEMA = `
message PropertyPro { int32 id = 1; int64 num = 2; }
message RoleInfoReq_101002 { int64 rid = 1; repeated int32 ids = 2; repeated PropertyPro pro = 3; }
message RoleInfoResp_101002 { int64 rid = 1; string nick = 2; repeated PropertyPro pro = 5; bool firstRename = 15; repeated int32 guide = 12; }
`;

test('protocol buffers are written and read back, including negative and large numbers', () => {
  const reader = new ProtoParse();
  reader.builder(SCHEMA);
  const sent = reader.encode(101002, { rid: 2 ** 52 + 1, ids: [-1, 300], pro: [{ id: 6, num: 5 }] })!;
  const body = Buffer.from(readChecked(sent.buffer!.content)!.body).toString('hex');
  expect(body).toBe('0881808080808080081' + '0ffffffffffffffffff0110ac021a0408061005');
  const reply = Buffer.from('08b9609206e79fb3e6a5a02a0408061005' + '7801' + '620301ac02', 'hex');
  // Field 2 is the nick: tag 0x12.
  reply[3] = 0x12;
  const read = reader.decode(answer(101002, reply));
  expect(read).toMatchObject({
    protocol: 101002,
    data: { rid: 12345, nick: '石楠', pro: [{ id: 6, num: 5 }], firstRename: true, guide: [1, 300] },
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(reader.decode(answer(101002, reply.subarray(0, 7)))).toBeNull();
});

test("the model's handler runs before the callbacks; a callback ends with its target", () => {
  const calls: string[] = [];
  class TestModel extends AModel {
    static onRoleInfo(body: { rid: number }): void {
      calls.push(`model ${body?.rid}`);
    }
  }
  TestModel.addProto(ProtoDef.onRoleInfo);
  const first = { hashCode: -1 };
  const second = { hashCode: -2 };
  const send = (target: { hashCode: number }, name: string) =>
    ServiceBuilder.sendMessage({ protocol: ProtoDef.onRoleInfo }, () => calls.push(name), target);
  send(first, 'replaced');
  send(second, 'second');
  send(first, 'first');
  ServiceBuilder.notifyModel(ProtoDef.onRoleInfo, { rid: 7 });
  expect(calls.splice(0)).toEqual(['model 7', 'first', 'second']);
  ServiceBuilder.removeProxy(first);
  ServiceBuilder.notifyModel(ProtoDef.onRoleInfo);
  expect(calls).toEqual(['model 0', 'second']);
});
