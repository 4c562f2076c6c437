import { mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { atlasDrawing, drawAtlas } from './bake/atlas';
import { sprite } from './draw/sprite';
import { rect } from './draw/svg';
import { CACHED_MODELS } from './models/catalogue';
import { checkReplacements, readReplacements, replaceFile, replaceSprites } from './replace';
import { encode } from './sounds/mp3';

const picture = (width: number, height: number, background: string) =>
  sharp({ create: { width, height, channels: 4, background } })
    .png()
    .toBuffer();

test('a replaced picture of another pixel size keeps its width on the stage', async () => {
  const drawn = { address: 'res/bg.jpg', bytes: await picture(1500, 100, '#f00'), scale: 2 };
  expect(await replaceFile(drawn, await picture(3000, 200, '#0f0'))).toMatchObject({ scale: 4 });
});

test.each([
  ['made for the whole picture', 1960, 980],
  ['made for the page alone', 1125, 750],
])('a replaced picture of an activity page, %s, is not stretched', async (_, pixels, width) => {
  const address = 'res/header.jpg';
  const drawn = { address, bytes: await picture(1470, 420, '#f00'), scale: 1.5 };
  const height = Math.round((pixels / width) * 280);
  const { scale } = await replaceFile(drawn, await picture(pixels, height, '#0f0'));
  expect(pixels / scale).toBeCloseTo(width);
});

// Windows lets only administrators and developers make such links.
test.skipIf(process.platform === 'win32')('files behind symbolic links are found', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'replacements-'));
  await mkdir(`${folder}/own`);
  await writeFile(`${folder}/own/a.png`, 'picture');
  await mkdir(`${folder}/given`);
  await symlink(`${folder}/own`, `${folder}/given/res`);
  await symlink(`${folder}/own/a.png`, `${folder}/given/b.png`);
  expect([...(await readReplacements(`${folder}/given`)).keys()].sort()).toEqual(['b.png', 'res/a.png']);
  await rm(folder, { recursive: true });
});

test('a replaced picture of an atlas fills the box of the drawn one with its margins', async () => {
  const drawn = { ...sprite(20, 10, rect(0, 0, 20, 10, 0, { fill: '#ff0000' })), room: 2 };
  const sprites = { flag: drawn, other: drawn };
  // Four times as fine, and taller than the box of 24 x 14 units.
  await replaceSprites([['ui', sprites]], new Map([['pack/ui/flag.png', await picture(96, 112, '#00ff00')]]), 1);
  const [atlas, image] = await drawAtlas(...atlasDrawing('ui', sprites, 1).args);
  const { 'flag.png': flag, 'other.png': other } = JSON.parse(String(atlas)).frames;
  expect(flag.slice(2)).toEqual([12, 14, 4, -2, 20, 10]);
  expect(other.slice(2)).toEqual([20, 10, 0, 0, 20, 10]);
  const at = sharp(image).extract({ left: flag[0] + 6, top: flag[1] + 7, width: 1, height: 1 });
  expect([...(await at.ensureAlpha().raw().toBuffer())]).toEqual([0, 255, 0, 255]);
});

test('a replacement with a wrong address, or without a whole picture in it, is named', async () => {
  const noise = { type: 'gaussian', mean: 128, sigma: 30 } as const;
  const create = { width: 64, height: 64, channels: 3, background: '#000', noise } as const;
  const [png, jpeg] = await Promise.all([sharp({ create }).png().toBuffer(), sharp({ create }).jpeg().toBuffer()]);
  const drawn = { address: 'res/logo.png', bytes: png };
  for (const bytes of [Buffer.from('no picture'), ...[png, jpeg].map(whole => whole.subarray(0, whole.length / 2))]) {
    const files = new Map([['res/logo.png', bytes]]);
    expect(() => checkReplacements(files, ['res/logo.png'])).not.toThrow();
    expect(() => checkReplacements(files, ['res/lgo.png'])).toThrow('replacements/res/logo.png');
    await expect(replaceFile(drawn, bytes)).rejects.toThrow('replacements/res/logo.png must be a PNG or JPEG');
  }
});

test('a replaced sound or model that players could not load is named', async () => {
  const sound = Buffer.from(await encode([new Float32Array(2000)]));
  const model = Buffer.from(CACHED_MODELS['res/assets/model3d/hero/h21.lh']());
  const page = Buffer.from('<html>404 Not Found</html>');
  const check = (address: string, bytes: Buffer) => replaceFile({ address, bytes: Buffer.alloc(0) }, bytes);
  for (const bytes of [sound, Buffer.concat([Buffer.from('ID3'), sound])])
    await expect(check('res/hit.mp3', bytes)).resolves.toMatchObject({ bytes });
  await expect(check('res/h21.lh', model)).resolves.toMatchObject({ bytes: model });
  for (const bytes of [page, model, Buffer.alloc(0)])
    await expect(check('res/hit.mp3', bytes)).rejects.toThrow('replacements/res/hit.mp3 must be an MP3');
  for (const bytes of [page, sound, Buffer.alloc(0), model.subarray(0, -1)])
    for (const address of ['res/h21.lh', 'res/battle.ls'])
      await expect(check(address, bytes)).rejects.toThrow(`replacements/${address} must be a whole binary glTF`);
});
