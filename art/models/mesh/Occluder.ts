import { Box3, Vector3 } from 'three';

export type Triangle = [Vector3, Vector3, Vector3];

/** Occluders with more triangles are halved. */
const MAX_TRIANGLES = 4;

/** A group of triangles that block rays when the shade is baked. Rays that miss the box around them skip them all. */
export class Occluder {
  readonly #box: Box3;
  /** Empty if there are few triangles. Neighbours follow each other in a mesh, so both halves have small boxes. */
  readonly #halves: Occluder[] = [];

  constructor(
    private readonly triangles: readonly Triangle[],
    readonly bone?: string,
  ) {
    this.#box = new Box3().setFromPoints(triangles.flat());
    if (triangles.length <= MAX_TRIANGLES) return;
    const half = triangles.length >> 1;
    this.#halves = [triangles.slice(0, half), triangles.slice(half)].map(part => new Occluder(part));
  }

  isWithin(distance: number, of: Vector3): boolean {
    return this.#box.distanceToPoint(of) < distance;
  }

  /** Whether a ray hits a triangle within the distance `far`. `way` is the box around the ray up to there. */
  blocks(from: Vector3, direction: Vector3, far: number, way: Box3): boolean {
    if (!this.#box.intersectsBox(way)) return false;
    for (const half of this.#halves) if (half.blocks(from, direction, far, way)) return true;
    if (this.#halves.length) return false;
    for (const triangle of this.triangles) if (hitsTriangle(from, direction, triangle, far)) return true;
    return false;
  }
}

/** The box around the ray that is being tested, and its end. Shared, as millions of rays are. */
const way = new Box3();
const end = new Vector3();

/** Whether a ray hits nothing within the distance `far`. */
export function isFree(occluders: readonly Occluder[], from: Vector3, direction: Vector3, far: number): boolean {
  end.copy(from).addScaledVector(direction, far);
  way.min.copy(from).min(end);
  way.max.copy(from).max(end);
  for (const occluder of occluders) if (occluder.blocks(from, direction, far, way)) return false;
  return true;
}

/** Called many million times, so it creates no arrays. */
function hitsTriangle(from: Vector3, direction: Vector3, [a, b, c]: Triangle, far: number): boolean {
  const ux = b.x - a.x;
  const uy = b.y - a.y;
  const uz = b.z - a.z;
  const wx = c.x - a.x;
  const wy = c.y - a.y;
  const wz = c.z - a.z;
  const px = direction.y * wz - direction.z * wy;
  const py = direction.z * wx - direction.x * wz;
  const pz = direction.x * wy - direction.y * wx;
  const det = ux * px + uy * py + uz * pz;
  if (Math.abs(det) < 1e-12) return false;
  const tx = from.x - a.x;
  const ty = from.y - a.y;
  const tz = from.z - a.z;
  const u = (tx * px + ty * py + tz * pz) / det;
  if (u < 0 || u > 1) return false;
  const qx = ty * uz - tz * uy;
  const qy = tz * ux - tx * uz;
  const qz = tx * uy - ty * ux;
  const w = (direction.x * qx + direction.y * qy + direction.z * qz) / det;
  const distance = (wx * qx + wy * qy + wz * qz) / det;
  return w >= 0 && u + w <= 1 && distance > 0 && distance < far;
}
