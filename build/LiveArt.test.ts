import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { Art } from '../art/Art';
import { LiveArt } from './LiveArt';
import { publishedName } from './publish';

test('what a page asks for comes under its name in the tables, and after a fault its request ends', async () => {
  const site = mkdtempSync(join(tmpdir(), 'site-'));
  const art = new LiveArt(site);
  const files = await art.list();
  const [atlas, picture] = ['atlas', 'png'].map(ending =>
    publishedName(files.find(({ address }) => address === `res/atlas/pack/rank.${ending}`)!),
  );
  const frames = () => JSON.parse(readFileSync(join(site, atlas), 'utf8')).frames;
  await Promise.all([art.draw(atlas), art.draw(picture), art.draw(picture)]);
  expect(frames()).toHaveProperty(['lens.png']);
  expect(readFileSync(join(site, picture), 'latin1').slice(1, 4)).toBe('PNG');
  // Somebody tidies up.
  rmSync(site, { recursive: true });
  await art.draw(atlas);
  expect(frames()).toHaveProperty(['lens.png']);

  vi.spyOn(Art.prototype, 'draw').mockRejectedValue(new Error('no such icon'));
  const print = vi.spyOn(console, 'error').mockImplementation(() => {});
  await Promise.all([art.draw(atlas), art.draw(picture)]);
  // Once for both files of the atlas. The renderer's faults name no picture.
  expect(print.mock.calls).toEqual([[expect.stringContaining('pack/rank.'), new Error('no such icon')]]);
  rmSync(site, { recursive: true });
});
