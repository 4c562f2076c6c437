import { expect, test } from 'vitest';
import { FRAMES } from '#formats/kit';
import { checkLetters } from './bake/fonts';
import { text } from './draw/text';
import { drawAllSvg } from './make';

test('every picture is drawn once, and the fonts hold all that is written on them', () => {
  const { atlases, loose } = drawAllSvg();
  const addresses = loose.map(({ address }) => address);
  expect(new Set(addresses).size).toBe(addresses.length);
  checkLetters();

  // Half pixels at the edge of a frame that stretches would show as a seam.
  const uneven = atlases.flatMap(([atlas, sprites]) =>
    Object.entries(sprites)
      .filter(([, { stretches, width, height }]) => stretches && (width % 2 || height % 2))
      .map(([name]) => `${atlas}/${name}`),
  );
  expect(uneven).toEqual([]);
});

test('the borders of a nine-slice frame leave a middle to stretch', () => {
  for (const [name, { width, height, slice }] of Object.entries(FRAMES)) {
    const [top, right, bottom, left] = slice;
    expect(width - left - right, name).toBeGreaterThan(0);
    expect(height - top - bottom, name).toBeGreaterThan(0);
  }
});

test('a character that no font holds stops the baking', () => {
  text(0, 0, '龘', { face: 'serif' });
  expect(checkLetters).toThrow('serif.otf lacks "龘"');
});
