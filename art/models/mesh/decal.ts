import { Ray, Triangle, type Vector3 } from 'three';
import { areaOf } from './outline';
import { centreOf, meanOf, type Piece, type Point, parseRows, type Rows, roundedCorner, strip, vec3 } from './piece';

/** A rounded outline with `count` corners; `power` 2 gives an ellipse. */
export const oval = (x: number, y: number, a: number, b: number, count = 10, power = 2.4): number[][] =>
  Array.from({ length: count }, (_, i) => {
    const [across, along] = roundedCorner(i + 0.5, count, power);
    return [x + across * a, y + along * b];
  });

/** Wider shapes have a ring of points inside, to follow a round surface. */
const WIDE = 0.24;

/**
 * Projects a flat outline onto the front of a piece, at a distance of `lift`. As a mesh it stays sharp at every size,
 * which a texture would not. Its gradient runs upwards, or from the centre.
 */
export function decalOn(on: Piece, outline: Rows, lift: number, fromCentre = false): Piece {
  const rim = parseRows(outline);
  const line = areaOf(rim) < 0 ? rim.toReversed() : rim;
  const [middleX, middleY] = centreOf(line);
  const xs = line.map(([x]) => x);
  const ys = line.map(([, y]) => y);
  const low = Math.min(...ys);
  const high = Math.max(...ys);
  const isWide = Math.max(...xs) - Math.min(...xs) > WIDE;
  const rings = (isWide ? [1, 0.55] : [1]).map(share =>
    line.map(([x, y]) => [middleX + (x - middleX) * share, middleY + (y - middleY) * share, share]),
  );
  const dots = [[middleX, middleY, 0], ...rings.flat()];
  const n = line.length;
  const inner = isWide ? n : 0;
  const triangles = line.flatMap((_, i): Point[] => {
    const [a, b] = [i + 1, ((i + 1) % n) + 1];
    const fan: Point = [0, a + inner, b + inner];
    return isWide ? [fan, [a, b, a + n], [b, b + n, a + n]] : [fan];
  });
  return {
    ...spotsOn(on, dots, lift),
    gradient: dots.map(([, y, share]) => (fromCentre ? share : (y - low) / (high - low || 1))),
    bands: triangles.map(() => 0),
    triangles,
  };
}

/** Space beside a line that lies at the edge of a piece. */
const MARGIN = 0.022;
/** Longer parts of a line would sink into a round surface. */
const REACH = 0.07;
/** Width of a line's ends, as a share of the whole. */
const ENDS = 0.45;

/** Lays a line on the front of a piece, like `decalOn`. Its points have x, y and half the width. */
export function strokeOn(on: Piece, path: Rows, lift: number): Piece {
  const line = parseRows(path).flatMap((to, i, points) => {
    if (!i) return [to];
    const from = points[i - 1];
    const count = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / REACH);
    return Array.from({ length: count }, (_, k) => to.map((end, n) => from[n] + ((end - from[n]) * (k + 1)) / count));
  });
  const last = line.length - 1;
  const rims = line.map(([x, y, width], i) => {
    const [a, b] = [line[Math.max(0, i - 1)], line[Math.min(last, i + 1)]];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const half = width * (i % last ? 1 : ENDS);
    const across = [((a[1] - b[1]) / length) * half, ((b[0] - a[0]) / length) * half];
    return [-1, 1].map(side => [x + across[0] * side, y + across[1] * side]);
  });
  const { points, normals } = spotsOn(on, rims.flat(), lift);
  return { ...strip(points), normals };
}

interface Spot {
  at: Vector3;
  /** Of the piece, as if it were round. */
  normal: Vector3;
}

/** Places on the front of a piece, at a distance of `lift`. The shapes there are lit like the piece. */
function spotsOn(on: Piece, dots: number[][], lift: number): Pick<Piece, 'points' | 'normals'> {
  const spots = dots.map(([x, y]) => {
    const spot = hitFrom(on, x, y);
    if (!spot) throw new Error(`No surface lies behind the point ${x}, ${y} of a decal.`);
    return spot;
  });
  return {
    points: spots.map(({ at, normal }) => at.addScaledVector(normal, lift)),
    normals: spots.map(({ normal }) => normal),
  };
}

const INWARDS = vec3(0, 0, -1);

function hitFrom(on: Piece, x: number, y: number): Spot | null {
  const { points, triangles } = on;
  const ray = new Ray(vec3(x, y, 9), INWARDS);
  const hit = vec3();
  let nearest: Point | null = null;
  const at = vec3(0, 0, -9);
  for (const corners of triangles) {
    const [a, b, c] = corners;
    if (!ray.intersectTriangle(points[a], points[b], points[c], false, hit) || hit.z < at.z) continue;
    nearest = corners;
    at.copy(hit);
  }
  if (!nearest) return null;
  const [a, b, c] = nearest;
  const normals = roundNormals(on);
  const normal = Triangle.getInterpolation(
    at,
    points[a],
    points[b],
    points[c],
    normals[a],
    normals[b],
    normals[c],
    hit,
  );
  return { at, normal: (normal ?? normals[a].clone()).normalize() };
}

const known = new WeakMap<Piece, Vector3[]>();

/** The normals of a piece's points, averaged over its triangles. Those that face the viewer point forwards. */
function roundNormals(piece: Piece): Vector3[] {
  const { points, triangles } = piece;
  let normals = known.get(piece);
  if (normals) return normals;
  normals = points.map(() => vec3());
  const middle = meanOf(points);
  for (const corners of triangles) {
    const [a, b, c] = corners.map(k => points[k]);
    const flat = b.clone().sub(a).cross(c.clone().sub(a));
    if (flat.dot(a.clone().sub(middle)) < 0) flat.negate();
    for (const k of corners) normals[k].add(flat);
  }
  for (const normal of normals) normal.normalize();
  known.set(piece, normals);
  return normals;
}

/** Whether a piece lies behind a point. */
export const reaches = (on: Piece, x: number, y: number): boolean => hitFrom(on, x, y) !== null;

/** Moves points that lie beside a piece, or nearly, towards its middle. */
export function heldOn(on: Piece, line: number[][]): number[][] {
  const [middleX, middleY] = centreOf(on.points.map(({ x, y }) => [x, y]));
  return line.map(([x, y]) => {
    const [awayX, awayY] = [x - middleX, y - middleY];
    const far = Math.hypot(awayX, awayY) || 1;
    let share = 1;
    const isOn = (reach: number) => reaches(on, middleX + awayX * reach, middleY + awayY * reach);
    while (share > 0.1 && !isOn(share + MARGIN / far)) share -= 0.03;
    return [middleX + awayX * share, middleY + awayY * share];
  });
}
