import type { Colour } from '../draw/colour';
import { line, softGradient } from '../draw/ink';
import { circle, path, type Svg } from '../draw/svg';

const mark = (colour: Colour, sign: string): Svg =>
  circle(0, 0, 15, { fill: softGradient(colour), ...line(2.5) }) + path(sign, { fill: '#fffdf2' });

/** Marks for friends, guild members and the like. Centred, 34 wide. */
export const friendMark = (): Svg => mark('#e0507a', 'M0 9C-15 -1 -7 -12 0 -4C7 -12 15 -1 0 9Z');
export const guildMark = (): Svg => mark('#7d47d6', 'M-6 -9H6V5L0 10L-6 5Z');
