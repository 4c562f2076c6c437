/**
 * Strokes and fills of the game's art style: dark outlines, light from the top left, golden trim. Shared by heroes,
 * icons, buildings and ornaments.
 */
import { type Colour, dark, light } from './colour';
import { type Attributes, circle, ellipse, group, linear, path, radialXY, type Svg } from './svg';

export const INK = '#1f1536';

export const line = (width = 3, colour: Colour = INK): Attributes => ({
  stroke: colour,
  strokeWidth: width,
  strokeLinejoin: 'round',
  strokeLinecap: 'round',
});
/** Gradient fill from the light to the dark tone of a colour. */
export const softGradient = (colour: Colour, degrees = 58): string =>
  linear(
    [
      [0, light(colour, 0.42)],
      [0.42, colour],
      [1, dark(colour, 0.5)],
    ],
    degrees,
  );
/** A path with gradient fill and an outline in a dark tone of the same colour. */
export const shape = (d: string, colour: Colour, width = 3, degrees?: number): Svg =>
  path(d, { fill: softGradient(colour, degrees), ...line(width, dark(colour, 0.78)) });
export const stroke = (d: string, colour: Colour, width: number, opacity?: number): Svg =>
  path(d, { fill: 'none', ...line(width, colour), opacity });
/** The arguments of a `stroke`, for a line that is also drawn elsewhere. */
export type Stroke = readonly [path: string, colour: Colour, width: number];
/** A metal band along a path: dark outline, body, bright upper edge. */
export const band = (d: string, colour: Colour, width: number): Svg =>
  stroke(d, dark(colour, 0.75), width + 3.5) +
  stroke(d, colour, width) +
  group(stroke(d, light(colour, 0.75), width * 0.35), { transform: 'translate(-.6 -1)' });
/** A round polished bead. */
export const gem = (x: number, y: number, r: number, colour: Colour): Svg =>
  circle(x, y, r, {
    fill: radialXY(x - r * 0.3, y - r * 0.35, r * 1.2, ['#ffffff', light(colour, 0.35), dark(colour, 0.25)]),
    ...line(r * 0.3, dark(colour, 0.75)),
  });
/** Dark overlay for the side of a shape that is turned away from the light. */
export const shade = (d: string, opacity = 0.25): Svg => path(d, { fill: INK, opacity });
/** Bright overlay for the lit side. */
export const highlight = (d: string, opacity = 0.3): Svg => path(d, { fill: '#fff', opacity });
/** The shadow of what stands on 0,0. */
export const groundShadow = (width: number): Svg =>
  ellipse(0, 0, width / 2, width / 10, { fill: '#140c2c', opacity: 0.45 });
