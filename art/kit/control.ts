import { shape, stroke } from '../draw/ink';
import { at, circle, linear, path, radialXY, rect, type Stop, type Svg } from '../draw/svg';
import { bronze, cutCorners } from './outline';
import { inset } from './panel';

/** A sign with a dark line under it, so that it reads on any jewel. */
const sign = (d: string, line: string, under: number, width: number): Svg =>
  stroke(d, line, under) + stroke(d, '#fffdf5', width);

/** Bronze ring with a jewel in it, centred. */
function jewelRing(r: number, line: string, glow: readonly Stop[]): Svg {
  return (
    circle(0, 3, r + 1, { fill: '#05070f', opacity: 0.5 }) +
    circle(0, 0, r, { fill: '#1d100c' }) +
    circle(0, 0, r - 2, { fill: bronze() }) +
    circle(0, 0, r - 8, { fill: line }) +
    circle(0, 0, r - 9.5, { fill: radialXY(-r * 0.2, -r * 0.3, r * 1.15, glow) })
  );
}
/** The back button of full screens. Centred, r 40. */
export const back = (): Svg =>
  jewelRing(40, '#4E0808', ['#ff9a80', [0.45, '#dc4034'], '#8a1420']) +
  sign('M12 14C18 2 10 -8 -6 -7H-12M-3 -17L-14 -7L-3 4', '#4E0808', 13, 6.5);

/** Closes a popup from the corner of its frame. Centred, 56 x 56. */
export const close = (): Svg =>
  path(cutCorners(-28, -25, 56, 56, 14), { fill: '#05070f', opacity: 0.45 }) +
  path(cutCorners(-28, -28, 56, 56, 14), { fill: '#1d100c' }) +
  path(cutCorners(-26.5, -26.5, 53, 53, 13.4), { fill: bronze() }) +
  path(cutCorners(-22.5, -22.5, 45, 45, 11.5), { fill: '#4E0808' }) +
  path(cutCorners(-21, -21, 42, 42, 11), { fill: linear(['#ffb39a', [0.46, '#e8493c'], '#aa1d24']) }) +
  sign('M-9 -9L9 9M9 -9L-9 9', '#4E0808', 11, 6);

/** Opens the rules of a screen. Centred, 46 x 46. */
export const questionMark = (): Svg =>
  circle(0, 2, 23, { fill: '#05070f', opacity: 0.45 }) +
  circle(0, 0, 22.5, { fill: '#120c1c' }) +
  circle(0, 0, 21, { fill: bronze() }) +
  circle(0, 0, 17, { fill: radialXY(-5, -7, 26, ['#8fb2f4', [0.5, '#3558b0'], '#182a68']) }) +
  sign('M-6 -5C-6 -12 7 -13 6 -4C5 1 0 0 0 5M0 11V11.2', '#10204e', 8, 4.4);

/** Green plus beside an amount that can be bought. Centred, 28 x 28. */
export const plus = (): Svg =>
  path(cutCorners(-14, -14, 28, 28, 7), { fill: '#123d10' }) +
  path(cutCorners(-12.5, -12.5, 25, 25, 6), { fill: linear(['#c9f59a', [0.45, '#56bb38'], '#2f8a24']) }) +
  sign('M-6 0H6M0 -6V6', '#184d12', 7, 3.6);

const TICK = 'M8 18L15 26L29 7';
export const tick = (): Svg => stroke(TICK, '#1c4a12', 9) + stroke(TICK, '#6fd23e', 5);
export const checkBox = (): Svg => inset(36, 36, { light: true });

/** Blue button of a number chooser, 46 x 46. `d` is its sign in that box. */
export const stepButton = (d: string): Svg =>
  path(cutCorners(0, 0, 46, 46, 9), { fill: '#052A61' }) +
  path(cutCorners(1.6, 1.6, 42.8, 42.8, 8.4), { fill: bronze() }) +
  path(cutCorners(4, 4, 38, 38, 7), { fill: '#052A61' }) +
  path(cutCorners(5.2, 5.2, 35.6, 35.6, 6.6), { fill: linear(['#a6dcff', [0.48, '#3f8fea'], '#2258b8']) }) +
  sign(d, '#052A61', 9, 5);
export const MINUS = 'M14 23H32';
export const PLUS = 'M14 23H32M23 14V32';

/** On and off, 82 x 38. */
export const toggle = (on: boolean): Svg =>
  rect(0, 0, 82, 38, 19, { fill: '#0a0d1c' }) +
  rect(1.5, 1.5, 79, 35, 18, { fill: bronze() }) +
  rect(4.5, 4.5, 73, 29, 15, { fill: linear(on ? ['#2a7a22', '#6fd23e'] : ['#1a2238', '#46527a']) }) +
  at(
    on ? 61 : 21,
    19,
    circle(0, 0, 17.5, { fill: '#2a1710' }) + circle(0, 0, 16, { fill: linear(['#fffdf0', '#d9b36a']) }),
  );

/** Opens a panel below a card, and is lit while that is open. Centred, 50 x 52. */
export const foldButton = (art: Svg, open: boolean): Svg =>
  circle(0, 2, 25, { fill: '#05070f', opacity: 0.45 }) +
  circle(0, 0, 25, { fill: '#120c1c' }) +
  circle(0, 0, 23.5, { fill: bronze() }) +
  circle(0, 0, 20, { fill: '#120c1c' }) +
  circle(0, 0, 19, {
    fill: radialXY(
      -6,
      -9,
      32,
      open ? ['#fff3b8', [0.5, '#f2b02c'], '#a8571c'] : ['#6f8ee0', [0.5, '#2c3f7c'], '#161f42'],
    ),
  }) +
  at(0, 0, art, 0.9);
/** A signpost: ways to get an item. */
export const signpost = (): Svg =>
  stroke('M0 -13V14', '#3a1f10', 7) +
  stroke('M0 -13V14', '#c98f52', 3.6) +
  shape('M-12 -12H8L14 -7L8 -2H-12Z', '#f6e2b6', 2.2) +
  shape('M11 1H-8L-13 5.5L-8 10H11Z', '#e8b45c', 2.2);
/** An open box: the contents of an item. */
export const openBox = (): Svg =>
  shape('M-12 -2H12V12H-12Z', '#c98f52', 2.2) +
  shape('M-12 -2L-17 -9L-3 -10L0 -3Z', '#f0c27c', 2.2) +
  shape('M12 -2L17 -9L3 -10L0 -3Z', '#e2a85c', 2.2) +
  path('M0 -18L2 -12.5L7 -11L2 -9.5L0 -4L-2 -9.5L-7 -11L-2 -12.5Z', { fill: '#fff6cf' });
