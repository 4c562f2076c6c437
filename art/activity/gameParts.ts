import { type Colour, dark, light } from '../draw/colour';
import { gem, line, shape, softGradient, stroke } from '../draw/ink';
import { oneDecimal } from '../draw/random';
import { at, circle, ellipse, linear, path, rect, type Svg, times } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { bronze, cutCorners } from '../kit/outline';

// Small drawings of the activities' shops and games. All are centred.

/** 90 high. */
const lantern = (): Svg =>
  stroke('M0 -44V-30M-6 30V43M0 30V45M6 30V43', '#f2b23c', 3.4) +
  ellipse(0, -2, 36, 28, { fill: softGradient('#f0483c'), ...line(3, '#5a1018') }) +
  stroke('M-6 -29Q-34 -2 -6 25M6 -29Q34 -2 6 25M0 -29V25', '#ffd98a', 2.2) +
  shape('M-15 -35h30v9h-30ZM-15 22h30v9h-30Z', '#f2b23c', 2.4);

/** 90 high. */
const horn = (): Svg =>
  shape('M-38 18Q-2 14 12 -8Q20 -24 14 -42Q44 -18 32 12Q20 38 -24 42Z', '#efdcb8') +
  stroke('M-10 11Q2 24 0 36M6 0Q20 10 21 26M15 -16Q28 -10 34 0', '#8a6a4c', 2.4) +
  shape('M-40 16L-25 15L-12 40L-26 44Z', '#c8323e', 2.6);

/** A round edge of twelve scallops, seen from above at an angle. */
function scallops(y: number): Svg {
  const corner = (i: number) => {
    const angle = (i * Math.PI) / 6;
    return `${oneDecimal(38 * Math.cos(angle))} ${oneDecimal(y + 30 * Math.sin(angle))}`;
  };
  return `M${corner(0)}${times(12, i => `A11 9.5 0 0 1 ${corner(i + 1)}`)}Z`;
}

/** A mooncake with a flower pressed into its crust, 80 high. */
const mooncake = (): Svg =>
  shape(scallops(10), '#a8561c') +
  shape(scallops(-7), '#eda63e') +
  ellipse(0, -7, 29, 22, { fill: 'none', stroke: '#8a4312', strokeWidth: 2.6 }) +
  [0, 1, 2, 3, 4]
    .map(i => at(0, -7, ellipse(0, -11, 5, 7.5, { fill: '#ffd98a', ...line(2, '#8a4312') }), 1, 72 * i))
    .join('') +
  gem(0, -7, 4.5, '#c8622a');

/** The activities' props, by the name of their icon. */
export const tokens = {
  dice: (size: number) => at(0, 0, dice(5), size / 136, -12),
  key: (size: number) => glyphIcon('key', 'gold', { size }),
  acorn: (size: number) => glyphIcon('acorn', ['wood', 'gold', 0.42], { size, upright: true }),
  lantern: (size: number) => at(0, 0, lantern(), size / 90),
  cake: (size: number) => at(0, 0, mooncake(), size / 90),
  horn: (size: number) => at(0, 0, horn(), size / 90),
};

/** The pips of each face, as places in a grid of three by three. */
const PIPS = [[4], [2, 6], [2, 4, 6], [0, 2, 6, 8], [0, 2, 4, 6, 8], [0, 2, 3, 5, 6, 8]];

/** 112 wide. */
export const dice = (face: number): Svg =>
  rect(-54, -50, 108, 110, 24, { fill: '#c4587a', ...line(4, '#4a1430') }) +
  rect(-54, -58, 108, 106, 24, { fill: linear(['#fffdf5', '#ffe0d6'], 58), ...line(4, '#4a1430') }) +
  PIPS[face - 1]
    .map(place => gem(28 * ((place % 3) - 1), 28 * (Math.floor(place / 3) - 1) - 5, face === 1 ? 17 : 10.5, '#e8485c'))
    .join('');

/** A stone of the dice board, 112 by 116. */
export const boardCell = (colour: Colour): Svg =>
  rect(-54, -48, 108, 104, 20, { fill: dark(colour, 0.55), ...line(3) }) +
  rect(-54, -56, 108, 102, 20, { fill: softGradient(colour), ...line(3) }) +
  rect(-48, -50, 96, 90, 15, { fill: 'none', stroke: light(colour, 0.7), strokeWidth: 2.4 });

export const boardSign = (glyph: string, matter: Materials, word: string): Svg =>
  at(0, -10, glyphIcon(glyph, matter, { size: 60 })) +
  text(0, 30, word, { size: 24, anchor: 'middle', fill: '#fff3cf', stroke: '#12304a', edge: 3.4 });

/** 86 by 112. */
export const cardBack = (): Svg =>
  rect(-40, -49, 84, 106, 9, { fill: '#06231f', opacity: 0.5 }) +
  rect(-42, -54, 84, 106, 9, { fill: linear(['#fff6de', '#d8b98a'], 58), ...line(2.6) }) +
  rect(-36, -48, 72, 94, 5, { fill: linear(['#7a3158', '#451a44'], 58) }) +
  rect(-31, -43, 62, 84, 3, { fill: 'none', stroke: '#e8bd6a', strokeWidth: 1.8, opacity: 0.8 }) +
  at(0, -1, glyphIcon('clover', 'gold', { size: 54 }));

/** Points to the right, 40 wide. */
export const arrow = (): Svg => shape('M-16 -7H0V-16L17 0L0 16V7H-16Z', '#f2a93c', 2.6);

/** The bright frame of a chosen or lit icon, 136 wide. */
export const litFrame = (): Svg =>
  path(cutCorners(-62, -62, 124, 124, 16), { fill: '#fff2a0', fillOpacity: 0.16, stroke: '#ff9d1c', strokeWidth: 10 }) +
  path(cutCorners(-62, -62, 124, 124, 16), { fill: 'none', stroke: '#fffbe0', strokeWidth: 4 });

/** A round base; 0,0 is the middle of its top. */
export function pedestal(r: number, depth: number, colour: Colour): Svg {
  const ry = r * 0.27;
  return (
    shape(`M${-r} 0V${depth}A${r} ${ry} 0 0 0 ${r} ${depth}V0Z`, dark(colour, 0.3), 3, 0) +
    stroke(`M${-r} ${depth * 0.55}A${r} ${ry} 0 0 0 ${r} ${depth * 0.55}`, '#ffd98a', r / 30) +
    ellipse(0, 0, r, ry, { fill: softGradient(light(colour, 0.3)), ...line(3) }) +
    ellipse(0, 0, r * 0.76, ry * 0.72, { fill: 'none', stroke: '#fff6d8', strokeWidth: r / 50, opacity: 0.8 })
  );
}

/** A word on a small tilted plate, 60 wide. */
export const tag = (word: string, colour: Colour): Svg =>
  at(
    0,
    0,
    shape(cutCorners(-26, -13, 52, 26, 6), colour, 2.4) + text(0, 0, word, { size: 18, anchor: 'middle' }),
    1,
    -14,
  );

export const roundButton = (r: number, colour: Colour, sign: Svg): Svg =>
  circle(0, 0, r, { fill: bronze(), ...line(3) }) +
  circle(0, 0, r * 0.84, { fill: softGradient(colour), ...line(2) }) +
  sign;
