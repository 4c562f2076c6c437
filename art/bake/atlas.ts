import { type AtlasFile, type AtlasFrame, atlasAddress, atlasPicture } from '#formats/atlas';
import type { Sprite, Sprites } from '../draw/sprite';
import { type Svg, sheet } from '../draw/svg';
import type { Drawing } from '../make';
import { pack } from './pack';
import { type Smooth, smallPng } from './png';
import { type Pixels, render } from './render';

/** Transparent pixels between frames: texture filtering would otherwise blend neighbours at their edges. */
const GAP = 2;

/** A rendered sprite and the rectangle of it, in pixels, that goes into the atlas. */
interface Piece {
  pixels: Pixels;
  left: number;
  top: number;
  width: number;
  height: number;
}

function trim(pixels: Pixels): Piece {
  const { width, height, data } = pixels;
  let left = width;
  let top = height;
  let right = 0;
  let bottom = 0;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] < 3) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = y + 1;
    }
  }
  if (right <= left) return { pixels, left: 0, top: 0, width: 1, height: 1 };
  return { pixels, left, top, width: right - left, height: bottom - top };
}

/** A sprite's document, with its margin. */
export const spriteSheet = ({ width, height, room, art }: Sprite): Svg =>
  sheet(width + 2 * room, height + 2 * room, art, room, room);

async function piece({ stretches }: Sprite, svg: Svg, scale: number): Promise<Piece> {
  const pixels = await render(svg, scale);
  return stretches ? { pixels, left: 0, top: 0, width: pixels.width, height: pixels.height } : trim(pixels);
}

/**
 * Copies a piece into the atlas at x, y. Its edge pixels are repeated `spread` pixels outwards, so that a frame that the
 * game stretches blends with its own colour at the border.
 */
function copy(to: Pixels, from: Piece, x: number, y: number, spread: number): void {
  const [target, source] = [to, from.pixels].map(({ data }) => new Uint32Array(data.buffer, data.byteOffset));
  for (let row = -spread; row < from.height + spread; row++) {
    const fromRow = from.top + Math.max(0, Math.min(from.height - 1, row));
    for (let column = -spread; column < from.width + spread; column++) {
      const fromColumn = from.left + Math.max(0, Math.min(from.width - 1, column));
      target[(y + row) * to.width + x + column] = source[fromRow * from.pixels.width + fromColumn];
    }
  }
}

function frame(sprite: Sprite, { left, top, width, height }: Piece, x: number, y: number, scale: number): AtlasFrame {
  if (sprite.stretches) return [x, y, width, height];
  const room = sprite.room * scale;
  return [x, y, width, height, left - room, top - room, sprite.width * scale, sprite.height * scale];
}

/** Draws an atlas of sprites, with a document for each: the JSON file with their frames, and the PNG with all of them. */
export async function drawAtlas(sprites: Sprites, sheets: readonly Svg[], scale: number): Promise<Uint8Array[]> {
  const names = Object.keys(sprites);
  const looks = names.map((name, i) => `${sprites[name].stretches} ${sheets[i]}`);
  // Names with the same look share one place.
  const drawn = [...new Set(looks)].map(look => looks.indexOf(look));
  const pieces = await Promise.all(drawn.map(i => piece(sprites[names[i]], sheets[i], scale)));
  const boxes = pieces.map(({ width, height }) => ({ width: width + GAP, height: height + GAP }));
  const { width, height, spots } = pack(boxes);
  const big: Pixels = { width, height, data: new Uint8Array(width * height * 4) };
  const frames: AtlasFile['frames'] = {};
  const smooth: Smooth[] = [];
  for (const [n, { x, y }] of spots.entries()) {
    const { stretches } = sprites[names[drawn[n]]];
    copy(big, pieces[n], x + GAP / 2, y + GAP / 2, stretches ? GAP / 2 : 0);
    // With its edges.
    if (stretches) smooth.push({ x, y, ...boxes[n] });
  }
  for (const [i, name] of names.entries()) {
    const n = drawn.indexOf(looks.indexOf(looks[i]));
    frames[`${name}.png`] = frame(sprites[name], pieces[n], spots[n].x + GAP / 2, spots[n].y + GAP / 2, scale);
  }
  const content: AtlasFile = { scale, frames };
  return [Buffer.from(JSON.stringify(content)), await smallPng(big, smooth)];
}

export const atlasDrawing = (atlas: string, sprites: Sprites, scale: number) =>
  ({
    files: [
      { address: atlasAddress(atlas), pictures: Object.keys(sprites).map(name => `${name}.png`) },
      { address: atlasPicture(atlas) },
    ],
    job: 'drawAtlas',
    args: [sprites, Object.values(sprites).map(spriteSheet), scale],
  }) satisfies Drawing;
