import { line } from '../draw/ink';
import { clipped, linear, path, rect, type Svg } from '../draw/svg';
import { bronze } from './outline';

/** A bronze line on a dark one, along an outline. `width` is that of the dark one. */
export const bronzeEdge = (outline: string, width: number): Svg =>
  path(outline, { fill: 'none', ...line(width) }) + path(outline, { fill: 'none', ...line(width / 2, bronze()) });

/** Clips a picture to an outline, and adds a bronze frame. */
export const framed = (outline: string, picture: Svg | readonly Svg[], width = 10): Svg =>
  clipped(picture, outline) + bronzeEdge(outline, width);

/** Darkens the left side of a wide picture, where its texts stand. */
export const textShade = (width: number, height: number, opacity = 0.75): Svg =>
  rect(0, 0, width, height, 0, {
    fill: linear(
      [
        [0, '#10142c', opacity],
        [0.62, '#10142c', 0],
      ],
      0,
    ),
  });
