import { MathUtils, Matrix4 } from 'three';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { type Point, rotationOf } from '../mesh/piece';
import type { Rig } from '../rig/bones';
import type { Clip } from '../rig/clip';
import { writeAnimation } from './animation';
import { GltfBuffer } from './GltfBuffer';
import { writeMesh } from './mesh';

/** A node without a mesh: a camera, a marker or a particle emitter. */
export interface SceneNode {
  name: string;
  at?: Point;
  /** Degrees, about y, then x, then z. */
  turn?: Point;
  size?: number;
  /** Vertical, in degrees. Makes the node a camera. */
  fieldOfView?: number;
  extras?: object;
  children?: SceneNode[];
}

export interface Model {
  mesh?: MeshBuilder;
  /** Name and rotation of the mesh's node. */
  body?: Pick<SceneNode, 'name' | 'turn'>;
  rig?: Rig;
  clips?: Clip[];
  nodes?: SceneNode[];
  /** Custom data of the root node. */
  extras?: object;
}

/** Writes a binary glTF file: a root node with the mesh, the bones and the scene nodes below it. */
export function writeGltf(
  name: string,
  { mesh, body, rig = { bones: [] }, clips = [], nodes: sceneNodes = [], extras }: Model,
): Uint8Array {
  const store = new GltfBuffer();
  const nodes: object[] = [];
  const cameras: object[] = [];
  const below: number[] = [];
  const { bones } = rig;
  const bending = bones.filter(bone => !bone.isAttachmentPoint);
  const skinned = bending.length > 0;

  if (mesh) below.push(nodes.push({ name: 'Body', ...placed(body), mesh: 0, skin: skinned ? 0 : undefined }) - 1);
  const first = nodes.length;
  if (skinned) below.push(first);
  const number = new Map(bones.map((bone, i) => [bone.name, first + i]));
  for (const bone of bones) {
    const carrier = bones.find(other => other.name === bone.parent)?.at ?? [0, 0, 0];
    const children = bones.filter(other => other.parent === bone.name).map(other => number.get(other.name));
    const translation = bone.at.map((value, axis) => value - carrier[axis]);
    nodes.push({ name: bone.name, translation, children: children.length ? children : undefined });
  }
  const addNode = ({ fieldOfView, extras, children, ...place }: SceneNode): number => {
    const camera = fieldOfView ? cameras.push(lens(place.name, fieldOfView)) - 1 : undefined;
    const inner = children?.map(addNode);
    return nodes.push({ ...placed(place), camera, extras, children: inner }) - 1;
  };
  below.push(...sceneNodes.map(addNode));
  const root = nodes.push({ name, children: below, extras: { ...extras, solid: mesh?.solid } }) - 1;

  const meshes = mesh && [
    writeMesh(
      store,
      name,
      mesh,
      bending.map(bone => bone.name),
    ),
  ];
  const skins = skinned
    ? [
        {
          joints: bending.map(bone => number.get(bone.name)),
          inverseBindMatrices: binding(store, bending),
          skeleton: first,
        },
      ]
    : undefined;
  const animations = clips.length ? clips.map(clip => writeAnimation(store, rig, clip, first)) : undefined;
  const extensions = mesh ? ['KHR_mesh_quantization'] : undefined;
  return store.pack({
    asset: { version: '2.0' },
    extensionsUsed: extensions,
    extensionsRequired: extensions,
    scene: 0,
    scenes: [{ nodes: [root] }],
    nodes,
    cameras: cameras.length ? cameras : undefined,
    meshes,
    materials: mesh && [{ name: 'painted', pbrMetallicRoughness: { metallicFactor: 0, roughnessFactor: 0.9 } }],
    skins,
    animations,
  });
}

const lens = (name: string, fieldOfView: number): object => ({
  name,
  type: 'perspective',
  perspective: { yfov: fieldOfView * MathUtils.DEG2RAD, znear: 0.1, zfar: 200 },
});

const placed = ({ name, at, turn, size }: Partial<SceneNode> = {}): object => ({
  ...(name && { name }),
  translation: at,
  rotation: turn && rotationOf(turn).toArray(),
  scale: size && [size, size, size],
});

function binding(store: GltfBuffer, bones: Rig['bones']): number {
  const matrices = bones.flatMap(({ at: [x, y, z] }) => new Matrix4().makeTranslation(-x, -y, -z).elements);
  return store.put(new Float32Array(matrices), { type: 'MAT4', of: 'float', count: bones.length });
}
