import { dark } from '../draw/colour';
import { shape, stroke } from '../draw/ink';
import { at, circle, linear, linearXY, path, type Stop, type Svg } from '../draw/svg';
import { bronze, pointedEnds } from './outline';

/** The pen nib, emblem of the game: on top of frames, at the ends of ribbons, between lines. Centred, 18 x 42. */
export const nibOrnament = (scale = 1, colour = '#e9bb5c'): Svg =>
  at(
    0,
    0,
    shape('M0 -20C9 -8 13 2 8 13L0 22L-8 13C-13 2 -9 -8 0 -20Z', colour, 2.4) +
      path('M0 -20C9 -8 13 2 8 13L0 22Z', { fill: '#3a1a10', opacity: 0.25 }) +
      stroke('M0 -16V1', dark(colour, 0.75), 2) +
      circle(0, 4, 3, { fill: dark(colour, 0.78) }),
    scale,
  );

const NAVY: readonly Stop[] = ['#4763a8', [0.5, '#2c3f78'], [0.52, '#243465'], '#1a2650'];
const TITLE_HEIGHT = 62;
/** Ribbon for a window's title, a nib at each end. */
export function titlePlate(w: number, fill: readonly Stop[] = NAVY): Svg {
  const h = TITLE_HEIGHT;
  const layer = (inset: number): string => pointedEnds(w, h, 26, inset);
  return (
    path(layer(0), { fill: '#080b18', opacity: 0.5, transform: 'translate(0 5)' }) +
    path(layer(0), { fill: '#0a0d1c', stroke: '#0a0d1c', strokeWidth: 3, strokeLinejoin: 'round' }) +
    path(layer(1.5), { fill: bronze() }) +
    path(layer(5), { fill: '#0d1225' }) +
    path(layer(6.5), { fill: linear(fill) }) +
    path(`M36 9.5H${w - 36}`, { stroke: '#fff', strokeWidth: 1.6, opacity: 0.3 }) +
    at(20, h / 2, nibOrnament(0.82), 1, 90) +
    at(w - 20, h / 2, nibOrnament(0.82), 1, -90)
  );
}

/** Plate that carries the name of a building or a place. */
export function namePlate(w: number, h = 36): Svg {
  const layer = (inset: number): string => pointedEnds(w, h, 16, inset, 1.5);
  return (
    path(layer(0), { fill: '#05070f', opacity: 0.45, transform: 'translate(0 4)' }) +
    path(layer(0), { fill: '#120c1c' }) +
    path(layer(1.4), { fill: bronze() }) +
    path(layer(4), { fill: linearXY(0, 2, 0, h - 2, ['#41558f', '#1b2549']) })
  );
}
