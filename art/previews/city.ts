import { CLayerType, PLOTS } from '#formats/city';
import { at, type Svg } from '../draw/svg';
import { BUILDINGS } from '../scenery/town/buildings/buildings';
import { FAR, farPicture } from '../scenery/town/far';
import { hills } from '../scenery/town/hills';
import { TERRACES, terraces } from '../scenery/town/terraces';
import type { Preview } from './preview';

const buildings = (layer?: CLayerType): Svg =>
  Object.entries(PLOTS)
    .filter(([, plot]) => plot.layer === layer)
    .sort(([, a], [, b]) => a.y - b.y)
    .map(([id, { x, y }]) => at(x, y, BUILDINGS[Number(id)].art()))
    .join('');

/** The whole city from end to end. In the game the far layers pass more slowly, so that there is less of them. */
const city: Preview = {
  width: TERRACES.width,
  height: TERRACES.top + TERRACES.height,
  draw: () =>
    [
      ...[0, 1, 2].map(i => at(i * (FAR.width - 6), 0, farPicture())),
      at(880, 546, hills() + buildings(CLayerType.Mid) + at(176, 0, buildings(CLayerType.MidTop))),
      terraces(),
      buildings(),
    ].join(''),
};

export default city;
