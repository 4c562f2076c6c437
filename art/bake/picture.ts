import type { Made } from '../make';
import type { Picture } from '../pictures/pictures';
import { cached } from './cache';
import { smallJpeg, smallPng } from './png';
import { cutOut, render } from './render';

/** Bakes a picture that is in no atlas. The address decides the format: JPEG for opaque pictures, else PNG. */
export async function bakePicture({ address, svg, scale, quality = 80, part }: Picture): Promise<Made> {
  const bytes = await cached(JSON.stringify([address, scale, quality, svg, part]), async () => {
    const whole = await render(svg, scale);
    const pixels = part ? await cutOut(whole, part, scale) : whole;
    return address.endsWith('.jpg') ? smallJpeg(pixels, quality) : smallPng(pixels);
  });
  return { address, bytes, scale };
}
