import { existsSync } from 'node:fs';
import { readdir, readFile, stat } from 'node:fs/promises';
import sharp, { type Sharp } from 'sharp';
import { PAGE_PICTURE_WIDTH, PAGE_WIDTH } from '#formats/activityPage';
import { packedAddress } from '#formats/atlas';
import { UserError } from '#formats/UserError';
import type { Sprite, Sprites } from './draw/sprite';
import type { Made } from './make';

interface Size {
  width: number;
  height: number;
}

/** Files by the plain address of the drawn ones whose place they take. */
export type Replacements = ReadonlyMap<string, Buffer>;

const IS_PICTURE = /\.(png|jpg)$/;

/** What the other files must be. Only their heads are checked. */
const FORMATS = [
  { files: /\.mp3$/, name: 'an MP3 sound', fits: isMp3 },
  { files: /\.l[hs]$/, name: 'a whole binary glTF model', fits: isGltf },
];

export async function readReplacements(folder = 'replacements'): Promise<Replacements> {
  const paths = existsSync(folder) ? await filesIn(folder) : [];
  return new Map(
    await Promise.all(paths.map(async path => [path.slice(folder.length + 1), await readFile(path)] as const)),
  );
}

/** Follows symbolic links. */
async function filesIn(folder: string): Promise<string[]> {
  const names = (await readdir(folder)).filter(name => !name.startsWith('.') && name !== 'README.md');
  const found = names.map(async name => {
    const path = `${folder}/${name}`;
    return (await stat(path)).isDirectory() ? filesIn(path) : [path];
  });
  return (await Promise.all(found)).flat();
}

/** Puts the replaced pictures of atlases in place of their drawings, `scale` pixels per stage unit. */
export async function replaceSprites(atlases: [string, Sprites][], files: Replacements, scale: number): Promise<void> {
  for (const [atlas, sprites] of atlases)
    for (const [name, sprite] of Object.entries(sprites)) {
      const address = packedAddress(atlas, `${name}.png`);
      const file = files.get(address);
      if (file) sprites[name] = { ...sprite, art: await embed(file, sprite, scale, address) };
    }
}

/** The picture as a drawing that fills the sprite and its margins, without distortion unless the game stretches it. */
async function embed(file: Uint8Array, sprite: Sprite, scale: number, address: string): Promise<string> {
  const { room, stretches } = sprite;
  const width = sprite.width + 2 * room;
  const height = sprite.height + 2 * room;
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const fit = stretches ? 'fill' : 'contain';
  const png = await read(address, file, picture =>
    picture
      .resize({ ...size, fit, background: '#0000' })
      .png()
      .toBuffer(),
  );
  const data = `data:image/png;base64,${png.toString('base64')}`;
  return `<image x="${-room}" y="${-room}" width="${width}" height="${height}" href="${data}"/>`;
}

/** A drawn file with other content. A picture may have more or fewer pixels. */
export async function replaceFile<T extends Made>(drawn: T, bytes: Buffer): Promise<T> {
  const { address, scale } = drawn;
  checkFormat(address, bytes);
  if (!IS_PICTURE.test(address)) return { ...drawn, bytes };
  const [own, former] = await Promise.all([read(address, bytes, sizeOf), sharp(drawn.bytes).metadata()]);
  return { ...drawn, bytes, scale: own.width / stageWidth(own, former, scale) };
}

/**
 * A replaced picture is as wide on the stage as the drawn one. That of an activity page may also be made for the page
 * alone, without what a low stage shows beside it.
 */
function stageWidth(own: Size, drawn: Size, scale = 1): number {
  const width = drawn.width / scale;
  if (width !== PAGE_PICTURE_WIDTH) return width;
  const widthAtSameHeight = (own.width / own.height) * (drawn.height / scale);
  return widthAtSameHeight < (PAGE_WIDTH + PAGE_PICTURE_WIDTH) / 2 ? PAGE_WIDTH : width;
}

function checkFormat(address: string, file: Buffer): void {
  const wrong = FORMATS.find(({ files, fits }) => files.test(address) && !fits(file));
  if (wrong) throw new UserError(`replacements/${address} must be ${wrong.name}`);
}

/** Begins with tags, or with a frame: eleven bits of 1, two for the version, and 01 for layer 3. */
function isMp3(file: Buffer): boolean {
  return file.toString('latin1', 0, 3) === 'ID3' || (file[0] === 0xff && (file[1] & 0b11100110) === 0b11100010);
}

/** Begins with "glTF", the version, and the length, which shows whether the end is missing. */
function isGltf(file: Buffer): boolean {
  return file.length >= 12 && file.toString('latin1', 0, 4) === 'glTF' && file.readUInt32LE(8) <= file.length;
}

async function sizeOf(picture: Sharp): Promise<Size> {
  const { format, width, height } = await picture.metadata();
  if (format !== 'png' && format !== 'jpeg') throw new Error(`is ${format}`);
  // Reads all of it: the header of half a file is whole.
  await picture.stats();
  return { width, height };
}

async function read<T>(address: string, file: Uint8Array, run: (picture: Sharp) => Promise<T>): Promise<T> {
  try {
    return await run(sharp(file));
  } catch (reason) {
    throw new UserError(`replacements/${address} must be a PNG or JPEG picture: ${(reason as Error).message}`);
  }
}

/** Throws for a file that replaces nothing: its name is misspelt, or the game no longer has the original. */
export function checkReplacements(files: Replacements, addresses: Iterable<string>): void {
  const known = new Set(addresses);
  const wrong = [...files.keys()].filter(address => !known.has(address));
  if (!wrong.length) return;
  const lines = wrong.map(address => `  replacements/${address}`);
  throw new UserError(`The game has no files of these addresses (replacements/README.md):\n${lines.join('\n')}`);
}
