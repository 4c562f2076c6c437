import { expect, test } from 'vitest';
import { CHECKED_BODY, headChecked, headPlain, JSON_HEAD, PLAIN_BODY, readChecked, readPlain } from './frame';

const hex = (bytes: Uint8Array): string => Buffer.from(bytes).toString('hex').toUpperCase();

function framed(space: number, head: (frame: Uint8Array) => void): Uint8Array {
  const frame = new Uint8Array(space + 2);
  frame.set([0x7b, 0x7d], space);
  head(frame);
  return frame;
}

test('a heartbeat, byte for byte', () => {
  const checked = framed(CHECKED_BODY, frame => headChecked(frame, JSON_HEAD, 107001, 2, 5));
  expect(hex(checked)).toBe('018B050005000600 01A1F97B7D'.replace(' ', ''));
  const plain = framed(PLAIN_BODY, frame => headPlain(frame, JSON_HEAD, 107001, 2));
  expect(hex(plain)).toBe('01000600 01A1F97B7D'.replace(' ', ''));
  expect(readPlain(plain)).toEqual({ id: 107001, body: Uint8Array.of(0x7b, 0x7d) });
  expect(readChecked(checked)).toMatchObject({ id: 107001, sequence: 5 });
});

test('a changed or cut frame is refused', () => {
  const frame = framed(CHECKED_BODY, bytes => headChecked(bytes, JSON_HEAD, 107001, 2, 5));
  for (let i = 1; i < frame.length; i++) {
    const changed = frame.slice();
    changed[i] ^= 0x10;
    expect(readChecked(changed)).toBeNull();
  }
  expect(readChecked(frame.subarray(0, -1))).toBeNull();
  expect(readPlain(frame.subarray(0, 6))).toBeNull();
});
