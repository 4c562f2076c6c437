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

/** Only the fonts that the drawing uses: the renderer loads its font files again on every call. */
const fontsFor = (svg: Svg) => ({
  loadSystemFonts: false,
  fontFiles: FACES.filter(face => svg.includes(FAMILY[face])).map(fontFile),
});

/** Renders a drawing at `scale` pixels per unit. Runs on a thread pool, so parallel calls use all cores. */
export async function render(svg: Svg, scale: number): Promise<Pixels> {
  const { width, height, pixels } = await renderAsync(svg, {
    font: fontsFor(svg),
    fitTo: { mode: 'zoom', value: scale },
  });
  return { width, height, data: straight(pixels) };
}

/** Crops a picture. `part` is in drawing units of `scale` pixels each. */
export async function cutOut(
  { data, ...size }: Pixels,
  part: { left: number; top: number; width: number; height: number },
  scale = 1,
): Promise<Pixels> {
  const [left, top, width, height] = [part.left, part.top, part.width, part.height].map(n => Math.round(n * scale));
  const whole = sharp(data, { raw: { ...size, channels: 4 } });
  return { width, height, data: await whole.extract({ left, top, width, height }).raw().toBuffer() };
}

/** Converts the renderer's premultiplied colours to straight alpha. */
function straight(pixels: Uint8Array): Uint8Array {
  const data = new Uint8Array(pixels);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++) data[k] = Math.min(255, Math.round((data[k] * 255) / alpha));
  }
  return data;
}
