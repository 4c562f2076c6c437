/** How much of the finger's way the content follows when it leaves an end. */
const GIVE = 0.55;

/** Where content stands that a finger pulled to a place: beyond the ends it yields ever less, to `most` at last. */
export function stretch(pulled: number, end: number, most: number): number {
  const inside = Math.max(0, Math.min(pulled, end));
  const beyond = Math.abs(pulled - inside);
  if (!beyond || !most) return inside;
  return inside + (Math.sign(pulled - inside) * most * beyond) / (beyond + most / GIVE);
}

/** How far a finger pulled content that stands at a place: the reverse of `stretch`. */
export function pull(stands: number, end: number, most: number): number {
  const inside = Math.max(0, Math.min(stands, end));
  const beyond = Math.min(Math.abs(stands - inside), most * 0.99);
  if (!beyond || !most) return inside;
  return inside + (Math.sign(stands - inside) * beyond * (most / GIVE)) / (most - beyond);
}
