import { type Colour, dark, light } from '../../draw/colour';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import type { Piece, Rows } from '../mesh/piece';
import { decalOn, oval } from './decal';

export interface EyeLook {
  iris: Colour;
  brow: Colour;
  /** Half the height of an eye. */
  high?: number;
  /** How far the outer corners are raised. */
  tilt?: number;
  /** Share that the upper lid leaves open. Closed eyes are arcs, which bend upwards if `merry`. */
  open?: number;
  merry?: boolean;
  /** Thickness of the eyebrows. */
  brows?: number;
  /** Draws a glowing light instead of an eye. */
  glow?: boolean;
  /** Covers the right eye with a patch. */
  patch?: boolean;
}

export interface EyePlace {
  /** Distance from the middle of the face to the centre of an eye. */
  x: number;
  y: number;
  size?: number;
}

const WHITE = '#ffffff';
const LASHES = '#35192c';
const PATCH = '#35283c';

/** Adds a pair of eyes as flat shapes on a skull. They have their own bone, which is scaled vertically to blink. */
export function eyes(mesh: MeshBuilder, skull: Piece, look: EyeLook, place: EyePlace): void {
  const { iris, brow, high = 0.1, tilt = 0, open = 1, merry, brows = 1, glow, patch } = look;
  const { x, y, size = 1 } = place;
  const add = (outline: Rows, lift: number, colour: Colour, shine = 0.75, to?: Colour, bone = 'Eyes') =>
    mesh.add(decalOn(skull, outline, lift * size), bone, { colour, to, glow: shine }, { decal: true });

  for (const side of [1, -1]) {
    const at = (line: number[][], lean = tilt) =>
      line.map(([a, b]) => [x * side + a * size, y + (b + a * side * lean) * size]);
    if (glow) {
      add(at(oval(0, 0, 0.078, 0.052)), 0.006, iris, 0.97, WHITE);
      continue;
    }
    if (patch && side < 0) {
      cover(add, at(oval(0, 0, 0.1, 0.09, 8)), y);
      continue;
    }
    if (open) {
      // The upper lid cuts off what is above it.
      const lid = high * (open * 2 - 1);
      const under = (line: number[][], edge = lid) =>
        at(open < 1 ? line.map(([a, b]) => [a, Math.min(b, edge)]) : line);
      // The lashes are longer at the outer corner.
      const lashes = oval(0, 0.012, 0.082, high + 0.018, 12);
      const drawn = lashes.map(([a, b]) =>
        a * side > 0.05 && b > high * 0.3 ? [a + 0.016 * side, b + 0.006] : [a, b],
      );
      add(under(drawn, lid + 0.022), 0.004, LASHES);
      add(under(oval(0.002 * side, -0.012, 0.068, high - 0.006, 12)), 0.008, WHITE, 0.85, '#cfcbe6');
      const ball = oval(-0.005 * side, -0.006, 0.057, high - 0.007, 12);
      add(under(ball), 0.012, light(iris, 0.2), 0.92, dark(iris, 0.85));
      add(under(oval(-0.006 * side, 0.006, 0.024, high * 0.42, 8)), 0.015, dark(iris, 0.92));
      // Highlights, not mirrored: the light comes from the same side for both eyes.
      add(at(oval(-0.024, Math.min(high * 0.42, lid - 0.026), 0.022, 0.027, 8), 0), 0.018, WHITE, 0.96);
      add(at(oval(0.02, -high * 0.5, 0.011, 0.012, 6), 0), 0.018, WHITE, 0.9);
    } else for (const piece of closedEye(merry ? 0.07 : -0.05)) add(at(piece), 0.008, LASHES);
    const arch = [
      [-0.07 * side, high + 0.033 - tilt * 0.1],
      [0, high + 0.03 + 0.03 * brows],
      [0.075 * side, high + 0.038 + tilt * 0.08],
      [0, high + 0.03],
    ];
    add(at(arch), 0.008, brow, 0.4, undefined, 'Head');
  }
}

/** The line of a closed eye, in pieces, since a decal can't be hollow. */
const closedEye = (bend: number): number[][][] =>
  [-1, -0.5, 0, 0.5].map(from => {
    const [a, b] = [from, from + 0.5].map(x => [x * 0.08, (1 - x * x) * bend - 0.01]);
    return [a, b, [b[0], b[1] - 0.024], [a[0], a[1] - 0.024]];
  });

type Add = (outline: Rows, lift: number, colour: Colour, shine: number, to?: Colour, bone?: string) => void;

/** An eye patch, and the band that holds it across the face. */
function cover(add: Add, patch: number[][], y: number): void {
  add(patch, 0.02, PATCH, 0.3, undefined, 'Head');
  for (let i = 0; i < 5; i++) {
    const a = -0.34 + i * 0.12;
    const b = y + a * 0.42 + 0.13;
    const piece = [
      [a, b],
      [a, b + 0.035],
      [a + 0.125, b + 0.087],
      [a + 0.125, b + 0.052],
    ];
    add(piece, 0.011, PATCH, 0.3, undefined, 'Head');
  }
}
