import { line, shape, stroke } from '../draw/ink';
import { at, linearXY, path, type Svg } from '../draw/svg';
import { type TextStyle, text } from '../draw/text';

const LETTERS: readonly (readonly [letter: string, x: number, size: number])[] = [
  ['Q', 0, 138],
  ['u', 112, 92],
  ['i', 176, 92],
  ['l', 212, 92],
  ['l', 248, 92],
  ['m', 284, 92],
  ['o', 380, 92],
  ['o', 439, 92],
  ['r', 500, 92],
];
const VANE =
  'M-262 150C-170 138 -40 132 60 118C170 102 250 70 330 6C336 44 300 92 240 118C252 118 258 118 266 116' +
  'C200 152 96 158 10 156C-90 154 -180 158 -262 150Z';

/** The letters of the name, on a shallow arch. */
const word = (style: TextStyle): Svg =>
  LETTERS.map(([letter, x, size], i) => {
    const rise = Math.sin(((x + 20) / 560) * Math.PI) * 10;
    return text(x, (i ? 0 : 8) - rise, letter, { size, face: 'serif', ...style });
  }).join('');
const coat = (colour: string, edge: number): Svg => word({ fill: colour, stroke: colour, edge });

/** A quill whose stroke underlines the name. */
function quill(): Svg {
  const sheen = (from: string, to: string): string => linearXY(-262, 150, 330, 10, [from, [0.4, to], '#ffffff']);
  const barbs = [0, 1, 2, 3, 4, 5].map(i => `M${60 + i * 40} ${134 - i * 9}l${26 + i * 3} ${-24 - i * 3}`).join('');
  return (
    path(VANE, { fill: sheen('#3f8fea', '#9fd6ff'), ...line(8, '#101a44') }) +
    path(VANE, { fill: sheen('#2f6fd0', '#8fcaff') }) +
    stroke('M-290 153C-150 146 60 140 190 96C250 74 296 42 326 10', '#1d4a9a', 4) +
    stroke(barbs, '#3f7ccc', 2.6, 0.7) +
    shape('M-262 144L-318 156L-262 158Z', '#f0bd55', 3.4)
  );
}

export const LOGO = { width: 664, height: 188 };
export const logo = (): Svg =>
  at(62, 70, [
    at(0, 9, `<g opacity="0.55">${coat('#0a0820', 13)}</g>`),
    at(262, -52, quill()),
    coat('#141042', 11),
    coat('#ffe9a8', 6.5),
    coat('#5a2a0c', 4),
    word({ fill: linearXY(0, -60, 0, 48, ['#fffde8', [0.42, '#ffe08a'], [0.56, '#f4ab36'], '#c86a1a']) }),
  ]);
