import { MathUtils, type Vector3 } from 'three';
import { type Colour, dark, light } from '../../draw/colour';
import type { MeshBuilder, Skinning } from '../mesh/MeshBuilder';
import { connectRows, type Piece, strip, vec3 } from '../mesh/piece';
import { HEAD_Y } from './proportions';

/** Length of the arc from the crown to the widest part of the head. */
const ARCH = 0.56;
/** Breadth of the ink along the lower edge. */
const LINE = 0.02;
const HEM = 0.045;

/**
 * A column runs from the crown down to a height, relative to the centre of the head. Its angle is measured from the face,
 * towards the left.
 */
export type Column = [degrees: number, end: number];

export interface ShellOptions {
  /** Distance from the skull. */
  puff?: number;
  /** How much it widens below the widest part of the head. */
  flare?: number;
  bone?: Skinning;
  shine?: number;
  /** Colour of a hem along the lower edge. */
  trim?: Colour;
  /** Numbers of rows of points above and below the widest part of the head. */
  high?: number;
  low?: number;
  /** Adds the highlight of hair, and lines between its locks. */
  strands?: boolean;
}

const lengthOf = (end: number): number =>
  end > 0.03 ? (Math.acos(Math.min(1, (end - 0.03) / 0.37)) / (Math.PI / 2)) * ARCH : ARCH + 0.03 - end;

/** Adds a shell around the skull, and returns it: hair, a hood or a helmet. */
export function shell(mesh: MeshBuilder, colour: Colour, columns: Column[], cut: ShellOptions = {}): Piece {
  const { puff = 0.06, flare = 0.12, bone = 'Head', shine = 0, high = 5, low = 1, trim, strands } = cut;
  /** The point of a column at a distance from the crown. */
  const place = (degrees: number, way: number, thick = puff): Vector3 => {
    const angle = degrees * MathUtils.DEG2RAD;
    const bend = Math.min(1, way / ARCH) * (Math.PI / 2);
    const drop = Math.max(0, way - ARCH);
    const hanging = Math.max(0, drop - 0.22);
    const r = Math.sin(bend) ** 0.92 + Math.min(0.3, drop) * flare;
    return vec3(
      Math.sin(angle) * (r - hanging * 0.5) * (0.362 + thick),
      HEAD_Y + 0.03 + Math.cos(bend) * (0.335 + thick) - drop,
      Math.cos(angle) * (r + hanging * 0.1) * (0.35 + thick) - 0.012 - 0.02 * Math.cos(bend),
    );
  };
  const ring = (way: (length: number) => number, thick?: number) =>
    columns.map(([degrees, end]) => place(degrees, way(lengthOf(end)), thick));
  const edge = LINE + (trim ? HEM : 0);
  const longest = Math.max(...columns.map(([, end]) => lengthOf(end))) - edge;
  const rows = (count: number, from: number, to: number) =>
    Array.from({ length: count }, (_, i) => from + ((to - from) * (i + 1)) / count);
  const levels = [...rows(high, 0, ARCH), ...rows(low, ARCH, longest)];
  const piece = connectRows([
    [vec3(0, HEAD_Y + 0.365 + puff, -0.03)],
    ...levels.map((level, i) =>
      ring(length => Math.min(level, (length - edge) * (1 - (levels.length - 1 - i) * CROWDED))),
    ),
    ...(trim ? [ring(length => length - edge, puff + 0.012), ring(length => length - LINE, puff + 0.012)] : []),
    // The edge bends towards the skull.
    ring(length => length, puff * 0.7),
    [vec3(0, HEAD_Y, -0.03)],
  ]);
  const body = levels.map(() => light(colour, 0.1));
  const paint = {
    colour: [...body, ...(trim ? [trim, trim] : []), dark(colour, 0.75)],
    to: trim ? undefined : dark(colour, 0.25),
  };
  mesh.add(piece, bone, { ...paint, shine }, { crease: 75, covers: 'Head' });
  if (!strands) return piece;
  const above = (degrees: number, way: number) => place(degrees, way, puff + 0.006);
  highlight(mesh, light(colour, 0.36), columns, above);
  for (const [i, [degrees, end]] of columns.entries()) {
    const [before, after] = [columns.at(i - 1)!, columns[(i + 1) % columns.length]];
    if (end > before[1] + 0.02 && end > after[1] + 0.02)
      strand(mesh, dark(colour, 0.6), degrees, lengthOf(end), above, bone);
  }
  for (const degrees of [158, 198]) {
    const end = endAt(columns, degrees);
    if (end < LONG) strand(mesh, dark(colour, 0.45), degrees, lengthOf(end), above, bone);
  }
  return piece;
}

/** Distance between the rows at the end of a short column, as a share of its length. */
const CROWDED = 0.08;

/** Hair that ends lower is parted into locks behind. */
const LONG = -0.45;

type Place = (degrees: number, way: number) => Vector3;

/** Pairs of points along the highlight. */
const SHINE = 9;

/** Adds a crescent of light to the front and the back of the hair. */
function highlight(mesh: MeshBuilder, colour: Colour, columns: Column[], place: Place): void {
  for (const middle of [-8, 180]) {
    const points = Array.from({ length: SHINE }, (_, i) => {
      const aside = (2 * i) / (SHINE - 1) - 1;
      const degrees = middle + aside * 58;
      const from = 0.25 + 0.06 * aside ** 2;
      const last = lengthOf(endAt(columns, degrees)) - 0.07;
      return [from + 0.085 * (1 - aside ** 2) ** 0.7, from].map(way => place(degrees, Math.min(way, last)));
    });
    mesh.add(strip(points.flat()), 'Head', { colour, glow: 0.2 }, { decal: true });
  }
}

/** Where the hair ends between two columns. */
function endAt(columns: Column[], degrees: number): number {
  const next = columns.findIndex(([angle]) => angle >= degrees);
  const [[from, start], [to, end]] = [columns[Math.max(0, next - 1)], columns[Math.max(0, next)]];
  return to > from ? start + ((end - start) * (degrees - from)) / (to - from) : end;
}

/** The line between two locks, from the gap at their ends upwards. */
function strand(
  mesh: MeshBuilder,
  colour: Colour,
  degrees: number,
  length: number,
  place: Place,
  bone: Skinning,
): void {
  const points = [1, 0.8, 0.6, 0.45].flatMap((share, i) => {
    const half = [1.6, 1.3, 0.9, 0][i];
    const way = Math.max((length - LINE) * share, 0.36);
    return [place(degrees + half, way), place(degrees - half, way)];
  });
  mesh.add(strip(points), bone, { colour }, { decal: true });
}
