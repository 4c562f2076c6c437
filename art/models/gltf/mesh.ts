import type { Color } from 'three';
import type { BoneWeights, MeshBuilder } from '../mesh/MeshBuilder';
import type { GltfBuffer } from './GltfBuffer';

const bytes = (values: number[]): number[] => values.map(value => Math.round(Math.min(1, value) * 255));

/** Bone weights as bytes. Rounding must not change their sum: it is always 255. */
function byteWeights(weights: BoneWeights): [bone: string, share: number][] {
  const kept = weights.filter(([, weight]) => weight > 0.004);
  const sum = kept.reduce((all, [, weight]) => all + weight, 0);
  let left = 255;
  return kept.map(([bone, weight], i) => {
    const share = i === kept.length - 1 ? left : Math.round((weight / sum) * 255);
    left -= share;
    return [bone, share];
  });
}

/**
 * Converts the mesh to one glTF mesh. Shine and glow are stored as texture coordinates; bone weights only if there are
 * bones.
 */
export function writeMesh(store: GltfBuffer, name: string, mesh: MeshBuilder, bones: string[]): object {
  const { vertices, index } = mesh;
  const count = vertices.length;
  const places = new Float32Array(count * 3);
  const normals = new Int8Array(count * 4);
  const colours = new Uint8Array(count * 4);
  const finish = new Uint8Array(count * 4);
  const joints = new Uint8Array(count * 4);
  const weights = new Uint8Array(count * 4);
  const min = [9, 9, 9];
  const max = [-9, -9, -9];
  const slot = new Map(bones.map((bone, i) => [bone, i]));
  for (const [i, vertex] of vertices.entries()) {
    for (const [axis, value] of vertex.at.toArray().entries()) {
      const place = Math.round(value * 2048) / 2048;
      places[i * 3 + axis] = place;
      min[axis] = Math.min(min[axis], place);
      max[axis] = Math.max(max[axis], place);
    }
    normals.set(
      vertex.normal.toArray().map(value => Math.round(value * 127)),
      i * 4,
    );
    colours.set([...bytes((vertex.colour as Color).toArray()), 255], i * 4);
    finish.set(bytes([vertex.shine, vertex.glow]), i * 4);
    if (!bones.length) continue;
    for (const [j, [bone, share]] of byteWeights(vertex.weights).entries()) {
      const joint = slot.get(bone);
      if (joint === undefined) throw new Error(`${name} has no bone ${bone}`);
      joints[i * 4 + j] = joint;
      weights[i * 4 + j] = share;
    }
  }
  const each = { count, use: 'vertices' } as const;
  const attributes = {
    POSITION: store.put(places, { type: 'VEC3', of: 'float', min, max, ...each }),
    NORMAL: store.put(normals, { type: 'VEC3', of: 'byte', normalized: true, stride: 4, ...each }),
    COLOR_0: store.put(colours, { type: 'VEC4', of: 'ubyte', normalized: true, ...each }),
    TEXCOORD_0: store.put(finish, { type: 'VEC2', of: 'ubyte', normalized: true, stride: 4, ...each }),
    ...(bones.length && {
      JOINTS_0: store.put(joints, { type: 'VEC4', of: 'ubyte', ...each }),
      WEIGHTS_0: store.put(weights, { type: 'VEC4', of: 'ubyte', normalized: true, ...each }),
    }),
  };
  const big = count > 65535;
  const numbers = big ? new Uint32Array(index) : new Uint16Array(index);
  const of = big ? 'uint' : 'ushort';
  const indices = store.put(numbers, { type: 'SCALAR', of, count: index.length, use: 'index' });
  return { name, primitives: [{ attributes, indices, material: 0 }] };
}
