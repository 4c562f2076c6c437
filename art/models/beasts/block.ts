import { Euler, MathUtils } from 'three';
import { type Colour, light } from '../../draw/colour';
import type { Paint } from '../mesh/MeshBuilder';
import { connectRows, type Piece, type Point, vec3 } from '../mesh/piece';

/** How a stone is cut. */
export interface Cut {
  /** Breadth of the upper end, as a share of the lower. */
  top?: number;
  /** Width of the bevelled edges. */
  bevel?: number;
  /** Degrees by which the upper end is turned, so that no two stones look alike. */
  twist?: number;
}

/** The least share of a normal along one axis that makes a face. All others are edges. */
const FACE = 0.9;

/** A hewn stone: a box with bevelled edges. `half` is half its size. Its faces have band 0 and its edges band 1. */
export function block([width, height, depth]: Point, { top = 1, bevel = 0.05, twist = 0 }: Cut = {}): Piece {
  const ring = (y: number, size: number, inset: number) => {
    const [a, b] = [width * size - inset, depth * (0.7 + 0.3 * size) - inset];
    const turn = new Euler(0, twist * MathUtils.DEG2RAD * (0.5 + y / height / 2), 0);
    const corners = [
      [a, b - bevel],
      [a - bevel, b],
    ];
    const quarter = [...corners, ...corners.map(([x, z]) => [-x, z]).reverse()];
    return [...quarter, ...quarter.map(([x, z]) => [-x, -z])].map(([x, z]) => vec3(x, y, z).applyEuler(turn));
  };
  const piece = connectRows([
    ring(-height, 1, bevel),
    ring(bevel - height, 1, 0),
    ring(height - bevel, top, 0),
    ring(height, top, bevel),
  ]);
  piece.bands = piece.triangles.map(corners => {
    const [a, b, c] = corners.map(k => piece.points[k]);
    const { x, y, z } = b.clone().sub(a).cross(c.clone().sub(a)).normalize();
    return Math.max(Math.abs(x), Math.abs(y), Math.abs(z)) > FACE ? 0 : 1;
  });
  return piece;
}

/** Stone with worn, paler edges. */
export const hewn = (colour: Colour): Paint => ({ colour: [colour, light(colour, 0.28)] });
