import sharp from 'sharp';
import { expect, test } from 'vitest';
import { isCutOff } from './isCutOff';

test.each(['png', 'jpeg'] as const)('a %s is cut off without its end, but not with notes behind it', async format => {
  const noise = { type: 'gaussian', mean: 128, sigma: 30 } as const;
  const picture = sharp({ create: { width: 40, height: 40, channels: 3, background: '#000', noise } });
  const file = Uint8Array.from(await picture.toFormat(format).toBuffer());
  const withNotes = Uint8Array.from([...file, 0, 1, 2]);
  const cut = [0.5, 0.99].map(part => file.slice(0, file.length * part));
  expect([file, withNotes, ...cut].map(({ buffer }) => isCutOff(buffer))).toEqual([false, false, true, true]);
});
