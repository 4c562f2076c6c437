import { type CityLayer, CLayerType } from '#formats/city';
import type { Svg } from '../draw/svg';
import { smallJpeg, smallPng } from './png';
import { cutOut, render } from './render';

/** Renders a layer of the city whole, and cuts it into its tiles. */
export async function cutTiles({ row, col, type }: CityLayer, svg: Svg): Promise<Uint8Array[]> {
  const whole = await render(svg, 1);
  const width = whole.width / row;
  const height = whole.height / col;
  return Promise.all(
    Array.from({ length: row * col }, async (_, n) => {
      const tile = await cutOut(whole, { left: (n % row) * width, top: Math.floor(n / row) * height, width, height });
      // Only the sky is opaque.
      return type === CLayerType.Behind ? smallJpeg(tile, 76) : smallPng(tile);
    }),
  );
}
