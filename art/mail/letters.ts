import { band, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, linear, path, radialXY, type Svg } from '../draw/svg';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { glow } from '../scenery/sky';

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

/** What lies on the sheet below the letters: an inkwell with its quill, a candle, a seal and its wax. 658 by 430. */
export const writingDesk = (): Svg => {
  const candle = [
    glow(0, -128, 150, '#ffd27a', 0.75),
    shape('M-44 -6Q-40 -22 0 -22Q40 -22 44 -6Q30 8 0 8T-44 -6Z', '#e0ac50', 3.4),
    shape('M-17 -14V-96Q-10 -104 -4 -97Q4 -106 17 -94V-14Z', '#fff3d6', 3.4, 0),
    stroke('M-13 -92V-66M10 -92V-74', '#d8bc92', 4, 0.7),
    stroke('M0 -98V-110', '#4a2a24', 3),
    shape('M0 -150C14 -128 14 -110 0 -106C-14 -110 -14 -128 0 -150Z', '#ffb03c', 2.6),
    path('M0 -132C6 -122 6 -112 0 -110C-6 -112 -6 -122 0 -132Z', { fill: '#fff6c0' }),
  ];
  const inkwell = [
    at(26, -92, glyphIcon('feather', ['paper', 'sea', 0.7], { size: 150 })),
    shape('M-40 4L-34 -42H34L40 4Q0 14 -40 4Z', '#34498e', 3.6),
    stroke('M-28 -34L-32 -4', '#a9c0f4', 4, 0.7),
    ellipse(0, -42, 34, 9, { fill: '#141a3a', ...line(3.4, '#0e1430') }),
    band('M-34 -42Q0 -30 34 -42', '#f0bd55', 5),
  ];
  const seal = [
    shape('M-78 6L-66 -22L52 -30L70 -2Z', '#fff3d6', 3.2),
    stroke('M-52 -14L34 -20M-56 -4L14 -9', '#c9a877', 3),
    at(46, -10, glyphIcon('wax-seal', 'ruby', { size: 50 })),
    at(
      -78,
      -22,
      [shape('M-11 10V-26H11V10Z', '#b8863c', 3), shape('M-15 -24Q-18 -56 0 -60Q18 -56 15 -24Z', '#8a4a34', 3)],
      0.9,
    ),
  ];
  return [
    path('M0 418V262Q329 236 658 262V418L646 430H12Z', { fill: linear(['#c8925c', [0.5, '#9a6440'], '#6a4030']) }),
    stroke('M0 262Q329 236 658 262', '#ffe0ac', 4, 0.8),
    stroke('M0 296Q329 272 658 296M0 338Q329 318 658 338M0 386Q329 370 658 386', '#5a3424', 3, 0.4),
    ...[112, 318, 520].map(x => ellipse(x, 274, 92, 9, { fill: '#4a2a24', opacity: 0.35 })),
    at(112, 272, candle),
    at(320, 272, seal),
    at(520, 270, inkwell),
  ].join('');
};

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
