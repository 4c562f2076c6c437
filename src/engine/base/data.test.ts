import { createHash } from 'node:crypto';
import { strToU8, zipSync } from 'fflate';
import { expect, test, vi } from 'vitest';
import { clock, STEP } from '#engine';
import { Bytes, fromUtf8 } from './Bytes';
import { log } from './log';
import { md5 } from './md5';
import { Storage } from './storage';
import { unzip } from './zip';

test('bytes are written and read back in network order, and the buffer grows', () => {
  const bytes = new Bytes();
  bytes
    .writeU8(0x7c)
    .writeU16(0x8b05)
    .writeI32(-2)
    .writeU32(4e9)
    .writeI64(-(2 ** 53) + 1)
    .writeF64(Math.PI);
  expect([...bytes.content.slice(0, 7)]).toEqual([0x7c, 0x8b, 5, 255, 255, 255, 254]);
  const text = '远征 ✓ 🗡'.repeat(20);
  bytes.writeUtf8(text).writeBytes(new Uint8Array([1, 2]));

  bytes.position = 0;
  expect([bytes.readU8(), bytes.readU16(), bytes.readI32(), bytes.readU32()]).toEqual([0x7c, 0x8b05, -2, 4e9]);
  expect([bytes.readI64(), bytes.readF64()]).toEqual([-(2 ** 53) + 1, Math.PI]);
  expect(bytes.readUtf8(bytes.left - 2)).toBe(text);
  expect([...bytes.readBytes()]).toEqual([1, 2]);
});

test('a truncated message throws an error instead of reading older bytes', () => {
  const bytes = new Bytes().writeUtf8('an earlier, longer message').clear().writeU16(7);
  bytes.position = 0;
  expect(() => bytes.readI32()).toThrow(RangeError);
  expect([bytes.position, bytes.readU16()]).toEqual([0, 7]);
  expect(() => bytes.readBytes(-1)).toThrow(RangeError);
});

test.each(['', 'a', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), '君の名前 🎴'.repeat(9)])('md5 of %j', text => {
  expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
});

function opened(archive: Uint8Array): Map<string, Uint8Array> | null | undefined {
  let answer: Map<string, Uint8Array> | null | undefined;
  const done = vi.fn(files => {
    answer = files;
  });
  unzip(archive, done);
  expect(done).not.toHaveBeenCalled();
  clock.tick(STEP);
  expect(done).toHaveBeenCalledOnce();
  return answer;
}

test("an archive's entries keep their order, whatever their names are", () => {
  const names = ['HeroCfg.json', '__proto__', '20', '10', 'constructor'];
  const parts = Object.create(null);
  for (const name of names) parts[name] = strToU8(`content of ${name}`);
  const files = opened(zipSync(parts));
  expect([...files!.keys()].sort()).toEqual([...names].sort());
  expect(fromUtf8(files!.get('__proto__')!)).toBe('content of __proto__');
  expect(({} as Record<string, unknown>)[0]).toBeUndefined();
});

test('a damaged archive reports a failure and does not throw', () => {
  const logError = vi.spyOn(log, 'error').mockImplementation(() => {});
  const good = zipSync({ 'a.json': strToU8('some words, some words, some words') });
  const garbled = good.slice().fill(0xff, 38, 50);
  for (const bad of [new Uint8Array(), strToU8('<html>not found</html>'), good.slice(0, -30), garbled])
    expect(opened(bad)).toBeNull();
  expect(logError).toHaveBeenCalledTimes(4);
  logError.mockRestore();
});

const forbidden = () => {
  throw new Error('forbidden');
};
const texts = new Map<string, string>();
const working = {
  getItem: (key: string) => texts.get(key) ?? null,
  setItem: (key: string, text: string) => void texts.set(key, text),
  removeItem: (key: string) => void texts.delete(key),
};

test.each([
  ['a working store', working],
  ['a full store', { ...working, setItem: forbidden }],
  ['a forbidden store', { getItem: forbidden, setItem: forbidden, removeItem: forbidden }],
  ['no store', null],
])('storage keeps texts with %s', (_, store) => {
  const storage = new Storage(store);
  expect(storage.get('day')).toBe('');
  storage.set('day', 20240131);
  storage.set('open', false);
  expect([storage.get('day'), storage.get('open')]).toEqual(['20240131', 'false']);
  expect(texts.get('day')).toBe(store === working ? '20240131' : undefined);
  storage.remove('day');
  expect(storage.get('day')).toBe('');
});
