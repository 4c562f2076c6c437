import sharp from 'sharp';
import type { Pixels } from './render';

const raw = ({ data, width, height }: Pixels) => sharp(data, { raw: { width, height, channels: 4 } });

/** Root mean square colour difference, 0 to 255, weighted by opacity. Pixels transparent in both do not count. */
async function difference(pixels: Pixels, png: Buffer): Promise<number> {
  const other = await sharp(png).ensureAlpha().raw().toBuffer();
  const { data } = pixels;
  let sum = 0;
  let seen = 0;
  for (let i = 0; i < data.length; i += 4) {
    if (!data[i + 3] && !other[i + 3]) continue;
    seen++;
    for (let k = i; k < i + 3; k++) sum += (data[k] * data[i + 3] - other[k] * other[i + 3]) ** 2 / 255 ** 2;
  }
  return Math.sqrt(sum / (3 * Math.max(1, seen)));
}

/** Above this difference, a palette of 256 colours shows banding or dithering noise. */
const MAX_PALETTE_DIFFERENCE = 4;
/** Channel values are rounded to multiples of this: gradients still look smooth, and compress much better. */
const CHANNEL_STEP = 3;

const rounded = ({ data, ...size }: Pixels): Pixels => ({
  ...size,
  data: data.map(value => Math.min(255, Math.round(value / CHANNEL_STEP) * CHANNEL_STEP)),
});

/** A part of a picture that the game stretches. There, the dithering of a palette would turn into streaks. */
export interface Smooth {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Copies parts of one picture over another of the same size. */
function restore(to: Uint8Array, { data, width: across }: Pixels, parts: readonly Smooth[]): void {
  for (const { x, y, width, height } of parts)
    for (let row = y; row < y + height; row++) {
      const start = (row * across + x) * 4;
      to.set(data.subarray(start, start + width * 4), start);
    }
}

/**
 * The smallest PNG without visible loss: 256 colours where that is good enough, but in smooth parts, and where it is not,
 * full colour with rounded channels.
 */
export async function smallPng(pixels: Pixels, smooth: readonly Smooth[] = []): Promise<Buffer> {
  const few = await raw(pixels)
    .png({ palette: true, colours: 256, dither: 0.4, effort: 6, compressionLevel: 9 })
    .toBuffer();
  const isGood = (await difference(pixels, few)) <= MAX_PALETTE_DIFFERENCE;
  if (isGood && !smooth.length) return few;
  const many = rounded(pixels);
  const pictures = [many];
  if (isGood) {
    const mixed = new Uint8Array(await sharp(few).ensureAlpha().raw().toBuffer());
    restore(mixed, many, smooth);
    pictures.push({ ...many, data: mixed });
  }
  const tries = pictures.map(picture => raw(picture).png({ compressionLevel: 9 }).toBuffer());
  return (await Promise.all(tries)).reduce((best, one) => (one.length < best.length ? one : best));
}

/**
 * Drops the alpha channel, so only for opaque pictures. A fine one has more pixels than the stage has units: there nobody
 * sees that four of them share their hue.
 */
export const smallJpeg = (pixels: Pixels, quality: number, isFine = false): Promise<Buffer> =>
  raw(pixels)
    .removeAlpha()
    .jpeg({ quality, mozjpeg: true, chromaSubsampling: isFine ? '4:2:0' : '4:4:4' })
    .toBuffer();
