import { type Colour, dark, light, mix } from '../draw/colour';
import { glyph } from '../draw/glyph';
import { INK } from '../draw/ink';
import { emboss } from '../draw/relief';
import { at, circle, group, linear, linearXY, path, radialXY, type Stop, type Svg } from '../draw/svg';

interface Tones {
  lit: Colour;
  own: Colour;
  deep: Colour;
}
const tones = (lit: Colour, own: Colour, deep: Colour): Tones => ({ lit, own, deep });
export const MATERIAL = {
  gold: tones('#fff0a8', '#f0ae38', '#8a4a12'),
  steel: tones('#ffffff', '#a9b7d6', '#46557f'),
  wood: tones('#e0aa70', '#a06a3c', '#4a2a18'),
  leather: tones('#d99a62', '#8f5632', '#40241a'),
  ruby: tones('#ffb09a', '#e03c3a', '#6a0f20'),
  leaf: tones('#d3f59a', '#58b23c', '#174c22'),
  sea: tones('#b8ecff', '#3590ea', '#123a86'),
  violet: tones('#ecc8ff', '#9a55ea', '#3a1676'),
  paper: tones('#fffaea', '#ecd3a0', '#80582c'),
  bone: tones('#ffffff', '#e6dac4', '#75624f'),
  night: tones('#93a6dc', '#44548c', '#161d3e'),
  rose: tones('#ffd6e6', '#ee6f9c', '#7a1c48'),
  ember: tones('#ffe98a', '#ff8a2a', '#a22a10'),
} as const;
export type Material = keyof typeof MATERIAL;
/** One material, or two (as for blade and hilt) and their boundary: 0 is top left, 1 bottom right. */
export type Materials = Material | readonly [Material, Material, number];

function gradientsOf(matter: Materials): { surface: Stop[]; depth: Stop[] } {
  if (typeof matter === 'string') {
    const { lit, own, deep } = MATERIAL[matter];
    return {
      surface: [
        [0, lit],
        [0.55, own],
        [1, mix(own, deep, 0.45)],
      ],
      depth: [
        [0, mix(deep, own, 0.25)],
        [1, deep],
      ],
    };
  }
  const first = MATERIAL[matter[0]];
  const second = MATERIAL[matter[1]];
  const meet = matter[2];
  return {
    surface: [
      [0, first.lit],
      [meet - 0.01, first.own],
      [meet, second.lit],
      [1, second.own],
    ],
    depth: [
      [0, first.deep],
      [meet - 0.01, first.deep],
      [meet, second.deep],
      [1, second.deep],
    ],
  };
}

export interface GlyphIconStyle {
  size?: number;
  /** The materials follow each other from top to bottom, not along the diagonal. */
  upright?: boolean;
  turn?: number;
}
/** Draws a glyph as an item icon: outline, dark gaps, material gradient and relief. Centred. */
export function glyphIcon(name: string, matter: Materials = 'gold', style: GlyphIconStyle = {}): Svg {
  const { size = 84, upright = false, turn = 0 } = style;
  const d = glyph(name);
  const [x1, y1, x2, y2] = upright ? [256, 20, 256, 490] : [70, 50, 440, 460];
  const { surface, depth } = gradientsOf(matter);
  return at(
    0,
    0,
    group(
      [
        path(d, { fill: INK, stroke: INK, strokeWidth: 40, strokeLinejoin: 'round' }),
        path(d, { fill: linearXY(x1, y1, x2, y2, depth) }),
        path(d, { fill: linearXY(x1, y1, x2, y2, surface), filter: emboss(7, 5, 0.55) }),
      ],
      { transform: 'translate(-256 -256)' },
    ),
    size / 512,
    turn,
  );
}

/** A white glyph with a soft shadow, centred. */
const sign = (name: string, colour: Colour, size: number): Svg =>
  at(
    0,
    0,
    group(
      path(glyph(name), { fill: dark(colour, 0.75), opacity: 0.7, transform: 'translate(10 26)' }) +
        path(glyph(name), { fill: '#fffdf2' }),
      { transform: 'translate(-256 -256)' },
    ),
    size / 512,
  );
/** A sign on a coloured bead: camps, and what else is round. Centred. */
export const roundBadge = (name: string, colour: Colour, r = 16, fit = 1.3): Svg =>
  circle(0, 0, r + 1.5, { fill: dark(colour, 0.82) }) +
  circle(0, 0, r, { fill: linear(['#fff0b4', '#c28a3e']) }) +
  circle(0, 0, r - 2.4, { fill: dark(colour, 0.75) }) +
  circle(0, 0, r - 3.2, {
    fill: radialXY(-r * 0.3, -r * 0.4, r * 1.5, [light(colour, 0.55), colour, dark(colour, 0.35)]),
  }) +
  sign(name, colour, r * fit);
/** A sign on a cut square: jobs. Centred. */
export const squareBadge = (name: string, colour: Colour, r = 16, fit = 1.3): Svg =>
  path(`M${-r} ${-r + 5}L${-r + 5} ${-r}H${r - 5}L${r} ${-r + 5}V${r - 5}L${r - 5} ${r}H${-r + 5}L${-r} ${r - 5}Z`, {
    fill: linearXY(-r, -r, r, r, [light(colour, 0.45), colour, dark(colour, 0.4)]),
    stroke: dark(colour, 0.8),
    strokeWidth: 2.6,
  }) + sign(name, colour, r * fit);
