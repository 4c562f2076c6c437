import { dark, light } from '../draw/colour';
import { at, circle, linear, path, radialXY, type Svg, times } from '../draw/svg';

/** Notification dot. Centred, r 12.5. */
export const redPoint = (): Svg =>
  circle(0, 1.5, 13, { fill: '#2a0408', opacity: 0.45 }) +
  circle(0, 0, 12.5, { fill: '#fff4dc' }) +
  circle(0, 0, 10.5, { fill: radialXY(-3, -4, 14, ['#ff8a70', '#f0352c', '#b40f18']) }) +
  path('M-6 -5C-3 -9 3 -9 6 -5C3 -6.5 -3 -6.5 -6 -5Z', { fill: '#fff', opacity: 0.75 });

const OUTLINE = 'M0 -14L4.3 -5L14 -3.7L6.9 3.2L8.7 13L0 8.3L-8.7 13L-6.9 3.2L-14 -3.7L-4.3 -5Z';
const FACETS = 'M0 -14L4.3 -5L0 0ZM0 0L14 -3.7L6.9 3.2ZM0 0L8.7 13L0 8.3ZM0 0L-8.7 13L-6.9 3.2ZM0 0L-14 -3.7L-4.3 -5Z';
const STAR = { gold: '#ffc42e', red: '#f4543a', violet: '#b06aff', off: '#3a4468' } as const;
export type StarKind = keyof typeof STAR;

/** Centred, r 14 without its outline. Six hero stars show as one red star, seven as two. */
export function star(kind: StarKind = 'gold', scale = 1): Svg {
  const colour = STAR[kind];
  const line = kind === 'off' ? '#141a32' : dark(colour, 0.72);
  return at(
    0,
    0,
    path(OUTLINE, { fill: colour, stroke: line, strokeWidth: 4.6, strokeLinejoin: 'round' }) +
      path(OUTLINE, { fill: linear([light(colour, 0.7), colour, dark(colour, 0.22)]) }) +
      (kind === 'off' ? '' : path(FACETS, { fill: '#7a2c08', opacity: 0.2 })),
    scale,
  );
}
/** A centred row of `total` places, the first `n` of them shining. */
export const stars = (n: number, total: number, scale = 1, kind: StarKind = 'gold', gap = 25): Svg =>
  times(total, i => at((i - (total - 1) / 2) * gap * scale, 0, star(i < n ? kind : 'off', scale)));
