import type { Svg } from '../draw/svg';

/** A whole picture put together from the library, to look at and to compare. */
export interface Preview {
  width: number;
  height: number;
  draw(): Svg;
}
