import { CityConf, type CityLayer, tileAddress } from '#formats/city';
import { type Svg, sheet } from '../../draw/svg';
import type { Drawing } from '../../make';
import { FAR, farPicture } from './far';
import { HILLS, hills } from './hills';
import { TERRACES, terraces } from './terraces';

/** Tiles of the city's parallax layers. Each layer is rendered whole and then cut, so that no seams show. */
export function tileDrawings(): Drawing[] {
  const { behind, mid, front } = CityConf;
  return [
    layer(behind, sheet(FAR.width, FAR.height, farPicture())),
    layer(mid, sheet(HILLS.width, HILLS.height, hills())),
    layer(front, sheet(TERRACES.width, TERRACES.height, terraces(), 0, -TERRACES.top)),
  ];
}

const layer = (shape: CityLayer, svg: Svg): Drawing => ({
  files: Array.from({ length: shape.row * shape.col }, (_, n) => ({ address: tileAddress(shape.type, n) })),
  job: 'cutTiles',
  args: [shape, svg],
});
