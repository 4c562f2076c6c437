/** Repeatable random numbers from 0 to 1: the same seed always draws the same picture. */
export function rng(seed: number): () => number {
  let state = seed * 2654435761 + 1013904223;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** One decimal is finer than any pixel we bake, and keeps the drawing text short. */
export const short = (n: number): number => +n.toFixed(1);
