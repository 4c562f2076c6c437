import { CityConf, type CityLayer, CLayerType, tileAddress } from '#formats/city';
import { cached } from '../../bake/cache';
import { smallJpeg, smallPng } from '../../bake/png';
import { cutOut, render } from '../../bake/render';
import { type Svg, sheet } from '../../draw/svg';
import type { Made } from '../../make';
import { FAR, farPicture } from './far';
import { HILLS, hills } from './hills';
import { TERRACES, terraces } from './terraces';

/** Tiles of the city's parallax layers. Each layer is rendered whole and then cut, so that no seams show. */
export async function makeTiles(cut = cutTiles): Promise<Made[]> {
  const { behind, mid, front } = CityConf;
  const layers = await Promise.all([
    layer(behind, sheet(FAR.width, FAR.height, farPicture())),
    layer(mid, sheet(HILLS.width, HILLS.height, hills())),
    layer(front, sheet(TERRACES.width, TERRACES.height, terraces(), 0, -TERRACES.top)),
  ]);
  return layers.flat();

  async function layer(shape: CityLayer, svg: Svg): Promise<Made[]> {
    const files = await cached(JSON.stringify([svg, shape.row, shape.col]), () => cut(shape, svg));
    return files.map((bytes, n) => ({ address: tileAddress(shape.type, n), bytes, scale: 1 }));
  }
}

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
