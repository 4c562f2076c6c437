import { shape, stroke } from '../draw/ink';
import { at, circle, group, linearXY, path, radialXY, type Stop, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';

// The controls of a battle.

/** Carries the number of the round, 192 x 84. */
export function roundPlate(): Svg {
  const layer = (i: number) =>
    `M${22 + i} ${i}H${170 - i}L${192 - i * 1.5} 42L${170 - i} ${84 - i}H${22 + i}L${i * 1.5} 42Z`;
  const navy: Stop[] = ['#4763a8', [0.5, '#2c3f78'], [0.52, '#243465'], '#1a2650'];
  return (
    path(layer(0), { fill: '#05070f', opacity: 0.45, transform: 'translate(0 4)' }) +
    path(layer(0), { fill: '#120c1c' }) +
    path(layer(1.6), { fill: bronze() }) +
    path(layer(5.4), { fill: '#0d1225' }) +
    path(layer(7), { fill: linearXY(0, 0, 0, 84, navy) }) +
    path('M34 10H158', { stroke: '#fff', strokeWidth: 1.6, opacity: 0.3 })
  );
}

/** A round button, 76 wide, centred. */
const key = (sign: Svg, glow: Stop[]): Svg =>
  circle(0, 3, 39, { fill: '#05070f', opacity: 0.5 }) +
  circle(0, 0, 38, { fill: '#120c1c' }) +
  circle(0, 0, 36.5, { fill: bronze() }) +
  circle(0, 0, 31.5, { fill: '#120c1c' }) +
  circle(0, 0, 30, { fill: radialXY(-6, -12, 46, glow) }) +
  sign;

const arrows = (places: number[], size = 1): Svg =>
  group(
    places.map(x =>
      path(`M${x} -12L${x + 15} 0L${x} 12Z`, {
        fill: '#fffdf2',
        stroke: '#141026',
        strokeWidth: 5,
        strokeLinejoin: 'round',
        paintOrder: 'stroke',
      }),
    ),
    { transform: `scale(${size})` },
  );

export const speedButton = (): Svg => key(at(0, -8, arrows([-16, 0], 0.8)), ['#ffe9a6', [0.5, '#e89a2a'], '#8a4212']);
export const skipButton = (): Svg =>
  key(arrows([-19, -5]) + stroke('M15 -12V12', '#141026', 9) + stroke('M15 -12V12', '#fffdf2', 4.5), [
    '#6f8ee0',
    [0.5, '#2c3f7c'],
    '#161f42',
  ]);

const BARS: [x: number, height: number, colour: string][] = [
  [-22, 22, '#7fe04a'],
  [-7, 36, '#ffd24a'],
  [8, 50, '#ff7a5a'],
];
/** Opens the statistics of a battle. Centred, 60 wide. */
export const chart = (): Svg =>
  BARS.map(([x, height, colour]) => shape(`M${x} 24V${24 - height}H${x + 13}V24Z`, colour, 3)).join('') +
  stroke('M-29 27H28', '#052A61', 9) +
  stroke('M-29 27H28', '#fffdf5', 4);
