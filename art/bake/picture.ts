import type { Made } from '../make';
import type { Picture } from '../pictures/pictures';
import { cached } from './cache';
import { smallJpeg, smallPng } from './png';
import { render } from './render';

/** Bakes a picture that stands alone: without clear parts as JPEG, else as PNG. */
export async function bakePicture({ address, svg, scale, quality = 80 }: Picture): Promise<Made> {
  const bytes = await cached(JSON.stringify([address, scale, quality, svg]), async () => {
    const pixels = await render(svg, scale);
    return address.endsWith('.jpg') ? smallJpeg(pixels, quality) : smallPng(pixels);
  });
  return { address, bytes, scale };
}
