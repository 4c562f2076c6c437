import { band, shape, stroke } from '../draw/ink';
import { at, group, linearXY, path, type Svg } from '../draw/svg';
import { nibOrnament } from './plate';

/** Length, turn and colour of a wing's feathers, the nearest first. */
const FEATHERS = [
  [70, 24, '#d98f2c'],
  [98, 7, '#efb445'],
  [120, -10, '#f9d271'],
  [134, -27, '#fff0b8'],
] as const;

function feather([length, turn, colour]: (typeof FEATHERS)[number]): Svg {
  const way = (share: number): number => +(length * share).toFixed(1);
  const body = `M-6 -9C${way(0.3)} -17 ${way(0.75)} -16 ${length} -3C${way(0.8)} 9 ${way(0.3)} 13 -6 9Z`;
  const shaft = `M4 0C${way(0.4)} -5 ${way(0.7)} -6 ${way(0.88)} -3`;
  return at(0, 0, shape(body, colour, 3, 80) + stroke(shaft, '#9a5c1c', 2, 0.6), 1, turn);
}

/** Red cloth between two wings, for the one big word of a window. Centred; the wings reach 94 beyond its width. */
export function ribbon(w: number): Svg {
  const end = w / 2 - 26;
  const rim = w / 2 - 32;
  const bend = w / 4;
  const side = (x: number, y: number, art: Svg): Svg => at(x, y, art) + at(-x, y, art, [-1, 1]);
  const cloth = `M${-end} -40C${-bend} -56 ${bend} -56 ${end} -40V36C${bend} 20 ${-bend} 20 ${-end} 36Z`;
  const bands = `M${-rim} -32C${-bend} -47 ${bend} -47 ${rim} -32` + `M${-rim} 27C${-bend} 11 ${bend} 11 ${rim} 27`;
  return (
    side(w / 2 - 40, -12, FEATHERS.map(feather).join('')) +
    side(w / 2 - 52, 16, shape('M0 -22H76L58 8L76 38H0Z', '#8a1a28', 3.2)) +
    group(
      path(cloth, {
        fill: linearXY(0, -52, 0, 36, ['#f5624a', [0.5, '#cf2f34'], '#8e1626']),
        stroke: '#2c0610',
        strokeWidth: 5,
        strokeLinejoin: 'round',
      }),
    ) +
    band(bands, '#f0bd55', 4) +
    at(0, -62, nibOrnament(1.15))
  );
}
