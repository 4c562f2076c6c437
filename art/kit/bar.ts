import { dark, light } from '../draw/colour';
import { linear, rect, type Svg } from '../draw/svg';

export const BAR = {
  green: '#55c53c',
  blue: '#3d93f0',
  gold: '#f2b02c',
  red: '#e8433a',
  violet: '#9a58ee',
  cyan: '#3fd0e0',
} as const;
export type BarKind = keyof typeof BAR;

export const barTrack = (w: number, h: number): Svg =>
  rect(0, 0, w, h, h / 2, { fill: '#07091a' }) +
  rect(1.2, 1.2, w - 2.4, h - 2.4, h / 2, { fill: linear(['#8c6a3c', '#d9ae66']) }) +
  rect(2.6, 2.6, w - 5.2, h - 5.2, h / 2, { fill: linear(['#0b0f20', '#27335a']) });

/** The filled part of a bar, whose track is 6 wider and higher. */
export function barFill(w: number, h: number, kind: BarKind): Svg {
  const colour = BAR[kind];
  const r = h / 2;
  const body = linear([
    [0, light(colour, 0.55)],
    [0.45, colour],
    [0.55, dark(colour, 0.12)],
    [1, dark(colour, 0.42)],
  ]);
  const gloss = { fill: '#fff', opacity: 0.55 };
  return (
    rect(0, 0, w, h, r, { fill: body }) +
    rect(r * 0.9, 1.4, Math.max(2, w - r * 1.8), Math.max(1.6, h * 0.22), 3, gloss)
  );
}
/** The bright cap at the end of a bar that is still growing. */
export const barTip = (h: number): Svg => rect(0, 0, 4, h, 2, { fill: '#fff', opacity: 0.75 });
