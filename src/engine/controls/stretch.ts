import { clamp } from '../base/geometry';

/** The share of the finger's movement that content follows at the start of an overscroll. */
const GIVE = 0.55;

/** The rubber-band function: the content's position for a dragged position. Overscroll approaches `most`. */
export function stretch(pulled: number, end: number, most: number): number {
  const inside = clamp(0, end, pulled);
  const beyond = Math.abs(pulled - inside);
  if (!beyond || !most) return inside;
  return inside + (Math.sign(pulled - inside) * most * beyond) / (beyond + most / GIVE);
}

/** The inverse of `stretch`. */
export function unstretch(stands: number, end: number, most: number): number {
  const inside = clamp(0, end, stands);
  const beyond = Math.min(Math.abs(stands - inside), most * 0.99);
  if (!beyond || !most) return inside;
  return inside + (Math.sign(stands - inside) * beyond * (most / GIVE)) / (most - beyond);
}
