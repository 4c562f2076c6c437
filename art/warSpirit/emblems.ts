import { type Colour, dark, light } from '../draw/colour';
import { glyph } from '../draw/glyph';
import { INK } from '../draw/ink';
import { at, circle, clip, group, linear, path, radial, rect, type Svg } from '../draw/svg';
import { MATERIAL, type Material } from '../icons/glyphIcon';
import { glow, rays } from '../scenery/sky';

export interface Spirit {
  glyph: string;
  material: Material;
  colour: Colour;
}

/** The beast of each suit. */
export const SPIRITS: readonly Spirit[] = [
  { glyph: 'eagle-emblem', material: 'leaf', colour: '#3fc49a' },
  { glyph: 'wolf-head', material: 'sea', colour: '#4a7fe8' },
  { glyph: 'dragon-head', material: 'ember', colour: '#e8563a' },
];

export const PART_GLYPHS = ['winged-sword', 'winged-emblem', 'wingfoot', 'feather-necklace'];

export const MEDALLION_RADIUS = 136;

/** A disc in a golden ring, centred. */
export const disc = (r: number, colour: Colour): Svg =>
  circle(0, 0, r, { fill: linear(['#fff0b4', '#a8702c']), stroke: '#2a1710', strokeWidth: 3 }) +
  circle(0, 0, r * 0.92, { fill: radial([light(colour, 0.25), dark(colour, 0.7)]), stroke: '#2a1710', strokeWidth: 2 });

/** Without the relief of `glyphIcon`: the renderer can't light a drawing that reaches beyond the picture. */
const beast = (name: string, material: Material): Svg =>
  at(
    -92,
    -92,
    [
      path(glyph(name), { fill: INK, stroke: INK, strokeWidth: 22, strokeLinejoin: 'round' }),
      path(glyph(name), { fill: linear(['#fffdf2', MATERIAL[material].lit, MATERIAL[material].own]) }),
    ],
    184 / 512,
  );

const medallion = ({ glyph: name, material, colour }: Spirit): Svg =>
  disc(MEDALLION_RADIUS, colour) +
  rays(0, 0, 122, '#ffffff', 14, 0.16) +
  glow(0, 0, 110, light(colour, 0.6), 0.6) +
  beast(name, material);

/** The quarter of a medallion that a part lights, in a square of that size. */
export const quarter = (spirit: Spirit, part: number, size: number): Svg =>
  group(at(part % 2 ? size : 0, part <= 2 ? size : 0, medallion(spirit)), {
    clipPath: clip(rect(0, 0, size, size, 0)),
  });
