import type { Colour } from '../draw/colour';
import { at, clip, group, rect } from '../draw/svg';
import { bronze } from '../kit/outline';
import { PLACES, type Place } from '../scenery/places/places';
import { type Picture, pictureWithMargin } from './pictures';

const GROUNDS: [Place, Colour][] = [
  ['moor', '#9a5ad8'],
  ['forge', '#e8642a'],
  ['harbour', '#2f8ae0'],
  ['forest', '#3fb878'],
  ['castle', '#f0c040'],
];

const SIZE = { width: 700, height: 250 };

export default (): Picture[] =>
  GROUNDS.map(([place, colour], i) =>
    pictureWithMargin(`aimages/fetter/fetter_${i + 1}.png`, SIZE, [
      group(at(470, 210, PLACES[place](colour), 0.9), { clipPath: clip(rect(3, 3, 694, 244, 18)) }),
      rect(3, 3, 694, 244, 18, { fill: 'none', stroke: bronze(), strokeWidth: 5 }),
    ]),
  );
