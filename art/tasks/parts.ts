import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { at, circle, linear, path, type Svg } from '../draw/svg';

/** An archery target with an arrow in it. Centred, about 88 wide. */
export const archeryTarget = (): Svg =>
  circle(0, 0, 38, { fill: '#fff6de', ...line(4.5, '#5a0c18') }) +
  ['#e03c3a', '#fff6de', '#e03c3a', '#ffd24a'].map((fill, i) => circle(0, 0, 31 - i * 8, { fill })).join('') +
  stroke('M2 -2L34 -34', '#3a1f10', 8) +
  stroke('M2 -2L34 -34', '#d9a05c', 4) +
  shape('M24 -26L26 -40L38 -46L37 -37L46 -38L40 -26Z', '#5fa4f2', 3);

/** A hanging pennant that ends in a point. */
export function pennant(width: number, height: number, cloth: Colour, trim: Colour): Svg {
  const outline = (inset: number) =>
    `M${inset} ${inset}H${width - inset}V${height - 16 - inset / 2}L${width / 2} ${height - inset}L${inset} ${height - 16 - inset / 2}Z`;
  return (
    path(outline(2), {
      fill: linear([light(cloth, 0.25), [0.45, cloth], dark(cloth, 0.3)]),
      ...line(3, dark(trim, 0.7)),
    }) + stroke(outline(6), trim, 2.2)
  );
}

/** Centred. */
export const greenTick = (scale = 1): Svg =>
  at(0, 0, stroke('M-22 0L-7 16L24 -18', '#0f3a12', 17) + stroke('M-22 0L-7 16L24 -18', '#6fe04a', 10), scale);

/** A camp's tent. Its origin stands on the ground. */
export const tent = (colour: Colour): Svg =>
  stroke('M0 -130V-168', '#5a3a24', 4) +
  shape('M0 -168L36 -158L0 -146Z', '#ffd24a', 2.4) +
  shape('M-110 0Q-60 -50 0 -134Q60 -50 110 0Z', '#f6e6c2') +
  shape('M-72 0Q-36 -56 0 -134Q-20 -60 -40 0ZM72 0Q36 -56 0 -134Q20 -60 40 0Z', colour, 2) +
  path('M-24 0Q-8 -34 0 -78Q8 -34 24 0Z', { fill: '#2a1830' });
