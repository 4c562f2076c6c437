import {
  colorBitGl,
  compileHighShaderGlProgram,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  UniformGroup,
} from 'pixi.js';

/** The most clip rectangles; fits the uniform limit of every device. */
export const MAX_CLIP_RECTS = 200;

/** The clip rectangles: left, top, right, bottom. The first is for unclipped objects. */
export const clipRects = new UniformGroup(
  { uWindows: { value: new Float32Array(4 * (MAX_CLIP_RECTS + 1)), type: 'vec4<f32>', size: MAX_CLIP_RECTS + 1 } },
  { isStatic: true },
);

/**
 * Packs the clip index and the grey flag into Pixi's per-vertex rounding attribute, so that neither costs a draw call.
 * Grey keeps a little colour.
 */
export const lookOf = (window: number, isGrey: boolean): number => window * 4 + (isGrey ? 2 : 0);

const lookBit = {
  name: 'look-bit',
  vertex: {
    header: `
      uniform vec4 uWindows[${MAX_CLIP_RECTS + 1}];
      out vec4 vEdges;
      out float vGrey;
    `,
    end: `
      float look = aTextureIdAndRound.x;
      float number = floor(look / 4.0);
      vec4 window = uWindows[int(number)];
      vEdges = vec4(position - window.xy, window.zw - position);
      vGrey = look - number * 4.0;
    `,
  },
  fragment: {
    header: `
      in vec4 vEdges;
      in float vGrey;
    `,
    end: `
      if (min(min(vEdges.x, vEdges.y), min(vEdges.z, vEdges.w)) < 0.0) discard;
      if (vGrey > 0.5) {
        vec3 moonlit = dot(finalColor.rgb, vec3(0.36, 0.54, 0.2)) * vec3(0.82, 0.88, 1.04);
        finalColor.rgb = min(mix(moonlit, finalColor.rgb, 0.25), finalColor.a);
      }
    `,
  },
};

/** The batch shader: many textures at once, with clip and grey per vertex. */
export class LookShader extends Shader {
  constructor(readonly maxTextures: number) {
    const bits = [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, lookBit];
    super({
      glProgram: compileHighShaderGlProgram({ name: 'look', bits }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
    });
  }
}
