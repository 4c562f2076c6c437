import { at, linear, type Stop, type Svg } from '../draw/svg';
import { type TextStyle, text } from '../draw/text';

export interface DigitStyle {
  /** Gradient from top to bottom. */
  fill: readonly Stop[];
  line: string;
  /** A bright line around the dark one. */
  rim?: string;
  /** Degrees by which the letters lean to the right. */
  slant: number;
}
/** Styles of the bitmap fonts' digits. */
export const DIGIT = {
  power: {
    fill: ['#fffce0', [0.45, '#ffdf7a'], [0.55, '#f5a92c'], '#d0701a'],
    line: '#4a210c',
    rim: '#ffe9a8',
    slant: 8,
  },
  hit: { fill: ['#ffffff', [0.55, '#f4f0ff'], '#b9b6dc'], line: '#2a2148', slant: 8 },
  crit: {
    fill: ['#fff8b0', [0.4, '#ffc52e'], [0.6, '#ff7a1c'], '#e2301a'],
    line: '#5a0c10',
    rim: '#fff2b0',
    slant: 10,
  },
  heal: { fill: ['#f2ffd0', '#8df04e', '#2da32c'], line: '#0c3d16', slant: 8 },
  level: { fill: ['#ffffff', '#cfe0ff'], line: '#122a5c', slant: 0 },
  round: {
    fill: ['#fffbe0', [0.42, '#ffe08a'], [0.56, '#f2ae3c'], '#c8741c'],
    line: '#4a210c',
    slant: 0,
  },
  steel: { fill: ['#ffffff', [0.5, '#d3dbea'], '#8794b4'], line: '#1d2544', rim: '#e6ecfa', slant: 8 },
} as const satisfies Record<string, DigitStyle>;
export type DigitKind = keyof typeof DIGIT;

/** Draws text centred on x, y. */
export function digits(x: number, y: number, words: string, kind: DigitKind, size = 40): Svg {
  const { fill, line, slant, ...more }: DigitStyle = DIGIT[kind];
  const common: TextStyle = { size, anchor: 'middle', face: 'serif', letterSpacing: size * 0.03 };
  const coat = (colour: string, edge: number): TextStyle => ({ ...common, fill: colour, stroke: colour, edge });
  const lean = `<g transform="skewX(${-slant})">`;
  const coats = [
    text(0, size * 0.07, words, { ...coat(line, size * 0.13), opacity: 0.6 }),
    more.rim ? text(0, 0, words, coat(more.rim, size * 0.14)) : '',
    text(0, 0, words, coat(line, size * (more.rim ? 0.105 : 0.115))),
    text(0, 0, words, coat(linear(fill), size * 0.018)),
  ];
  return at(x, y, `${lean}${coats.join('')}</g>`);
}
