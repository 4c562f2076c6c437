import { type Colour, dark, light } from '../../draw/colour';
import type { Add } from '../mesh/adder';
import { decalOn, heldOn, strokeOn } from '../mesh/decal';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { both, curved, onSide, type Piece, parseRows, type Rows, stack, tube } from '../mesh/piece';
import { plain } from './body';

/** Glows, and is paler towards its end. */
export const fiery = (colour: Colour): Paint => ({ colour, to: light(colour, 0.75), glow: 0.95 });

/** Colour of the sockets around them. */
const HOLLOW = '#221238';
const ANGRY = parseRows('-.09 -.02, -.005 .03, .1 .085, .085 -.005, .02 -.055, -.05 -.055');

/** Adds a pair of slanted, glowing eyes to a skull. `x` is the distance of each from the middle of the face. */
export function glare(mesh: MeshBuilder, skull: Piece, colour: Colour, x: number, y: number, size = 1): void {
  both(s => {
    const eye = ANGRY.map(([a, b]) => [(x + a * size) * s, y + b * size]);
    const hollow = ANGRY.map(([a, b]) => [(x + a * size * 1.2) * s, y + b * size * 1.45]);
    mesh.add(decalOn(skull, heldOn(skull, hollow), 0.01), 'Head', plain(HOLLOW), { decal: true });
    mesh.add(decalOn(skull, eye, 0.02), 'Eyes', fiery(colour), { decal: true });
  });
}

/** Adds a ridge above the eyes, which makes every face look angry. `width` is half of it. */
export function brow(add: Add, colour: Colour, width: number, [y, z]: [y: number, z: number], tilt = 14): void {
  const ridge = stack(
    [-0.035, 0.025, 0.08].map((level, i) => [level, width * [0.92, 1, 0.68][i], 0.1 - i * 0.01]),
    6,
    2.6,
  );
  add(ridge, 'Head', plain(colour), { at: [0, y, z], turn: [tilt, 0, 0] }, { crease: 14 });
}

/** Adds a horn along a path on the left side, and its mirror image. */
export function horns(add: Add, path: Rows, radii: Rows, colour: Colour, bone = 'Head'): void {
  both(s => {
    const horn: Paint = { colour: dark(colour, 0.25), to: light(colour, 0.5), shine: 0.2 };
    add(tube(curved(onSide(path, s)), curved(radii), 7, [0, 0, 1]), bone, horn);
  });
}

/** Draws a line of changing width on a piece: a path of x, y and half the width. */
export const crack = (mesh: MeshBuilder, on: Piece, path: Rows, bone: string, paint: Paint): void =>
  mesh.add(strokeOn(on, path, 0.014), bone, paint, { decal: true });
