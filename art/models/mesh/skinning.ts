import { MathUtils } from 'three';
import type { Skinning } from './MeshBuilder';

/** Skinning that blends from one bone to another between two heights, or two places along another axis. */
export const blend =
  (first: string, second: string, from: number, to: number, axis: 'y' | 'z' = 'y'): Skinning =>
  at => {
    const share = MathUtils.clamp((at[axis] - from) / (to - from), 0, 1);
    return [
      [first, 1 - share],
      [second, share],
    ];
  };
