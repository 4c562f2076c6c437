import type { Colour } from './colours';
import { type Args, type Part, type Place, part, read, script } from './node';

export interface TextOptions extends Place {
  /** The text itself, or the id of a language text. Left out where code sets it. */
  text?: string | number;
  fontSize?: number;
  bold?: boolean;
  color?: Colour;
  /** Outline width, for texts over pictures. */
  stroke?: number;
  strokeColor?: Colour;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  leading?: number;
  lineHeight?: number;
  wrap?: boolean;
  maxLines?: number;
  /** A wider text becomes narrower, but not lower. */
  maxWidth?: number;
}

/** The script that puts a language text into its label. */
const LANGUAGE_TEXT = 'core/script/BaseLabel';

function write(style: TextOptions, args: Args<TextOptions>, type = 'Label'): Part {
  const { name, options, children } = read(args);
  const { text, scripts = [], ...look } = { color: 'text' as const, ...style, ...options };
  if (typeof text !== 'number') return part(type, name, { text, ...look, scripts }, children);
  return part(type, name, { ...look, scripts: [script(LANGUAGE_TEXT, { lan: text }), ...scripts] }, children);
}

/** Common text. */
export const label = (...args: Args<TextOptions>): Part => write({ fontSize: 24 }, args);
/** The head of a row or a paragraph. */
export const heading = (...args: Args<TextOptions>): Part => write({ fontSize: 26 }, args);
/** Secondary text. */
export const note = (...args: Args<TextOptions>): Part => write({ fontSize: 20, color: 'note' }, args);
/** Text over a picture: with a dark line around it. */
export const caption = (...args: Args<TextOptions>): Part =>
  write({ fontSize: 24, color: '#fffdf5', stroke: 3, strokeColor: '#0b0d20' }, args);

/** Gold text with a brown line around it, as on signs and title plates. */
export const goldCaption = (...args: Args<TextOptions>): Part =>
  write({ fontSize: 24, color: '#ffe08a', stroke: 3, strokeColor: '#4a210c' }, args);

/** On a narrow tab or button: a name becomes narrower up to six letters, and goes on in a second line. */
export const twoLines = (fontSize: number, maxWidth: number): TextOptions => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.1),
  wrap: true,
  align: 'center',
  width: 6 * fontSize,
  maxWidth,
  centerX: 0,
});

/** The options of the line below a window that a tap beside it closes. */
export const CLOSE_HINT: TextOptions = { text: '点击空白处关闭界面', fontSize: 25, centerX: 0 };

/** Text with markup, which code sets: colours, links, pictures, line breaks. */
export const rich = (...args: Args<TextOptions>): Part => write({ fontSize: 24, wrap: true }, args, 'RichText');

export interface DigitsOptions extends Place {
  /** Such as `power`, `vip`, `guild`; each has the letters that its use needs. */
  font: string;
  text?: string | number;
  /** Between two letters. */
  rowSpace?: number;
  /** In a set width. */
  align?: 'left' | 'center' | 'right';
}

/** A number or a short word in pictures: levels, ranks, power. */
export function digits(...args: Args<DigitsOptions>): Part {
  const { name, options, children } = read(args);
  const { font, text, ...place } = options;
  return part('app/components/base/ABMFont', name, { ...place, skinType: font, text }, children);
}
