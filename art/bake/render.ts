import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Svg } from '../draw/svg';
import { FAMILY } from '../draw/text';
import { FACES, fontFile } from './fonts';

/** RGBA, not premultiplied. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

/** The renderer reads its fonts anew for each drawing, so it gets only those that the drawing names. */
const fontsFor = (svg: Svg) => ({
  loadSystemFonts: false,
  fontFiles: FACES.filter(face => svg.includes(FAMILY[face])).map(fontFile),
});

/** Renders a whole drawing; many calls at once share the processor's cores. */
export async function render(svg: Svg, scale: number): Promise<Pixels> {
  const { width, height, pixels } = await renderAsync(svg, {
    font: fontsFor(svg),
    fitTo: { mode: 'zoom', value: scale },
  });
  return { width, height, data: straight(pixels) };
}

/** A part of a picture, measured in units of `scale` pixels. */
export async function cutOut(
  { data, ...size }: Pixels,
  part: { left: number; top: number; width: number; height: number },
  scale = 1,
): Promise<Pixels> {
  const [left, top, width, height] = [part.left, part.top, part.width, part.height].map(n => Math.round(n * scale));
  const whole = sharp(data, { raw: { ...size, channels: 4 } });
  return { width, height, data: await whole.extract({ left, top, width, height }).raw().toBuffer() };
}

/** The renderer hands out colours multiplied by their opacity. */
function straight(pixels: Uint8Array): Uint8Array {
  const data = new Uint8Array(pixels);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++) data[k] = Math.min(255, Math.round((data[k] * 255) / alpha));
  }
  return data;
}
