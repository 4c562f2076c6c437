/** A colour as "#rrggbb". */
export type Colour = string;

/** From 0 to 255. */
export const channels = (colour: Colour): number[] => [1, 3, 5].map(i => Number.parseInt(colour.slice(i, i + 2), 16));

export function mix(from: Colour, to: Colour, share: number): Colour {
  const target = channels(to);
  const mixed = channels(from).map((v, i) => Math.round(v + (target[i] - v) * share));
  return `#${mixed.map(v => Math.max(0, Math.min(255, v)).toString(16).padStart(2, '0')).join('')}`;
}
/** Towards warm lamplight. */
export const light = (colour: Colour, share = 0.3): Colour => mix(colour, '#fff4d2', share);
/** Towards cool night blue, never towards black. */
export const dark = (colour: Colour, share = 0.3): Colour => mix(colour, '#141034', share);
