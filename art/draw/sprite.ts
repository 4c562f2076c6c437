import { at, type Svg } from './svg';

/** One picture of the catalogue, in units of the stage. */
export interface Sprite {
  width: number;
  height: number;
  art: Svg;
  /** Ornaments may reach this far beyond the size, on each side. */
  room: number;
  /** Stretches, so its edges must stay where they are. */
  stretches?: boolean;
}
/** By file name, without the ending. */
export type Sprites = Record<string, Sprite>;

export const sprite = (width: number, height: number, art: Svg, room = 0): Sprite => ({ width, height, art, room });
/** A drawing round 0,0 in a box of that size. */
export const centred = (width: number, height: number, art: Svg, room = 0): Sprite =>
  sprite(width, height, at(width / 2, height / 2, art), room);
