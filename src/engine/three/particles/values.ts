import type { Curve, Spread } from '#formats/show';

/** The value of a curve at a share of the time. */
export function curveAt(curve: Curve, share: number): number {
  if (typeof curve === 'number') return curve;
  let i = 0;
  while (i < curve.length && curve[i][0] <= share) i++;
  if (i === 0) return curve[0][1];
  const [from, start] = curve[i - 1];
  if (i === curve.length) return start;
  const [to, end] = curve[i];
  return start + ((end - start) * (share - from)) / (to - from);
}

/** A value between the least and the most. */
export const spreadAt = (spread: Spread, share: number): number =>
  typeof spread === 'number' ? spread : spread[0] + (spread[1] - spread[0]) * share;

const STEPS = [0.618034, 0.754878, 0.56984, 0.819173, 0.671044, 0.856675];

/** A stable, evenly spread pseudo-random number for a particle, 0 to 1. */
export const randomOf = (piece: number, which: number): number =>
  ((piece + 1) * STEPS[which % STEPS.length] + which * 0.37) % 1;
