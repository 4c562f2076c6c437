import { BONES } from './bones';

/** The unlit shader, for pictures and lights. Textures have premultiplied alpha. */
export const PLAIN_VERTEX = /* glsl */ `
  #include <common>
  ${BONES}
  varying vec3 paint;
  varying vec2 pictureAt;

  void main() {
    pictureAt = uv;
    #ifdef USE_COLOR
      paint = pow(color.rgb, vec3(1.0 / 2.2));
    #else
      paint = vec3(1.0);
    #endif
    #include <skinbase_vertex>
    vec3 transformed = position;
    #include <skinning_vertex>
    gl_Position = projectionMatrix * modelViewMatrix * vec4(transformed, 1.0);
  }`;

export const PLAIN_FRAGMENT = /* glsl */ `
  uniform vec4 colour, veil;
  uniform float alpha;
  varying vec3 paint;
  varying vec2 pictureAt;
  #ifdef PICTURE
    uniform sampler2D picture;
  #endif

  void main() {
    vec4 seen = vec4(paint, 1.0);
    #ifdef PICTURE
      seen = texture2D(picture, pictureAt) * vec4(paint, 1.0);
    #endif
    seen.rgb = mix(seen.rgb, seen.rgb * colour.rgb, colour.a);
    seen.rgb = mix(seen.rgb, veil.rgb * seen.a, veil.a);
    gl_FragColor = seen * alpha;
  }`;
