import { type ShaderMaterial, SkinnedMesh } from 'three';

/** More than any model has. */
const MOST = 32;

/** Bones as uniforms. three.js would upload them as a texture on every frame. */
export const BONES = /* glsl */ `
  #ifdef USE_SKINNING
    uniform mat4 bindMatrix, bindMatrixInverse, bones[${MOST}];
    mat4 getBoneMatrix(const in float i) {
      return bones[int(i)];
    }
  #endif`;

/** The uniforms that a material needs for skinned meshes. */
export const boneUniforms = () => ({ bones: { value: null as Float32Array | null } });

/** Passes a mesh's bones to its material before each draw. */
export function bindBones(mesh: object): void {
  if (!(mesh instanceof SkinnedMesh)) return;
  mesh.onBeforeRender = (_painter, _scene, _camera, _shape, look) => {
    const material = look as ShaderMaterial;
    material.uniforms.bones.value = mesh.skeleton.boneMatrices;
    // Shadows share one material, so its uniforms change between draws.
    material.uniformsNeedUpdate = true;
  };
}
