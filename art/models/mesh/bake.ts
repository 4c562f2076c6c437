import { Color, type Vector3 } from 'three';
import type { Colour } from '../../draw/colour';
import type { MeshBuilder, Vertex } from './MeshBuilder';
import { isFree, type Occluder } from './Occluder';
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
      const near = mesh.occluders.filter(occluder => occluder.isWithin(reach, from));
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
      vertex.colour.multiply(new Color(1, 1, 1).lerp(shade, strength * (1 - open) * (1 - vertex.glow)));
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
