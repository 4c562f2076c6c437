import { randomUUID } from 'node:crypto';
import { rmSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { Art } from './Art';
import { Workers } from './Workers';

test('what failed while memory was short can be drawn later', async () => {
  const art = await Art.open();
  const file = { address: 'flag.png', key: randomUUID() };
  const short = new Error('its process ended');
  const work = vi.spyOn(Workers.prototype, 'do').mockRejectedValueOnce(short);
  await expect(art.draw(file)).rejects.toBe(short);
  work.mockResolvedValueOnce({ drawings: [{ files: [file] }] }).mockRejectedValueOnce(short);
  await expect(art.draw(file)).rejects.toBe(short);
  work.mockResolvedValueOnce(['picture']);
  expect(await art.draw(file)).toBe('picture');
  rmSync(`.cache/art/${file.key}`);
});
