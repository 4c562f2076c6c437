import { AddEquation, CustomBlending, DoubleSide, OneFactor, OneMinusSrcAlphaFactor, ShaderMaterial } from 'three';
import { type ParticleShape, SIGN_SIZE } from '#formats/show';
import { SIGNS_ACROSS, signTexture } from './signs';

interface Drawn {
  /**
   * GLSL that sets the shape's density `a` and whiteness `hot` at `p` (-1 to 1 on both axes; `r` is the radius, `w` the
   * angle from the top). `q.y` is the shape's parameter.
   */
  glsl: string;
  /** How much it hides of what lies behind it. */
  cover: number;
}

const SHAPES: Record<ParticleShape, Drawn> = {
  glow: { cover: 0.25, glsl: 'a = pow(max(0.0, 1.0 - r), 2.0); hot = a * a;' },
  spark: {
    cover: 0.3,
    glsl: `vec2 m = abs(p);
      a = pow(max(0.0, 1.0 - sqrt(m.x) - sqrt(m.y)), 0.8) * 1.6 + 0.35 * pow(max(0.0, 1.0 - r), 3.0);
      hot = a;`,
  },
  ring: {
    cover: 0.6,
    glsl: `a = band(r, 0.86 - q.y * 0.3, 0.12 + q.y * 0.25) + 0.25 * r * step(r, 0.86);
      hot = band(r, 0.86, 0.04);`,
  },
  // Two circles with marks between them, around a star of six sides. It looks the same again when `q.y` has grown by 2.
  rune: {
    cover: 0.75,
    glsl: `float mark = fract(w * 12.0 / 6.2832 + q.y);
      a = band(r, 0.94, 0.03) + band(r, 0.72, 0.022)
        + step(0.76, r) * step(r, 0.9) * step(0.35, mark) * step(mark, 0.62) * 0.9;
      float side = cos(mod(w + q.y * 0.5236, 1.0472) - 0.5236) * r;
      a += band(side, 0.5, 0.022) * step(r, 0.72) + 0.22 * smoothstep(1.0, 0.2, abs(r - 0.5) * 2.0);
      hot = a * 0.35;`,
  },
  // A crescent that runs round until its value passes 1.
  slash: {
    cover: 0.8,
    glsl: `float inner = length(p + vec2(0.0, 0.25)) / 0.86;
      float way = (w + 1.9) / 3.8;
      a = smoothstep(1.0, 0.94, r) * smoothstep(0.78, 1.05, inner)
        * smoothstep(q.y - 0.75, q.y, way) * smoothstep(q.y + 0.06, q.y, way) * 1.5;
      hot = smoothstep(0.82, 0.98, r) * a;`,
  },
  beam: {
    cover: 0.35,
    glsl: `float x = abs(p.x);
      float up = p.y * 0.5 + 0.5;
      a = pow(max(0.0, 1.0 - x), 2.0) * pow(1.0 - up, 0.7) * smoothstep(0.0, 0.06, up);
      hot = a * smoothstep(0.3, 0.0, x);`,
  },
  /** Light from end to end. */
  ray: {
    cover: 0.35,
    glsl: `float x = abs(p.x);
      a = pow(max(0.0, 1.0 - x), 2.0) * smoothstep(1.0, 0.9, abs(p.y)) * 1.3;
      hot = smoothstep(0.45, 0.1, x);`,
  },
  feather: {
    cover: 0.7,
    glsl: `float half_ = (1.0 - p.y * p.y) * (0.34 + 0.12 * p.y);
      float x = abs(p.x + p.y * p.y * 0.12);
      a = smoothstep(half_, half_ - 0.06, x) * (0.75 + 0.25 * step(0.05, x));
      hot = 0.4 + 0.4 * p.y;`,
  },
  puff: {
    cover: 0.85,
    glsl: `float edge = 0.8 + 0.12 * sin(w * 5.0 + q.y * 9.0);
      a = smoothstep(edge, edge - 0.12, r);
      hot = smoothstep(0.5, 0.1, length(p - vec2(-0.2, 0.25))) * 0.5;`,
  },
  shard: {
    cover: 0.5,
    glsl: `a = smoothstep(1.0, 0.0, abs(p.x) / max(0.02, (1.0 - abs(p.y)) * (0.6 - 0.4 * p.y)));
      hot = a * a;`,
  },
  plus: {
    cover: 0.9,
    glsl: 'vec2 m = abs(p); a = step(min(m.x, m.y), 0.26) * step(max(m.x, m.y), 0.8); hot = 0.45;',
  },
  // A silhouette with a halo, and light that flows inside it. It dissolves from its edges, in shreds.
  sign: {
    cover: 0.85,
    glsl: `vec2 cell = vec2(mod(q.w, ACROSS), floor(q.w / ACROSS));
      vec2 at = clamp(vec2(p.x, -p.y) * 0.5 + 0.5, 0.5 / SIZE, 1.0 - 0.5 / SIZE);
      float d = texture2D(signs, (cell + at) / ACROSS).r;
      float flow = sin(p.x * 7.0 + 2.5 * sin(p.y * 5.0 + q.y * 6.0)) * sin(p.y * 9.0 - q.y * 9.0 + p.x * 3.0);
      float edge = 0.5 + q.y * (0.3 + 0.25 * flow);
      float halo = pow(clamp(d / edge, 0.0, 1.0), 3.0) * step(0.01, d);
      a = smoothstep(edge - 0.04, edge + 0.04, d) + 0.45 * (1.0 - q.y) * halo;
      a *= 0.82 + 0.18 * flow;
      hot = band(d, edge + 0.08, 0.12) * 0.9 + 0.3 * max(0.0, p.y) + 0.3 * max(0.0, flow);`,
  },
  flame: {
    cover: 0.6,
    glsl: `float up = p.y * 0.5 + 0.5;
      float x = abs(p.x + 0.16 * sin(p.y * 4.0 + q.y * 18.0) * up) / (0.72 * pow(up, 0.35) * (1.02 - up) + 0.001);
      a = smoothstep(1.0, 0.55, x) * smoothstep(0.0, 0.12, up);
      hot = smoothstep(0.7, 0.0, x) * (1.0 - up);`,
  },
  // Cracks that run outwards from the middle.
  crack: {
    cover: 0.7,
    glsl: `float bent = w + 0.35 * sin(r * 11.0 + floor(w * 1.1141) * 2.0);
      float ray = abs(fract(bent * 7.0 / 6.2832) - 0.5) * r * 2.0;
      a = smoothstep(0.1 * (1.05 - r), 0.0, ray) * smoothstep(q.y, q.y - 0.15, r);
      hot = a * 0.8;`,
  },
};

const NAMES = Object.keys(SHAPES) as ParticleShape[];

export const shapeNumber = (shape: ParticleShape): number => NAMES.indexOf(shape);
export const fillShareOf = (shape: ParticleShape): number => SHAPES[shape].cover;

const choose = NAMES.map((name, i) => `if (shape == ${i}) { ${SHAPES[name].glsl} }`).join('\n    else ');

/** Draws all shapes procedurally, in one draw call. */
export const PARTICLES = new ShaderMaterial({
  uniforms: { signs: { value: signTexture } },
  defines: { ACROSS: SIGNS_ACROSS.toFixed(1), SIZE: SIGN_SIZE.toFixed(1), SIGN: shapeNumber('sign') },
  transparent: true,
  depthWrite: false,
  side: DoubleSide,
  // Light is added, while each shape hides its share of what lies behind it.
  blending: CustomBlending,
  blendEquation: AddEquation,
  blendSrc: OneFactor,
  blendDst: OneMinusSrcAlphaFactor,
  vertexShader: /* glsl */ `
    attribute vec3 middle, across, along;
    attribute vec4 tint, form;
    varying vec2 p;
    varying vec4 q;
    varying vec4 k;

    void main() {
      p = position.xy;
      q = form;
      k = tint;
      vec4 place = viewMatrix * vec4(middle + across * p.x + along * p.y, 1.0);
      gl_Position = projectionMatrix * place;
      // Signs are larger than fighters, who must not hide them: they are drawn as if they stood nearer.
      if (int(form.x + 0.5) == SIGN) {
        vec4 nearer = projectionMatrix * (place + vec4(0.0, 0.0, 4.0, 0.0));
        gl_Position.z = nearer.z / nearer.w * gl_Position.w;
      }
    }`,
  fragmentShader: /* glsl */ `
    uniform sampler2D signs;
    varying vec2 p;
    varying vec4 q;
    varying vec4 k;

    float band(float at, float middle, float width) {
      return smoothstep(width, 0.0, abs(at - middle));
    }

    void main() {
      float r = length(p), w = atan(p.x, p.y), a = 0.0, hot = 0.0;
      int shape = int(q.x + 0.5);
      ${choose}
      a = min(1.0, a) * k.a;
      gl_FragColor = vec4(mix(k.rgb, vec3(1.0), clamp(hot, 0.0, 1.0)) * a, a * q.z);
    }`,
});
