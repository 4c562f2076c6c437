// What art, screens and rules of the draws must agree on.

/** The camps of the void array's crystals. A crystal's `dirType` is its place here, from 1. */
export const CRYSTAL_CAMPS: readonly (readonly number[])[] = [[1], [2], [3], [4], [5, 6]];

/** Of the wishing pool's wheel. */
export const WHEEL_POSITIONS = 8;
