import type { Made } from '../make';
import type { Picture } from '../pictures/pictures';
import { cached } from './cache';
import { smallJpeg, smallPng } from './png';
import { cutOut, render } from './render';

const QUALITY = 80;

/** Draws a picture that is in no atlas. The address decides the format: JPEG for opaque pictures, else PNG. */
export async function drawPicture({ address, svg, scale, quality = QUALITY, part }: Picture): Promise<Uint8Array> {
  const whole = await render(svg, scale);
  const pixels = part ? await cutOut(whole, part, scale) : whole;
  return address.endsWith('.jpg') ? smallJpeg(pixels, quality, scale > 1) : smallPng(pixels);
}

/** The picture's file, from the cache if it was drawn before. */
export async function bakePicture(picture: Picture, draw = drawPicture): Promise<Made> {
  const { address, svg, scale, quality = QUALITY, part } = picture;
  const bytes = await cached(JSON.stringify([address, scale, quality, svg, part]), () => draw(picture));
  return { address, bytes, scale };
}
