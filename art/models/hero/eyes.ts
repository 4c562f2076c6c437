import { MathUtils } from 'three';
import { type Colour, dark, light } from '../../draw/colour';
import { INK } from '../../draw/ink';
import { EYEBALL, type EyeStyle, eyeLines } from '../../heroes/eye';
import { oval } from '../mesh/decal';
import type { Skinning } from '../mesh/MeshBuilder';
import { cutTo } from '../mesh/outline';
import { EYES_Y, type FacePaint, UNIT } from './FacePaint';
import { linesOf } from './pathData';
import { LIDS_Y } from './proportions';

interface Eyes extends Omit<EyeStyle, 'far'> {
  /** Half of an eye, in units of the card. */
  width: number;
  height: number;
  iris: Colour;
  /** Closed eyes bend upwards. */
  merry?: boolean;
  /** The side without an eye. */
  missing?: number;
  /** Distance from the middle of the face. */
  x?: number;
  y?: number;
  size?: number;
  /** Height of the bone, to which they shrink when they close. */
  shut?: number;
}

/** Draws a pair of eyes as on a card, both as large as its near one. They have their own bone, which blinks. */
export function drawEyes(paint: FacePaint, eyes: Eyes): void {
  const { width, height, iris, open = 1, merry, lash, glow, missing } = eyes;
  const { x: apart = 0.166, y = EYES_Y, size = 1, shut = LIDS_Y } = eyes;
  const unit = UNIT * size;
  for (const side of [1, -1]) {
    if (side === missing) continue;
    const place = (line: number[][]) => line.map(([a, b]) => [apart * side + a * unit, y - b * unit]);
    const bone = 'Eyes';
    if (!open && !glow) {
      const [arc] = linesOf(`M${-width} 3Q0 ${3 + width * (merry ? -0.95 : 0.75)} ${width} 3`, 8);
      paint.stroke(place(arc), INK, 3.8 * size, { glow: 0.9 });
      continue;
    }
    const lines = eyeLines(0, 0, width, height, { ...eyes, open: open || 1, far: side < 0 });
    const outline = linesOf(lines.white, 5)[0].slice(0, -1);
    if (glow) {
      const halo = outline.map(([a, b]) => [a * 1.25, b * 1.35]);
      paint.fill(place(halo), dark(iris, 0.45), { bone, glow: 0.9 });
      paint.fill(place(outline), light(iris, 0.2), { bone, lift: 0.015, glow: 0.97 });
      paint.fill(place(oval(0, 0, width * 0.5, height * 0.3, 8, 2)), '#fff', { bone, lift: 0.019, glow: 0.97 });
      continue;
    }
    const inside = (x: number, middle: number, a: number, b: number, count: number) =>
      place(cutTo(oval(width * -0.1 * side + x * height, middle * height, a * height, b * height, count, 2), outline));
    paint.fill(place(outline), '#fffaf0', { bone, to: '#d9cfe2', lift: 0.015, glow: 0.9 });
    const depth = { bone: 'Gaze', to: dark(iris, 0.7), lift: 0.022, glow: 0.92 };
    paint.fill(inside(0, 0.03, ...EYEBALL.iris, 14), light(iris, 0.55), depth);
    paint.fill(inside(0, 0, ...EYEBALL.pupil, 8), dark(iris, 0.9), { bone: 'Gaze', lift: 0.025, glow: 0.9 });
    // Not mirrored: the light comes from the same side for both eyes.
    paint.fill(inside(-0.24, -0.2, 0.21, 0.21, 7), '#fff', { bone: 'Gaze', lift: 0.028, glow: 0.97 });
    paint.fill(inside(0.24, 0.36, 0.11, 0.11, 5), '#fff', { bone: 'Gaze', lift: 0.028, glow: 0.97 });
    const lid = place(linesOf(lines.lid, 8)[0]);
    paint.stroke(lid, INK, (lash ? 4 : 3.4) * size, { bone: lowered(lid, shut), lift: 0.031, glow: 0.9 });
    if (lash) paint.fill(place(linesOf(lines.lash, 5)[0]), INK, { bone: lowered(lid, shut), lift: 0.03, glow: 0.9 });
  }
}

/** Skinning of an upper lid: it comes down when the eye closes, and stays as thick as it is. */
function lowered(lid: number[][], shut: number): Skinning {
  return ({ x, y }) => {
    const [, middle] = lid.reduce((near, point) => (Math.abs(point[0] - x) < Math.abs(near[0] - x) ? point : near));
    const share = MathUtils.clamp(1 - (y - middle) / Math.max(0.001, y - shut), 0, 1);
    return [
      ['Eyes', share],
      ['Head', 1 - share],
    ];
  };
}
