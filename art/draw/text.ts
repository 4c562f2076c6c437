import type { Colour } from './colour';
import { type Attributes, element, linear, type Stop, type Svg } from './svg';

/** Sans for labels and running text, serif for decorative lettering. */
export type Face = 'sans' | 'serif';
export const FAMILY: Record<Face, string> = { sans: 'Noto Sans CJK SC', serif: 'Noto Serif CJK SC' };

/** All characters drawn so far. `checkLetters` compares them with the font files. */
export const drawn: Record<Face, Set<string>> = { sans: new Set(), serif: new Set() };

export interface TextStyle extends Attributes {
  size?: number;
  fill?: string;
  stroke?: Colour;
  /** Width of the stroke on each side of the letter. */
  edge?: number;
  anchor?: 'start' | 'middle' | 'end';
  face?: Face;
}

const escaped = (words: string): string => words.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** One line of text; y is the middle of the letters. The stroke lies under the fill. */
export function text(x: number, y: number, words: string | number, style: TextStyle = {}): Svg {
  const { size = 24, fill = '#fffdf5', stroke, anchor = 'start', face = 'sans', edge, ...rest } = style;
  const line = String(words);
  for (const letter of line) drawn[face].add(letter);
  const under = stroke && {
    stroke,
    strokeWidth: (edge ?? Math.max(2, size / 7)) * 2,
    strokeLinejoin: 'round',
    paintOrder: 'stroke',
  };
  const place = { x, y: +(y + size * 0.365).toFixed(1), textAnchor: anchor };
  const font = { fontFamily: FAMILY[face], fontSize: size, fontWeight: 700 };
  return element('text', { ...place, ...font, fill, ...under, ...rest }, escaped(line));
}

export interface GoldStyle {
  size?: number;
  anchor?: TextStyle['anchor'];
  spacing?: number;
  fill?: readonly Stop[];
  stroke?: Colour;
}
const GOLD: readonly Stop[] = [
  [0, '#fffbe0'],
  [0.42, '#ffe08a'],
  [0.56, '#f2ae3c'],
  [1, '#c8741c'],
];
/** Decorative lettering: serif, with a gold gradient, a dark outline and a drop shadow. */
export function goldText(x: number, y: number, words: string, style: GoldStyle = {}): Svg {
  const { size = 40, anchor = 'middle', spacing = size * 0.06, fill = GOLD, stroke = '#4a210c' } = style;
  const common: TextStyle = { size, anchor, face: 'serif', letterSpacing: spacing };
  const drop = { fill: '#1a0c08', stroke: '#1a0c08', edge: size / 9, opacity: 0.55 };
  return (
    text(x, y + size * 0.09, words, { ...common, ...drop }) +
    text(x, y, words, { ...common, fill: linear(fill), stroke, edge: size / 10 })
  );
}
