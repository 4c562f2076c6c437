import { Color, type Vector3 } from 'three';
import type { Colour } from '../../draw/colour';
import type { MeshBuilder, Occluder, Triangle, Vertex } from './MeshBuilder';
import { vec3 } from './piece';

const RAYS = 24;

export interface Shading {
  /** Tint of a fully covered vertex: 0 for none, 1 for all of `tone`. */
  strength?: number;
  /** Greatest distance, in model units, at which a piece shades another. */
  reach?: number;
  tone?: Colour;
}

/** Directions, evenly spread over a sphere. */
const rays = Array.from({ length: RAYS }, (_, i) => {
  const y = 1 - (2 * i + 1) / RAYS;
  const angle = i * 2.39996;
  const r = Math.sqrt(1 - y * y);
  return vec3(Math.cos(angle) * r, y, Math.sin(angle) * r);
});

/** Whether a ray hits the triangle within the distance `far`. Called many million times, so it creates no arrays. */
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

const isNearAlong = (from: number, a: number, b: number, c: number, far: number): boolean =>
  Math.min(a, b, c) - from < far && from - Math.max(a, b, c) < far;

/** Whether any ray from here can hit the triangle within the distance `far`. */
const isInReach = ([a, b, c]: Triangle, from: Vector3, far: number): boolean =>
  isNearAlong(from.x, a.x, b.x, c.x, far) &&
  isNearAlong(from.y, a.y, b.y, c.y, far) &&
  isNearAlong(from.z, a.z, b.z, c.z, far);

/** Whether the ray hits the occluder's bounding sphere, so that its triangles have to be tested. */
function isNear({ middle, radius }: Occluder, from: Vector3, direction: Vector3): boolean {
  const x = middle.x - from.x;
  const y = middle.y - from.y;
  const z = middle.z - from.z;
  const ahead = x * direction.x + y * direction.y + z * direction.z;
  const along = Math.max(0, ahead);
  return x * x + y * y + z * z - along * (2 * ahead - along) <= radius * radius;
}

function isFree(occluders: Occluder[], from: Vector3, direction: Vector3, far: number): boolean {
  for (const occluder of occluders) {
    if (!isNear(occluder, from, direction)) continue;
    for (const triangle of occluder.triangles) if (hitsTriangle(from, direction, triangle, far)) return false;
  }
  return true;
}

/**
 * Bakes ambient occlusion and the lamps' light into the vertex colours. Then removes hidden triangles, and moves the
 * outlines behind the surface in the index.
 */
export function bake(mesh: MeshBuilder, { strength = 0.75, reach = 0.4, tone = '#6a4a80' }: Shading = {}): MeshBuilder {
  const shade = new Color(tone);
  const freeRays = new Map<Vector3, boolean[]>();
  const freeRaysOf = ({ at, smoothNormal }: Vertex, from: Vector3): boolean[] => {
    let free = freeRays.get(at);
    if (!free) {
      const near = mesh.occluders
        .filter(({ middle, radius }) => middle.distanceTo(at) < radius + reach)
        .map(one => ({ ...one, triangles: one.triangles.filter(triangle => isInReach(triangle, from, reach)) }));
      free = rays.map(ray => ray.dot(smoothNormal) > -0.6 && isFree(near, from, ray, reach));
      freeRays.set(at, free);
    }
    return free;
  };

  for (const vertex of mesh.vertices) {
    if (!vertex.shaded) continue;
    const from = vertex.at.clone().addScaledVector(vertex.smoothNormal, 0.012);
    const open = openness(vertex, freeRaysOf(vertex, from));
    if (vertex.glow < 0.9) {
      vertex.colour.multiply(new Color(1, 1, 1).lerp(shade, strength * (1 - open)));
      lightUp(vertex, mesh);
    }
    vertex.isInGap = open < 0.4;
    if (open < 0.12) vertex.hidden = isInside(vertex, from, mesh.occluders);
  }
  dropHidden(mesh);
  return mesh;
}

/** Share of the rays in front of a vertex that are free, 0 to 1. Rays from above count more. */
function openness({ normal }: Vertex, free: boolean[]): number {
  let open = 0;
  let all = 0;
  for (const [i, ray] of rays.entries()) {
    const weight = ray.dot(normal) * (1 + 0.4 * ray.y);
    if (weight <= 0.1) continue;
    all += weight;
    if (free[i]) open += weight;
  }
  return open / all;
}

function lightUp({ at, normal, colour }: Vertex, { lamps }: MeshBuilder): void {
  for (const lamp of lamps) {
    const distance = lamp.at.distanceTo(at);
    const facing = Math.max(0.25, lamp.at.clone().sub(at).dot(normal) / distance);
    const share = Math.max(0, 1 - distance / lamp.reach) ** 2 * facing;
    if (share > 0) colour.add(lamp.colour.clone().multiply(colour).multiplyScalar(share));
  }
}

/** Whether a vertex is enclosed in every pose: only pieces on the same bone count, as others can move away. */
function isInside({ weights, normal }: Vertex, from: Vector3, occluders: Occluder[]): boolean {
  const bone = weights.find(([, weight]) => weight > 0.99)?.[0];
  if (!bone) return false;
  const same = occluders.filter(occluder => occluder.bone === bone);
  return !rays.some(ray => ray.dot(normal) > -0.2 && isFree(same, from, ray, 9));
}

function dropHidden(mesh: MeshBuilder): void {
  const { vertices, index } = mesh;
  const isSeen = ({ outlineOf, hidden }: Vertex) => (outlineOf ? !outlineOf.hidden && !outlineOf.isInGap : !hidden);
  const body: number[] = [];
  const lines: number[] = [];
  for (let i = 0; i < index.length; i += 3) {
    const triangle = index.slice(i, i + 3);
    if (triangle.some(k => isSeen(vertices[k]))) (vertices[triangle[0]].outlineOf ? lines : body).push(...triangle);
  }
  mesh.solid = body.length;
  const all = [...body, ...lines];
  const used = [...new Set(all)].sort((a, b) => a - b);
  const renumbered = new Map(used.map((old, i) => [old, i]));
  mesh.vertices = used.map(i => vertices[i]);
  mesh.index = all.map(i => renumbered.get(i)!);
}
