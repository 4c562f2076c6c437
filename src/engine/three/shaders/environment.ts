import { Color, Vector2, Vector3, Vector4 } from 'three';
import type { MoodExtras } from '#formats/show';

/** A colour without colour-space conversion: our shaders work on screen colours. */
export const screenColour = (hex: string | number): Color => new Color().setHex(toNumber(hex), '');
const toNumber = (hex: string | number): number => (typeof hex === 'number' ? hex : Number.parseInt(hex.slice(1), 16));

/**
 * Lighting and fog uniforms that all materials share. The sun is low and warm, and comes from the top left as in all of
 * the game's art.
 */
export const ENVIRONMENT = {
  sun: { value: new Vector3(-0.55, 0.7, 0.6).normalize() },
  sunlight: { value: new Color(1.08, 1, 0.9) },
  shade: { value: new Color(0.58, 0.52, 0.78) },
  rim: { value: new Color(1, 0.86, 0.62) },
  fog: { value: new Color() },
  /** Start, end, and highest density of the fog. */
  fogRange: { value: new Vector3() },
  /** Width and height of the picture in pixels, the vignette's strength, and extra outline width. */
  frame: { value: new Vector4() },
  /** How much effects darken everything but the figures. */
  darkness: { value: 0 },
  /** The height of the ground, and whether there is one. */
  ground: { value: new Vector2() },
};

/** Sets the shared uniforms for the scene that is drawn next. */
export function setEnvironment(
  { fog, corners = 0, ink = 0, ground }: MoodExtras,
  width: number,
  height: number,
  darkness: number,
): void {
  const [colour, from, to, share] = fog ?? ['#ffffff', 1e6, 1e7, 0];
  ENVIRONMENT.fog.value.copy(screenColour(colour));
  ENVIRONMENT.fogRange.value.set(from, to, share);
  ENVIRONMENT.frame.value.set(width, height, corners, ink);
  ENVIRONMENT.darkness.value = darkness;
  ENVIRONMENT.ground.value.set(ground ?? 0, ground === undefined ? 0 : 1);
}
