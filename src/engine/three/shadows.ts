import { BufferGeometry, Mesh, SkinnedMesh } from 'three';
import { bindBones } from './shaders/bones';
import { SHADOW } from './shaders/shadow';

const bodies = new WeakMap<BufferGeometry, BufferGeometry>();

/** A model's geometry without the outlines, which come last in its index. All instances share it. */
function bodyOf(geometry: BufferGeometry, solid: number): BufferGeometry {
  let body = bodies.get(geometry);
  if (!body) {
    body = new BufferGeometry();
    body.setIndex(geometry.index);
    for (const name in geometry.attributes) body.setAttribute(name, geometry.attributes[name]);
    body.setDrawRange(0, solid);
    bodies.set(geometry, body);
    // They share their buffers, so they are disposed together.
    geometry.addEventListener('dispose', () => body!.dispose());
  }
  return body;
}

/** Creates a mesh's ground shadow, which follows it. */
export function castShadow(mesh: Mesh, solid = Number.POSITIVE_INFINITY): Mesh {
  const body = bodyOf(mesh.geometry, solid);
  const shadow = mesh instanceof SkinnedMesh ? moving(mesh, body) : new Mesh(body, SHADOW);
  shadow.frustumCulled = false;
  shadow.renderOrder = 1;
  bindBones(shadow);
  mesh.add(shadow);
  return shadow;
}

function moving({ skeleton, bindMatrix, boundingSphere }: SkinnedMesh, body: BufferGeometry): SkinnedMesh {
  const shadow = new SkinnedMesh(body, SHADOW);
  shadow.bind(skeleton, bindMatrix);
  shadow.boundingSphere = boundingSphere;
  return shadow;
}
