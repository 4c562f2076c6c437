import type { Colour } from '../../draw/colour';
import type { Paint } from '../mesh/MeshBuilder';
import { notched, type Piece, stack } from '../mesh/piece';
import { toned } from './body';

const LOBES = 5;
const SIDES = LOBES * 2;

/** A cushion of leaves or moss: two rows of lobes, one above the gaps of the other. */
export function clump(): Piece {
  const piece = stack('-.18 .2, -.11 .3, .03 .28, .15 .16, .2 0', SIDES, 2, 0);
  notched(piece, 1, SIDES * 2, 0.04, 0.14);
  return notched(piece, SIDES * 2, SIDES, 0.04, 0.14);
}

export const leafy = (leaf: Colour): Paint => toned(leaf, leaf, 1.5);
