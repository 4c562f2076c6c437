import { NotEqualStencilFunc, ReplaceStencilOp, ShaderMaterial } from 'three';
import { BONES, boneUniforms } from './bones';
import { ENVIRONMENT } from './environment';

/** A planar shadow: the model projected onto the ground. The stencil keeps overlapping shadows from adding up. */
export const SHADOW = new ShaderMaterial({
  uniforms: { ground: ENVIRONMENT.ground, ...boneUniforms() },
  transparent: true,
  depthWrite: false,
  stencilWrite: true,
  stencilFunc: NotEqualStencilFunc,
  stencilRef: 1,
  stencilZPass: ReplaceStencilOp,
  vertexShader: /* glsl */ `
    #include <common>
    ${BONES}
    uniform vec2 ground;
    varying float height;

    void main() {
      #include <skinbase_vertex>
      vec3 transformed = position;
      #include <skinning_vertex>
      vec4 at = modelMatrix * vec4(transformed, 1.0);
      float floor_ = mix(modelMatrix[3].y, ground.x, ground.y);
      height = max(0.0, at.y - floor_);
      // To the right and away, whichever way the camera looks.
      vec2 right = vec2(viewMatrix[0].x, viewMatrix[2].x);
      vec2 back = normalize(vec2(viewMatrix[0].z, viewMatrix[2].z));
      at.xz += (right * 0.55 - back * 0.3) * height;
      at.y = floor_ + 0.002;
      gl_Position = projectionMatrix * viewMatrix * at;
    }`,
  fragmentShader: /* glsl */ `
    varying float height;

    void main() {
      gl_FragColor = vec4(0.13, 0.08, 0.26, 0.42 * (1.0 - smoothstep(0.6, 3.2, height) * 0.5));
    }`,
});
