import { at, type Svg } from './svg';

/** One picture of an atlas. Sizes are in stage units. */
export interface Sprite {
  width: number;
  height: number;
  art: Svg;
  /** Margin on each side that is rendered as well, for ornaments and glows that reach beyond the size. */
  room: number;
  /** The game stretches it, mostly as a nine-slice, so its transparent edges are not trimmed. */
  stretches?: boolean;
}
/** By file name, without the extension. */
export type Sprites = Record<string, Sprite>;

export const sprite = (width: number, height: number, art: Svg, room = 0): Sprite => ({ width, height, art, room });
/** For a drawing whose origin is its middle. */
export const centred = (width: number, height: number, art: Svg, room = 0): Sprite =>
  sprite(width, height, at(width / 2, height / 2, art), room);
