import sharp from 'sharp';
import type { Pixels } from './render';

const raw = ({ data, width, height }: Pixels) => sharp(data, { raw: { width, height, channels: 4 } });

/** Mean difference of what is seen, in steps of 255; clear pixels may have any colour. */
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

/** Above this, 256 colours show as bands or grain. */
const VISIBLE = 4;
/** Steps this coarse still look like a smooth run, and pack much better. */
const STEP = 3;

const rounded = ({ data, ...size }: Pixels): Pixels => ({
  ...size,
  data: data.map(value => Math.min(255, Math.round(value / STEP) * STEP)),
});

/**
 * As few bytes as the eye allows: 256 colours where that is not seen, else nearly all. A picture that is
 * stretched has to be `smooth`, since its grain would be drawn out to streaks.
 */
export async function smallPng(pixels: Pixels, smooth = false): Promise<Buffer> {
  if (!smooth) {
    const few = await raw(pixels).png({ palette: true, colours: 256, dither: 0.9, effort: 8 }).toBuffer();
    if ((await difference(pixels, few)) <= VISIBLE) return few;
  }
  const many = rounded(pixels);
  const tries = [true, false].map(adaptiveFiltering => raw(many).png({ compressionLevel: 9, adaptiveFiltering }));
  const [filtered, plain] = await Promise.all(tries.map(one => one.toBuffer()));
  return filtered.length < plain.length ? filtered : plain;
}

/** For pictures without clear parts. */
export const smallJpeg = (pixels: Pixels, quality: number): Promise<Buffer> =>
  raw(pixels).removeAlpha().jpeg({ quality, mozjpeg: true, chromaSubsampling: '4:4:4' }).toBuffer();
