import { Euler, MathUtils, Matrix4, Quaternion, ShapeUtils, Vector2, Vector3 } from 'three';

export type Point = [x: number, y: number, z: number];
/** Rows of numbers, or the same as text: "0 .56, .14 .26, .3 0". */
export type Rows = string | number[][];

export const parseRows = (rows: Rows): number[][] =>
  typeof rows === 'string' ? rows.split(',').map(row => row.trim().split(/\s+/).map(Number)) : rows;

export const vec3 = (x = 0, y = 0, z = 0): Vector3 => new Vector3(x, y, z);
/** The rotation of a bone or of a scene's node. */
export const rotationOf = (degrees: Point): Quaternion =>
  new Quaternion().setFromEuler(new Euler(...(degrees.map(d => d * MathUtils.DEG2RAD) as Point), 'YXZ'));
export const meanOf = (points: Vector3[]): Vector3 =>
  points.reduce((sum, point) => sum.addScaledVector(point, 1 / points.length), vec3());

/** A low-poly mesh, usually closed. Models consist of many that overlap; their vertices are never merged. */
export interface Piece {
  points: Vector3[];
  /** Position of each point along the piece, 0 to 1, for colour gradients. */
  gradient: number[];
  triangles: Point[];
  /** Colour band of each triangle, counted along the piece. The cap at the start has band -1. */
  bands: number[];
  /** Of each point, in place of those of its triangles. */
  normals?: Vector3[];
}

export const emptyPiece = (): Piece => ({ points: [], gradient: [], triangles: [], bands: [] });

/**
 * Connects rows of points with triangles and closes both ends. A row of one point is a tip. In a `loop` the last row
 * joins the first.
 */
export function connectRows(open: Vector3[][], loop = false, isOpen = loop): Piece {
  const rows = loop ? [...open, open[0]] : open;
  const piece = emptyPiece();
  const add = (band: number, ...triangle: Point) => {
    piece.triangles.push(triangle);
    piece.bands.push(band);
  };
  const ids = rows.map((row, i) =>
    row.map(point => {
      piece.gradient.push(i / (rows.length - 1));
      return piece.points.push(point) - 1;
    }),
  );
  for (let i = 0; i + 1 < ids.length; i++) {
    const low = ids[i];
    const high = ids[i + 1];
    const count = Math.max(low.length, high.length);
    for (let j = 0; j < count; j++) {
      const k = (j + 1) % count;
      if (low.length > 1) add(i, low[j], high[high.length > 1 ? j : 0], low[k]);
      if (high.length > 1) add(i, low[low.length > 1 ? k : 0], high[j], high[k]);
    }
  }
  if (isOpen) return piece;
  const first = ids[0];
  const last = ids[ids.length - 1];
  for (let j = 1; j + 1 < first.length; j++) add(-1, first[0], first[j], first[j + 1]);
  for (let j = 1; j + 1 < last.length; j++) add(rows.length - 2, last[0], last[j + 1], last[j]);
  return piece;
}

/** Connects rings, and leaves the ends open. */
export const openRows = (rows: Vector3[][]): Piece => connectRows(rows, false, true);

/** Quadrangles between pairs of points. */
export const strip = (points: Vector3[]): Piece => {
  const triangles = points.slice(2).map((_, i): Point => (i % 2 ? [i, i + 1, i + 2] : [i + 1, i, i + 2]));
  const gradient = points.map((_, i) => (i >> 1) / (points.length / 2 - 1));
  return { points, triangles, gradient, bands: triangles.map(() => 0) };
};

interface Ring {
  middle: Vector3;
  /** Half axes of the ellipse. If both are 0, the ring is a tip. */
  across: Vector3;
  along: Vector3;
}

/** A place on a rounded outline with so many sides. `power` 2 gives an ellipse, more gives a rounded box. */
export function roundedCorner(i: number, sides: number, power: number): [across: number, along: number] {
  const angle = (i / sides) * Math.PI * 2;
  const bend = (c: number) => Math.sign(c) * Math.abs(c) ** (2 / power);
  return [bend(Math.cos(angle)), bend(Math.sin(angle))];
}

/**
 * Mesh over a row of rings. `power` 2 gives ellipses, more gives rounded boxes. `turn` rotates the corners, in sides.
 */
function loft(rings: Ring[], sides: number, power: number, turn = 0): Piece {
  const row = ({ middle, across, along }: Ring) => {
    if (across.lengthSq() + along.lengthSq() < 1e-8) return [middle];
    return Array.from({ length: sides }, (_, j) => {
      const [x, y] = roundedCorner(j + turn, sides, power);
      return middle.clone().addScaledVector(across, x).addScaledVector(along, y);
    });
  };
  return connectRows(rings.map(row));
}

/** Mesh over horizontal rings, from bottom to top: [y, half width, half depth, z, x]. */
export const stack = (rings: Rows, sides = 8, power = 2, turn = 0.5): Piece =>
  loft(
    parseRows(rings).map(([y, a, b = a, z = 0, x = 0]) => ({
      middle: vec3(x, y, z),
      across: vec3(a),
      along: vec3(0, 0, b),
    })),
    sides,
    power,
    turn,
  );

/**
 * A tube along a path. Each point has a radius, or half the width and half the thickness; the last entry holds for all
 * points that follow. `side` is the direction of the width.
 */
export function tube(path: Rows, radii: Rows, sides = 6, side: Point = [1, 0, 0], power = 2): Piece {
  const points = parseRows(path).map(([x, y, z]) => vec3(x, y, z));
  const thickness = parseRows(radii);
  const rings = points.map((middle, i) => {
    const next = points[Math.min(i + 1, points.length - 1)];
    const way = next
      .clone()
      .sub(points[Math.max(i - 1, 0)])
      .normalize();
    const thick = way
      .clone()
      .cross(vec3(...side))
      .normalize();
    const across = thick.clone().cross(way);
    const [a, b = a] = thickness[Math.min(i, thickness.length - 1)];
    return { middle, across: across.multiplyScalar(a), along: thick.multiplyScalar(b) };
  });
  return loft(rings, sides, power);
}

/** Makes a toothed hem: moves every second one of `count` points up, and towards the middle by a share. */
export function notched(piece: Piece, first: number, count: number, rise: number, inwards = 0): Piece {
  for (let i = first; i < first + count; i += 2) {
    const { x, y, z } = piece.points[i];
    piece.points[i].set(x * (1 - inwards), y + rise, z * (1 - inwards));
  }
  return piece;
}

/** Leaves out both ends of a `stack` or `tube`, where other pieces hide them. */
export function withoutEnds(piece: Piece, sides: number): Piece {
  const count = piece.triangles.length - 2 * (sides - 2);
  return { ...piece, triangles: piece.triangles.slice(0, count), bands: piece.bands.slice(0, count) };
}

/** Rounds a path, or the radii along it: puts points between the given ones, on a curve through them. */
export function curved(rows: Rows, steps = 2): number[][] {
  const points = parseRows(rows);
  const last = points.length - 1;
  const blend = (i: number, t: number) => {
    const [a, b, c, d] = [i - 1, i, i + 1, i + 2].map(k => points[Math.min(last, Math.max(0, k))]);
    return b.map((value, k) => {
      const slope = (c[k] - a[k]) / 2;
      const next = (d[k] - value) / 2;
      const gap = value - c[k];
      return value + slope * t + (-3 * gap - 2 * slope - next) * t ** 2 + (2 * gap + slope + next) * t ** 3;
    });
  };
  return [
    ...points.slice(1).flatMap((_, i) => Array.from({ length: steps }, (_, k) => blend(i, k / steps))),
    points[last],
  ];
}

/**
 * A flat shape with bevelled edges, like a blade or a shield. `thick` is half the thickness; `inset` is the bevel's
 * width as a share of the distance to the centre.
 */
export function plate(outline: Rows, thick = 0.02, inset = 0.3): Piece {
  const dots = parseRows(outline);
  const flat = dots.map(([x, y]) => new Vector2(x, y));
  const line = ShapeUtils.area(flat) < 0 ? dots.slice().reverse() : dots;
  const n = line.length;
  const middle = centreOf(line);
  const ring = (z: number, k: number) =>
    line.map(([x, y]) => vec3(x + (middle[0] - x) * k, y + (middle[1] - y) * k, z));
  const piece = emptyPiece();
  piece.points = [...ring(0, 0), ...ring(thick, inset), ...ring(-thick, inset)];
  piece.gradient = piece.points.map((_, i) => (i < n ? 1 : 0));
  const add = (band: number, ...triangles: Point[]) => {
    for (const triangle of triangles) {
      piece.triangles.push(triangle);
      piece.bands.push(band);
    }
  };
  for (let i = 0; i < n; i++) {
    const j = (i + 1) % n;
    add(1, [i, j, n + i], [j, n + j, n + i], [j, i, 2 * n + i], [j, 2 * n + i, 2 * n + j]);
  }
  const faces = ShapeUtils.triangulateShape(
    line.map(([x, y]) => new Vector2(x, y)),
    [],
  );
  for (const [a, b, c] of faces) add(0, [n + a, n + b, n + c], [2 * n + a, 2 * n + c, 2 * n + b]);
  return piece;
}

export const centreOf = (line: number[][]): number[] =>
  line.reduce((sum, [x, y]) => [sum[0] + x / line.length, sum[1] + y / line.length], [0, 0]);

/** Completes a symmetric outline from its right half, which runs from top to bottom. */
export function mirrored(half: Rows): number[][] {
  const line = parseRows(half);
  const left = line.filter(([x]) => x !== 0).map(([x, y]) => [-x, y]);
  return [...line, ...left.reverse()];
}

/** Mirrors rows of points that describe the left side: 1 for left, -1 for right. */
export const onSide = (rows: Rows, side: number): number[][] =>
  parseRows(rows).map(([x, ...rest]) => [x * side, ...rest]);

/** Makes something on the left, and then on the right. */
export const both = (make: (side: 1 | -1, name: 'L' | 'R') => void): void => {
  make(1, 'L');
  make(-1, 'R');
};

export const scaled = (outline: Rows, x: number, y = x): number[][] =>
  parseRows(outline).map(dot => [dot[0] * x, dot[1] * y]);

/** `turn` is in degrees, about x, then y, then z. */
export interface Transform {
  at?: Point;
  turn?: Point;
  size?: number | Point;
}

function matrixOf({ at = [0, 0, 0], turn = [0, 0, 0], size = 1 }: Transform): Matrix4 {
  const angles = new Euler(...(turn.map(degrees => degrees * MathUtils.DEG2RAD) as Point));
  const scale = typeof size === 'number' ? vec3(size, size, size) : vec3(...size);
  return new Matrix4().compose(vec3(...at), new Quaternion().setFromEuler(angles), scale);
}

export function transformed(piece: Piece, place: Transform): Piece {
  const matrix = matrixOf(place);
  return { ...piece, points: piece.points.map(point => point.clone().applyMatrix4(matrix)) };
}
