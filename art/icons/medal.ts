import { type Colour, dark, light } from '../draw/colour';
import { shape } from '../draw/ink';
import { at, circle, linearXY, type Svg } from '../draw/svg';
import { text } from '../draw/text';

interface Metal {
  metal: Colour;
  cloth: Colour;
  ink: Colour;
}
const PLACES: readonly Metal[] = [
  { metal: '#ffc42e', cloth: '#e2402e', ink: '#7a3a08' },
  { metal: '#c3d0ea', cloth: '#3f7fd8', ink: '#2c3a66' },
  { metal: '#e2985a', cloth: '#4a9a4a', ink: '#5a2a14' },
];

/** Medal of the first, second or third place. Centred, 88 x 88. */
export function medal(place: number): Svg {
  const { metal, cloth, ink } = PLACES[place - 1];
  const leaf = shape('M0 -10C7 -4 7 5 0 10C-7 5 -7 -4 0 -10Z', metal, 2.2);
  const spray = [0, 1, 2, 3, 4].map(i => {
    const degrees = 152 - i * 31;
    const angle = (degrees * Math.PI) / 180;
    return at(+(Math.cos(angle) * 33).toFixed(1), +(Math.sin(angle) * 33 - 4).toFixed(1), leaf, 1, degrees - 200);
  });
  return [
    shape('M-20 12L-26 44L-13 36L-4 44L-2 16Z', cloth, 2.6),
    shape('M20 12L26 44L13 36L4 44L2 16Z', dark(cloth, 0.14), 2.6),
    ...spray,
    at(0, 0, spray, [-1, 1]),
    circle(0, -4, 27, { fill: ink }),
    circle(0, -4, 24.6, { fill: linearXY(-18, -24, 18, 18, [light(metal, 0.8), [0.45, metal], dark(metal, 0.4)]) }),
    circle(0, -4, 19, {
      fill: linearXY(-14, -20, 14, 14, [dark(metal, 0.35), light(metal, 0.25)]),
      stroke: dark(metal, 0.5),
      strokeWidth: 1.6,
    }),
    text(0, -5, place, { size: 31, anchor: 'middle', face: 'serif', fill: '#fffdf0', stroke: ink, edge: 3.2 }),
    shape('M-12 -28L-9 -40L0 -33L9 -40L12 -28Z', light(metal, 0.1), 2.4),
  ].join('');
}
