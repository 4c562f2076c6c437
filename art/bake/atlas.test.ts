import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { AtlasFile, AtlasFrame } from '#formats/atlas';
import { type Sprites, sprite } from '../draw/sprite';
import { rect } from '../draw/svg';
import { atlasDrawing, drawAtlas } from './atlas';

const box = (x: number, y: number, w: number, h: number, fill: string) => rect(x, y, w, h, 0, { fill });

test('atlas frames hold the trimmed area, its offset and the full size of each sprite', async () => {
  const sprites: Sprites = {
    // 20 x 10 with transparent edges around a red field.
    cut: sprite(20, 10, box(4, 2, 8, 6, '#ff0000')),
    twin: sprite(20, 10, box(4, 2, 8, 6, '#ff0000')),
    // An ornament reaches 6 above the size.
    crest: sprite(10, 10, box(0, -6, 10, 16, '#00ff00'), 8),
    // A stretched frame keeps its transparent edges, and its border pixels are repeated around it.
    frame: { ...sprite(8, 8, box(0, 2, 8, 6, '#0000ff')), stretches: true },
  };
  const { files, args } = atlasDrawing('test/small', sprites, 1.5);
  expect(files.map(({ address }) => address)).toEqual([
    'res/atlas/pack/test/small.atlas',
    'res/atlas/pack/test/small.png',
  ]);
  const [atlas, image] = await drawAtlas(...args);
  const { frames, scale }: AtlasFile = JSON.parse(String(atlas));
  expect(scale).toBe(1.5);
  expect(frames['cut.png'].slice(2)).toEqual([12, 9, 6, 3, 30, 15]);
  expect(frames['twin.png']).toEqual(frames['cut.png']);
  expect(frames['crest.png'].slice(2)).toEqual([15, 24, 0, -9, 15, 15]);
  expect(frames['frame.png'].slice(2)).toEqual([12, 12]);

  const { data, info } = await sharp(image).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const at = ([x, y]: AtlasFrame, dx: number, dy: number) => {
    const i = ((y + dy) * info.width + x + dx) * 4;
    return [...data.subarray(i, i + 4)];
  };
  expect(at(frames['cut.png'], 0, 0)).toEqual([255, 0, 0, 255]);
  expect(at(frames['cut.png'], -1, 0)[3]).toBe(0);
  expect(at(frames['crest.png'], 14, 23)).toEqual([0, 255, 0, 255]);
  expect(at(frames['frame.png'], 0, 0)[3]).toBe(0);
  expect(at(frames['frame.png'], 12, 12)).toEqual([0, 0, 255, 255]);
});
