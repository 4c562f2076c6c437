import type { Svg } from '../draw/svg';

/** A sheet or screen drawn from the art library, to review it. */
export interface Preview {
  width: number;
  height: number;
  draw(): Svg;
}
