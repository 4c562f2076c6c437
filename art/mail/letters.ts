import { shade, shape, stroke } from '../draw/ink';
import { at, circle, radialXY, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { nibOrnament } from '../kit/plate';

// Letters are centred, within 88 x 88.

export const sealedLetter = (): Svg => icon('mail', 88);

export const openedLetter = (): Svg =>
  shape('M-40 -10L0 -42L40 -10V30H-40Z', '#cdb48c', 4.5) +
  shape('M-29 -30H29V16H-29Z', '#fffaf0', 3.4) +
  stroke('M-18 -18H18M-18 -7H18M-18 4H6', '#b9a58a', 3.4) +
  shape('M-40 -8L0 18L40 -8V32H-40Z', '#e6d2aa', 4.5) +
  stroke('M-38 30L-8 12M38 30L8 12', '#b09468', 3);

const parcel = (): Svg =>
  shape('M-22 -6H22V24H-22Z', '#3f8fea', 4) +
  shade('M8 -6H22V24H8Z', 0.2) +
  shape('M-26 -14H26V-2H-26Z', '#62a8f6', 4) +
  shape('M-6 -14H6V24H-6Z', '#ffd056', 3) +
  shape('M0 -14C-22 -12 -20 -32 -10 -30C-4 -28 -1 -22 0 -14C1 -22 4 -28 10 -30C20 -32 22 -12 0 -14Z', '#ffd056', 3.4);

export const withParcel = (letter: Svg): Svg => at(-6, -8, letter, 0.88) + at(17, 17, parcel(), 0.92);

const FEATHERS = [
  [78, 18, '#d98f2c'],
  [96, 2, '#f2bd56'],
  [88, -15, '#fff0b8'],
] as const;

/** The ornament on top of the window: a letter between two wings. */
export function mailCrest(): Svg {
  const wing = FEATHERS.map(([tip, degrees, colour]) => {
    const outline = `M20 -8C${tip * 0.4} -14 ${tip * 0.8} -13 ${tip} -2C${tip * 0.8} 8 ${tip * 0.4} 11 20 8Z`;
    return at(0, 0, shape(outline, colour, 2.8, 80), 1, degrees);
  });
  return (
    at(0, 0, wing) +
    at(0, 0, wing, [-1, 1]) +
    circle(0, 0, 46, { fill: '#1d100c' }) +
    circle(0, 0, 44, { fill: bronze() }) +
    circle(0, 0, 37, { fill: '#0d1225' }) +
    circle(0, 0, 35.6, { fill: radialXY(-8, -12, 54, ['#7f9cec', [0.5, '#34498e'], '#18224a']) }) +
    icon('mail', 54) +
    at(0, -46, nibOrnament(0.8))
  );
}
