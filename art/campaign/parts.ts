import { band, gem, line, shape, stroke } from '../draw/ink';
import { at, circle, group, linear, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { button } from '../kit/button';
import { bronze } from '../kit/outline';
import { nibOrnament } from '../kit/plate';

export const FIGHT_BUTTON = { width: 350, height: 104 };

/** The fight button of the campaign, without its word: red to fight, blue for the rest. */
export function fightButton(isRed: boolean): Svg {
  const end = (x: number, side: 1 | -1): Svg =>
    at(
      x,
      49,
      shape('M-14 -42L6 -50L22 -24L44 0L22 24L6 50L-14 42Z', '#c98a34', 3.6) +
        stroke('M-6 -36L6 -40L18 -18L34 0', '#ffe9a8', 3, 0.8) +
        at(12, 0, nibOrnament(1.2, '#f4c65c'), 1, 90),
      [side, 1],
    );
  return end(304, 1) + end(46, -1) + at(35, 0, button(280, 104, isRed ? 'red' : 'blue'));
}

/** The ring of a round button, r 47. Centred. */
export const keyRing = (): Svg =>
  circle(0, 3, 40, { fill: '#05070f', opacity: 0.4 }) +
  circle(0, 0, 39.5, { fill: '#120c1c' }) +
  circle(0, 0, 38, { fill: bronze() }) +
  circle(0, 0, 33.6, { fill: '#120c1c' }) +
  circle(0, 0, 32.6, { fill: radialXY(-8, -12, 49, ['#7f9cec', [0.5, '#34498e'], '#18224a']) });

/** The frame of a round view, r 46, open in its middle. Centred. */
export const viewRing = (): Svg => {
  const hoop = (outer: number, inner: number, fill: string): Svg =>
    circle(0, 0, (outer + inner) / 2, { fill: 'none', stroke: fill, strokeWidth: outer - inner });
  return hoop(46, 37.5, '#120c1c') + hoop(44.5, 38.5, '#c98a3f') + hoop(44.5, 42.5, '#ffe3a0');
};

export const BANNER = { width: 192, height: 168 };

/** Banner at the left edge, which shows the next stage reward. */
export const rewardBanner = (): Svg =>
  at(0, 6, [
    band('M-8 0H184', '#f0bd55', 7),
    gem(184, 0, 6, '#f0bd55'),
    path('M0 4H176V138L88 160L0 138Z', {
      fill: linearXY(0, 0, 0, 160, ['#8a4be0', [0.5, '#5f2fae'], '#3b1c78']),
      ...line(4, '#1f0f40'),
    }),
    path('M5 8V134L88 153L171 134V8', { fill: 'none', stroke: '#ffd873', strokeWidth: 2.6 }),
  ]);

/** Speech bubble with its tail below, 200 x 60. */
export const speechBubble = (): Svg =>
  path('M8 3H192Q198 3 198 10V38Q198 45 192 45H112L100 58L88 45H8Q2 45 2 38V10Q2 3 8 3Z', {
    fill: linear(['#fffaea', '#f0d8a4']),
    ...line(3.6, '#5a371d'),
  });

/** The ground of the column of buttons, 110 x 60: its upper and lower ends keep their corners. */
export const columnGround = (): Svg =>
  path('M14 0H110V60H14L0 46V14Z', { fill: '#0c1228', opacity: 0.84 }) +
  path('M110 1.5H14.5L1.5 14.5V45.5L14.5 58.5H110', { fill: 'none', stroke: '#b07c3a', strokeWidth: 2.4 });

/** Arrow from the old idle income to the new one. */
export const gainArrow = (): Svg =>
  group(shape('M0 -8H22V-18L44 0L22 18V8H0Z', '#5dd035', 3), { transform: 'translate(2 20)' });

/** Dark gradient at the bottom of the page, so that its buttons stand out. */
export const bottomGradient = (): Svg =>
  rect(0, 0, 20, 264, 0, {
    fill: linearXY(0, 0, 0, 264, [
      [0, '#0a1024', 0],
      [0.5, '#0a1024', 0.6],
      [1, '#0a1024', 0.85],
    ]),
  });
