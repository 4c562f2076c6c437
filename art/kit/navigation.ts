/** The bar of five pages at the foot of the main screen. */
import { at, clipped, linearXY, path, rect, type Svg } from '../draw/svg';
import { bronze } from './outline';

export const CELL = { width: 150, height: 142, rise: 14 };

/** Ground of the whole bar, w wide and 128 high, with a soft shadow of 14 above it. */
export const navigationGround = (w: number): Svg =>
  rect(0, 0, w, 14, 0, {
    fill: linearXY(0, 0, 0, 14, [
      [0, '#05070f', 0],
      [1, '#05070f', 0.6],
    ]),
  }) +
  at(0, 14, [
    rect(0, 0, w, 128, 0, { fill: '#0a0d1c' }),
    rect(0, 1.5, w, 5, 0, { fill: bronze() }),
    rect(0, 8, w, 120, 0, { fill: linearXY(0, 8, 0, 128, ['#33457a', [0.3, '#222f59'], '#111831']) }),
    rect(0, 9, w, 1.6, 0, { fill: '#fff', opacity: 0.22 }),
  ]);

/** The cell of a page that is not chosen: only the grooves to its neighbours, except at the bar's ends. */
export function cell(index: number): Svg {
  const groove = (x: number): Svg =>
    path(`M${x} 32V136`, { stroke: '#080c1a', strokeWidth: 3 }) +
    path(`M${x + 2} 32V136`, { stroke: '#5069ac', strokeWidth: 1.2, opacity: 0.6 });
  return index > 0 ? groove(0) : '';
}

/** The cell of the chosen page: gold, and higher than the bar. */
export function chosenCell(): Svg {
  const layer = (inset: number): string =>
    `M${8 + inset} 142V${16 + inset}L${24 + inset} ${inset}H${126 - inset}L${142 - inset} ${16 + inset}V142Z`;
  const rays = Array.from({ length: 10 }, (_, i) =>
    at(75, 56, path('M0 0L90 -7V7Z', { fill: '#fff', opacity: 0.2 }), 1, i * 36),
  );
  return (
    path(layer(0), { fill: '#1d100c' }) +
    path(layer(2), { fill: bronze() }) +
    path(layer(6), { fill: '#4a2412' }) +
    path(layer(7.5), { fill: linearXY(0, 6, 0, 142, ['#ffeeb0', [0.35, '#f2b54a'], [0.8, '#a8541c'], '#6a2f14']) }) +
    clipped(rays, layer(7.5))
  );
}

const FOOT = ['#2b3a66', '#10172f'] as const;

/** Ground of a window's foot, w wide and 112 high, with a soft shadow of 14 above it. */
export const footGround = (w: number): Svg =>
  rect(0, 0, w, 14, 0, {
    fill: linearXY(0, 0, 0, 14, [
      [0, '#05070f', 0],
      [1, '#05070f', 0.5],
    ]),
  }) +
  rect(0, 14, w, 112, 0, { fill: linearXY(0, 14, 0, 126, FOOT) }) +
  rect(0, 12, w, 4.5, 0, { fill: bronze() });

/** A tab of a window's foot that carries a picture: the chosen one shines. 127 x 108. */
export function pictureTab(chosen: boolean): Svg {
  const outline = (inset: number): string =>
    `M${1 + inset} 108V${14 + inset}L${15 + inset} ${inset}H${112 - inset}L${126 - inset} ${14 + inset}V108Z`;
  const coat = (inset: number, fill: string): Svg => path(outline(inset), { fill });
  return chosen
    ? coat(0, '#1d100c') +
        coat(2, bronze()) +
        coat(6, '#4a2412') +
        coat(7.5, linearXY(0, 8, 0, 108, ['#ffeeb0', [0.35, '#f2b54a'], [0.8, '#a8541c'], '#6a2f14']))
    : coat(4, '#0a0d1c') + coat(5.5, linearXY(0, 6, 0, 108, ['#3f5390', '#1a2444']));
}
