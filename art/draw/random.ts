/** Seeded random numbers from 0 to 1: the same seed always draws the same picture. */
export function rng(seed: number): () => number {
  let state = seed * 2654435761 + 1013904223;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Rounds to one decimal: finer than any baked pixel, and it keeps the SVG text short. */
export const oneDecimal = (n: number): number => +n.toFixed(1);
