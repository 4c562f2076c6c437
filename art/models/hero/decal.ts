import { Ray } from 'three';
import { centreOf, type Piece, type Point, parseRows, type Rows, vec3 } from '../mesh/piece';

/** A rounded outline with `count` corners; `power` 2 gives an ellipse. */
export const oval = (x: number, y: number, a: number, b: number, count = 10, power = 2.4): number[][] => {
  const bend = (c: number) => Math.sign(c) * Math.abs(c) ** (2 / power);
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * Math.PI * 2;
    return [x + bend(Math.cos(angle)) * a, y + bend(Math.sin(angle)) * b];
  });
};

/**
 * Projects a flat outline onto the front of a piece, at a distance of `lift`. As a mesh it stays sharp at every size,
 * which a texture would not.
 */
export function decalOn(on: Piece, outline: Rows, lift: number): Piece {
  const line = parseRows(outline);
  const heights = line.map(([, y]) => y);
  const low = Math.min(...heights);
  const high = Math.max(...heights);
  const points = [centreOf(line), ...line].map(([x, y]) => vec3(x, y, frontOf(on, x, y) + lift));
  const area = line.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = line[(i + 1) % line.length];
    return sum + x * nextY - y * nextX;
  }, 0);
  return {
    points,
    gradient: [0.5, ...heights.map(y => (y - low) / (high - low || 1))],
    bands: line.map(() => 0),
    triangles: line.map((_, i): Point => {
      const a = i + 1;
      const b = ((i + 1) % line.length) + 1;
      return area < 0 ? [0, b, a] : [0, a, b];
    }),
  };
}

function frontOf({ points, triangles }: Piece, x: number, y: number): number {
  const ray = new Ray(vec3(x, y, 9), vec3(0, 0, -1));
  const hit = vec3();
  let front = -9;
  for (const [a, b, c] of triangles) {
    if (ray.intersectTriangle(points[a], points[b], points[c], false, hit)) front = Math.max(front, hit.z);
  }
  if (front < -8) throw new Error(`No surface lies behind the point ${x}, ${y} of a decal.`);
  return front;
}
