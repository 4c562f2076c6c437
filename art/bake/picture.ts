import type { Drawing } from '../make';
import type { Picture } from '../pictures/pictures';
import { smallJpeg, smallPng } from './png';
import { cutOut, render } from './render';

const QUALITY = 80;

/** Draws a picture that is in no atlas. The address decides the format: JPEG for opaque pictures, else PNG. */
export async function drawPicture({ address, svg, scale, quality = QUALITY, part }: Picture): Promise<Uint8Array[]> {
  const whole = await render(svg, scale);
  const pixels = part ? await cutOut(whole, part, scale) : whole;
  return [await (address.endsWith('.jpg') ? smallJpeg(pixels, quality, scale > 1) : smallPng(pixels))];
}

export const pictureDrawing = (picture: Picture): Drawing => ({
  files: [{ address: picture.address, scale: picture.scale }],
  job: 'drawPicture',
  args: [picture],
});
