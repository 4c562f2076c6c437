import { linear, type Stop } from '../draw/svg';

/** Rectangle with corners cut at 45 degrees: the outline of buttons and items. */
export const cutCorners = (x: number, y: number, w: number, h: number, corner: number): string =>
  `M${x + corner} ${y}H${x + w - corner}L${x + w} ${y + corner}V${y + h - corner}L${x + w - corner} ${y + h}` +
  `H${x + corner}L${x} ${y + h - corner}V${y + corner}Z`;

/** Rectangle with concave corners: the outline of panels. */
export const concaveCorners = (x: number, y: number, w: number, h: number, r: number): string =>
  `M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 0 ${x + w} ${y + r}V${y + h - r}A${r} ${r} 0 0 0 ${x + w - r} ${y + h}` +
  `H${x + r}A${r} ${r} 0 0 0 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 0 ${x + r} ${y}Z`;

/** Pointed ends, for plates that carry a name. `inset` draws the next layer inwards. */
export const pointedEnds = (w: number, h: number, point: number, inset: number, slope = 1.6): string =>
  `M${point + inset} ${inset}H${w - point - inset}L${w - inset * slope} ${h / 2}L${w - point - inset} ${h - inset}` +
  `H${point + inset}L${inset * slope} ${h / 2}Z`;

const BRONZE: readonly Stop[] = [
  [0, '#fff1b8'],
  [0.18, '#e8bd6a'],
  [0.5, '#b07c3a'],
  [0.82, '#7d4f22'],
  [1, '#d9a552'],
];
const STEEL: readonly Stop[] = [
  [0, '#ffffff'],
  [0.2, '#c3cad8'],
  [0.6, '#868fa3'],
  [1, '#b4bccb'],
];
/** The metal of all frames, lit from above. */
export const bronze = (): string => linear(BRONZE);
export const steel = (): string => linear(STEEL);
