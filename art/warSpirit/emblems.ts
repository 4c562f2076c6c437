import { type Colour, dark, light } from '../draw/colour';
import { at, circle, clip, group, linear, radial, rect, type Svg } from '../draw/svg';
import type { Material } from '../icons/glyphIcon';
import { glow, rays } from '../scenery/sky';
import { type Beast, DRAGON, drawBeast, EAGLE, WOLF } from './beasts';

export interface Spirit {
  beast: Beast;
  /** Of its pieces. */
  material: Material;
  colour: Colour;
}

/** The beast of each suit. */
export const SPIRITS: readonly Spirit[] = [
  { beast: EAGLE, material: 'leaf', colour: '#3fc49a' },
  { beast: WOLF, material: 'sea', colour: '#4a7fe8' },
  { beast: DRAGON, material: 'ember', colour: '#e8563a' },
];

export const PART_GLYPHS = ['winged-sword', 'winged-emblem', 'wingfoot', 'feather-necklace'];

export const MEDALLION_RADIUS = 136;

/** A disc in a golden ring, centred. */
export const disc = (r: number, colour: Colour): Svg =>
  circle(0, 0, r, { fill: linear(['#fff0b4', '#a8702c']), stroke: '#2a1710', strokeWidth: 3 }) +
  circle(0, 0, r * 0.92, { fill: radial([light(colour, 0.25), dark(colour, 0.7)]), stroke: '#2a1710', strokeWidth: 2 });

const medallion = ({ beast, colour }: Spirit): Svg =>
  disc(MEDALLION_RADIUS, colour) +
  rays(0, 0, 122, '#ffffff', 14, 0.16) +
  glow(0, 0, 110, light(colour, 0.6), 0.6) +
  drawBeast(beast, colour);

/** The sign of a suit. Centred, 88 x 88. */
export const suitSign = ({ beast, colour }: Spirit): Svg => at(0, 12, beast.head(colour), 0.58);

/** The quarter of a medallion that a part lights, in a square of that size. */
export const quarter = (spirit: Spirit, part: number, size: number): Svg =>
  group(at(part % 2 ? size : 0, part <= 2 ? size : 0, medallion(spirit)), {
    clipPath: clip(rect(0, 0, size, size, 0)),
  });
