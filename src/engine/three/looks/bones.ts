import { type ShaderMaterial, SkinnedMesh } from 'three';

/** More than any model has. */
const MOST = 32;

/** In place of three.js's own bones, which travel as a texture: that would be sent anew with every picture. */
export const BONES = /* glsl */ `
  #ifdef USE_SKINNING
    uniform mat4 bindMatrix, bindMatrixInverse, bones[${MOST}];
    mat4 getBoneMatrix(const in float i) {
      return bones[int(i)];
    }
  #endif`;

/** What a look needs among its uniforms to be worn by something that moves. */
export const withBones = () => ({ bones: { value: null as Float32Array | null } });

/** Hands a mesh's bones to its look, each time before it is drawn. */
export function bringBones(mesh: object): void {
  if (!(mesh instanceof SkinnedMesh)) return;
  mesh.onBeforeRender = (_painter, _scene, _camera, _shape, look) => {
    const material = look as ShaderMaterial;
    material.uniforms.bones.value = mesh.skeleton.boneMatrices;
    // Shadows share one look, and come one after the other.
    material.uniformsNeedUpdate = true;
  };
}
