import { expect, test } from 'vitest';
import { decodeInParts } from './decodeInParts';

test('a frame of a free bitrate, which does not tell its length, ends the reading', async () => {
  const tag = [0x49, 0x44, 0x33, 4, 0, 0, 0, 0, 0, 0];
  const file = Uint8Array.from([...tag, 0xff, 0xfb, 0x00, 0, ...Array(400).fill(0)]);
  await expect(decodeInParts({} as BaseAudioContext, file.buffer)).rejects.toThrow('without a length');
});
