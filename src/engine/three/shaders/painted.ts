import { BONES } from './bones';

/**
 * The shader of figures and ground: lacquered wood with stepped lighting, computed on screen colours. Vertices carry
 * colour, gloss (uv.x) and emission (uv.y); both at 1 mark an outline. Textured models use their texture instead.
 */
export const PAINTED_VERTEX = /* glsl */ `
  #include <common>
  ${BONES}
  uniform vec4 frame;
  varying vec3 paint, normalInView, place, rest;
  varying vec2 finish, pictureAt;

  void main() {
    #ifdef PICTURE
      finish = vec2(0.0);
      pictureAt = uv;
    #else
      finish = uv;
    #endif
    #ifdef USE_COLOR
      paint = pow(color.rgb, vec3(1.0 / 2.2));
    #else
      paint = vec3(1.0);
    #endif
    #include <beginnormal_vertex>
    #include <skinbase_vertex>
    vec3 transformed = position;
    if (finish.x * finish.y > 0.98) transformed += normal * frame.w;
    rest = position;
    #include <skinnormal_vertex>
    #include <skinning_vertex>
    vec4 seen = modelViewMatrix * vec4(transformed, 1.0);
    normalInView = normalMatrix * objectNormal;
    place = seen.xyz;
    gl_Position = projectionMatrix * seen;
  }`;

export const PAINTED_FRAGMENT = /* glsl */ `
  uniform vec3 sun, sunlight, shade, rim, fog, fogRange;
  uniform vec4 frame, colour, veil;
  uniform float state, alpha, fill, dimming, darkness;
  varying vec3 paint, normalInView, place, rest;
  varying vec2 finish, pictureAt;
  #ifdef PICTURE
    uniform sampler2D picture;
  #endif

  const vec3 GREY = vec3(0.35, 0.5, 0.15);

  float grain(vec3 at) {
    return fract(sin(dot(floor(at), vec3(12.9, 78.2, 37.7))) * 43758.5);
  }

  void main() {
    vec3 normal = normalize(normalInView);
    vec3 eye = isOrthographic ? vec3(0.0, 0.0, 1.0) : normalize(-place);
    vec3 base = paint;
    #ifdef PICTURE
      vec4 texel = texture2D(picture, pictureAt);
      if (texel.a < 0.5) discard;
      base *= texel.rgb;
    #endif
    float shine = finish.x, glow = finish.y;
    bool line = shine * glow > 0.98;

    // Above the height to which it is filled, a totem is still stone.
    float matter = rest.y > fill ? 2.0 : state;
    bool ice = matter > 0.5 && matter < 1.5;
    if (matter > 1.5) {
      base = mix(vec3(0.36, 0.35, 0.38), vec3(0.8, 0.78, 0.74), dot(base, GREY)) * (0.9 + 0.16 * grain(rest * 26.0));
      shine = 0.0;
      glow = line ? glow : 0.0;
    } else if (ice) {
      base = mix(vec3(0.2, 0.5, 0.8), vec3(0.82, 0.97, 1.0), dot(base, GREY));
      shine = max(shine, 0.75);
      glow = line ? glow : glow * 0.3;
    }

    float facing = dot(normal, sun);
    float lit = 0.72 * smoothstep(-0.08, 0.1, facing) + 0.28 * smoothstep(0.35, 0.75, facing);
    vec3 seen = base * mix(shade, sunlight, lit);
    // Light from the grass below.
    seen += base * vec3(0.1, 0.12, 0.06) * max(0.0, -normal.y) * (1.0 - lit);
    if (shine > 0.5) {
      float sky = reflect(-eye, normal).y;
      seen *= 0.78 + 0.2 * smoothstep(-0.35, 0.1, sky) + 0.14 * smoothstep(0.3, 0.7, sky);
    }
    float gloss = pow(max(0.0, dot(normal, normalize(sun + eye))), mix(18.0, 40.0, shine));
    seen += sunlight * smoothstep(0.0, 0.12, gloss - 0.6) * shine * 0.32;
    float edge = 1.0 - max(0.0, dot(normal, eye));
    seen += rim * smoothstep(0.55, 0.85, edge) * smoothstep(-0.1, 0.6, normal.y + normal.x * 0.5) * 0.35;
    if (ice) seen += vec3(0.35, 0.55, 0.7) * edge * edge + 0.25 * step(0.985, grain(rest * 34.0));
    seen = mix(seen, base, line ? 1.0 : glow);
    // The bright edge at the fill height.
    seen += vec3(0.5, 1.0, 0.9) * smoothstep(0.05, 0.0, abs(rest.y - fill));

    seen = mix(seen, seen * colour.rgb, colour.a);
    seen = mix(seen, veil.rgb, veil.a * (line ? 0.4 : 0.75));
    seen = mix(seen, fog, clamp((-place.z - fogRange.x) / (fogRange.y - fogRange.x), 0.0, 1.0) * fogRange.z);
    vec2 corner = gl_FragCoord.xy / frame.xy - 0.5;
    float dark = smoothstep(0.2, 0.7, length(corner * vec2(1.0, corner.y > 0.0 ? 0.55 : 0.95)));
    seen *= mix(vec3(1.0), vec3(0.42, 0.36, 0.62), dimming * frame.z * dark);
    if (dimming > 0.5) seen = mix(seen, seen * vec3(0.2, 0.18, 0.36), darkness);
    seen = mix(vec3(dot(seen, vec3(0.3, 0.55, 0.15))), seen, 1.1);
    gl_FragColor = vec4(seen, 1.0) * alpha;
  }`;
