import { type Colour, dark, light } from '../../draw/colour';
import type { Paint } from '../mesh/MeshBuilder';
import { type Piece, stack } from '../mesh/piece';

const LOBES = 6;
const SIDES = LOBES * 2;

/** A cushion of leaves or moss: two rows of lobes, one above the gaps of the other. */
export function clump(): Piece {
  const piece = stack('-.19 .2, -.12 .3, .0 .25, .05 .27, .16 .14, .2 0', SIDES, 2, 0);
  for (const [i, point] of piece.points.slice(0, SIDES * 4).entries()) {
    const isUpper = i >= SIDES * 2;
    if (i % 2 === Number(isUpper)) continue;
    point.set(point.x * 0.86, point.y + 0.04, point.z * 0.86);
  }
  return piece;
}

/** Dark below, and lit from above. */
export const leafy = (leaf: Colour): Paint => ({
  colour: leaf,
  flow: (_at, { y }) => (y > 0 ? light(leaf, 0.45 * y) : dark(leaf, -0.6 * y)),
});
