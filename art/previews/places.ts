import { at, clip, group, rect } from '../draw/svg';
import { PLACES } from '../scenery/places/places';
import type { Preview } from './preview';

const HEADER = { width: 750, height: 280 };
const COLUMNS = 2;

/** The places behind the headers of activities, as wide as a header shows them. */
const places: Preview = {
  width: COLUMNS * (HEADER.width + 10),
  height: Math.ceil(Object.keys(PLACES).length / COLUMNS) * (HEADER.height + 10),
  draw: () =>
    Object.values(PLACES)
      .map((place, i) => {
        const frame = clip(rect(0, 0, HEADER.width, HEADER.height, 0));
        const x = (i % COLUMNS) * (HEADER.width + 10);
        const y = Math.floor(i / COLUMNS) * (HEADER.height + 10);
        return at(x, y, group(at(560, 230, place('#d8583c')), { clipPath: frame }));
      })
      .join(''),
};

export default places;
