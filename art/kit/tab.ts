import { COLOUR } from '../draw/palette';
import { at, linear, linearXY, path, type Stop, type Svg } from '../draw/svg';
import { bronze, cutCorners } from './outline';
import { nibOrnament } from './plate';

const WORN: readonly Stop[] = ['#a8814a', '#5a4028'];
const GOLDEN: readonly Stop[] = ['#ffe9a6', [0.45, '#f2b54a'], '#b0611e'];
/** Gradient of a golden tab. Ends in the colour of the page below it. */
export const GILDED: readonly Stop[] = ['#ffe9a6', [0.38, '#f2b54a'], [0.7, '#d9963c'], COLOUR.parchment];
const NAVY: readonly Stop[] = ['#3a4b80', '#1a2444'];
/** Of a tab that is not chosen and whose name is dark. */
export const STEEL: readonly Stop[] = ['#d3dcf0', '#8f9fc6'];

type Outline = (inset: number) => string;
/** Draws an outline four times, inset: dark line, metal, dark line, ground. The selected tab has bright metal. */
const coats = (outline: Outline, chosen: boolean, insets: readonly number[], ground: string): Svg =>
  path(outline(insets[0]), { fill: chosen ? '#3a2012' : '#0a0d1c' }) +
  path(outline(insets[1]), { fill: chosen ? bronze() : linear(WORN) }) +
  path(outline(insets[2]), { fill: chosen ? '#5a371d' : '#0d1225' }) +
  path(outline(insets[3]), { fill: ground });

/**
 * Stands on the upper edge of a parchment panel and is open below. The chosen one is of the page's own paper, or
 * golden where its name is light.
 */
export function tab(
  w: number,
  h: number,
  chosen: boolean,
  paper: readonly Stop[] = ['#fff8e2', COLOUR.parchment],
): Svg {
  const corner = 12;
  const outline: Outline = i =>
    `M${i} ${h}V${corner + i}L${corner + i} ${i}H${w - corner - i}L${w - i} ${corner + i}V${h}Z`;
  const ground = linearXY(0, 0, 0, h, chosen ? paper : ['#34436f', '#1a2444']);
  return coats(outline, chosen, [0, 1.6, 4.6, 5.6], ground);
}
/** Tab of a bottom bar: cut like a button, gold when chosen. */
export function navTab(w: number, h: number, chosen: boolean, ground = chosen ? GOLDEN : NAVY): Svg {
  const outline: Outline = i => cutCorners(i, i, w - 2 * i, h - 2 * i, 12 - i * 0.45);
  return coats(outline, chosen, [0, 1.6, 4.6, 5.8], linearXY(0, 0, 0, h, ground));
}

export type StripEnd = 'first' | 'middle' | 'last';
/** One tab of a strip. Only the outer corners of the strip are cut. */
export function stripTab(w: number, h: number, chosen: boolean, end: StripEnd): Svg {
  const left = end === 'first' ? 11 : 0;
  const right = end === 'last' ? 11 : 0;
  const outline: Outline = i =>
    `M${left + i} ${i}H${w - right - i}L${w - i} ${right + i}V${h - right - i}L${w - right - i} ${h - i}` +
    `H${left + i}L${i} ${h - left - i}V${left + i}Z`;
  return coats(outline, chosen, [0, 1.6, 4.4, 5.6], linearXY(0, 0, 0, h, chosen ? GOLDEN : NAVY));
}

/** Stands on a dark page like the index of a book, open below. The chosen one is 6 higher. 125 x 86. */
export function indexTab(chosen: boolean): Svg {
  const w = 125;
  const h = 86;
  const corner = 14;
  const top = chosen ? 3 : 9;
  const outline: Outline = i => {
    const cut = corner + i * 0.6;
    return `M${i} ${h}V${top + cut}L${cut} ${top + i}H${w - cut}L${w - i} ${top + cut}V${h}Z`;
  };
  const ground = linearXY(0, top, 0, 84, chosen ? ['#ffe9a6', [0.42, '#f2b54a'], '#a8571c'] : ['#3a4b80', '#1a2444']);
  const sign = chosen ? nibOrnament(0.72, '#fff3c4') : nibOrnament(0.6, '#5d74b4');
  return coats(outline, chosen, [0, 1.8, 5, 6.4], ground) + at(w / 2, chosen ? 31 : 33, sign);
}
