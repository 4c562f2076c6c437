import { createHash } from 'node:crypto';
import type { Colour } from './colour';

/** SVG markup without its definitions: gradients, filters and clip paths are registered here and added by `sheet`. */
export type Svg = string;
export interface Size {
  width: number;
  height: number;
}
export type Attributes = Record<string, string | number | undefined>;
/** A gradient stop: only a colour (such stops are spaced evenly), or its offset from 0 to 1, colour and opacity. */
export type Stop = Colour | readonly [place: number, colour: Colour, opacity?: number];

const definitions = new Map<string, Svg>();

/**
 * The id is a hash of the content: a counter would change a drawing's markup, and with it the cache key, whenever
 * something else is drawn before it.
 */
function define(tag: string, attributes: string, body = ''): string {
  const id = `q${createHash('sha1').update(`${tag} ${attributes}${body}`).digest('hex').slice(0, 10)}`;
  if (!definitions.has(id)) definitions.set(id, `<${tag} id="${id}" ${attributes}>${body}</${tag}>`);
  return `url(#${id})`;
}

function stopList(stops: readonly Stop[]): Svg {
  return stops
    .map((stop, i) => {
      const [place, colour, opacity] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
      const clear = opacity === undefined ? '' : ` stop-opacity="${opacity}"`;
      return `<stop offset="${place}" stop-color="${colour}"${clear}/>`;
    })
    .join('');
}

/** Gradient over the shape's bounding box: 90 degrees runs from top to bottom, 0 from left to right. */
export function linear(stops: readonly Stop[], degrees = 90): string {
  const angle = (degrees * Math.PI) / 180;
  const x = Math.cos(angle) / 2;
  const y = Math.sin(angle) / 2;
  const line = [0.5 - x, 0.5 - y, 0.5 + x, 0.5 + y].map(n => +n.toFixed(3));
  return define('linearGradient', `x1="${line[0]}" y1="${line[1]}" x2="${line[2]}" y2="${line[3]}"`, stopList(stops));
}
/** Gradient between two points in the coordinates of the drawing. */
export const linearXY = (x1: number, y1: number, x2: number, y2: number, stops: readonly Stop[]): string =>
  define(
    'linearGradient',
    `gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`,
    stopList(stops),
  );
export const radial = (stops: readonly Stop[]): string =>
  define('radialGradient', 'cx="0.5" cy="0.5" r="0.5"', stopList(stops));
export const radialXY = (cx: number, cy: number, r: number, stops: readonly Stop[]): string =>
  define('radialGradient', `gradientUnits="userSpaceOnUse" cx="${cx}" cy="${cy}" r="${r}"`, stopList(stops));

export const filter = (area: string, body: Svg): string => define('filter', area, body);
const WIDE = 'x="-40%" y="-40%" width="180%" height="180%"';
export const blur = (deviation: number): string => filter(WIDE, `<feGaussianBlur stdDeviation="${deviation}"/>`);
export const clip = (body: Svg): string => define('clipPath', '', body);
/** Where the mask is white, the masked element shows; where it is transparent, the element is hidden. */
export const mask = (body: Svg): string => define('mask', '', body);

const join = (body: Svg | readonly Svg[]): Svg => (typeof body === 'string' ? body : body.join(''));

export function element(tag: string, attributes: Attributes = {}, body: Svg = ''): Svg {
  let text = `<${tag}`;
  for (const [name, value] of Object.entries(attributes)) {
    if (value === undefined) continue;
    text += ` ${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;
  }
  return body ? `${text}>${body}</${tag}>` : `${text}/>`;
}
export const group = (body: Svg | readonly Svg[], attributes?: Attributes): Svg =>
  element('g', attributes, join(body) || ' ');
/** A drawing for each number from 0. */
export const times = (count: number, draw: (i: number) => Svg): Svg =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
/** What lies within an outline. */
export const clipped = (body: Svg | readonly Svg[], outline: string): Svg =>
  group(body, { clipPath: clip(path(outline)) });
export const rect = (x: number, y: number, width: number, height: number, r: number, attributes?: Attributes): Svg =>
  element('rect', { x, y, width, height, rx: r || undefined, ...attributes });
export const path = (d: string, attributes?: Attributes): Svg => element('path', { d, ...attributes });
export const circle = (cx: number, cy: number, r: number, attributes?: Attributes): Svg =>
  element('circle', { cx, cy, r, ...attributes });
export const ellipse = (cx: number, cy: number, rx: number, ry: number, attributes?: Attributes): Svg =>
  element('ellipse', { cx, cy, rx, ry, ...attributes });

/** Places the origin of a drawing at x, y, and rotates and scales it about that point. */
export function at(
  x: number,
  y: number,
  body: Svg | readonly Svg[],
  scale: number | readonly [number, number] = 1,
  degrees = 0,
): Svg {
  const turn = degrees ? ` rotate(${degrees})` : '';
  const size = scale === 1 ? '' : ` scale(${typeof scale === 'number' ? scale : scale.join(' ')})`;
  return `<g transform="translate(${x} ${y})${turn}${size}">${join(body)}</g>`;
}

/** A half drawing and its mirror image, with 0,0 in the middle. */
export const mirrored = (half: Svg): Svg => half + at(0, 0, half, [-1, 1]);

/** A complete SVG document with all definitions that it uses. The view begins at -`left`, -`top`. */
export function sheet(width: number, height: number, body: Svg | readonly Svg[], left = 0, top = 0): Svg {
  const used = new Set<string>();
  const collect = (text: Svg): void => {
    for (const [, id] of text.matchAll(/url\(#(q[0-9a-f]{10})\)/g)) {
      if (used.has(id)) continue;
      used.add(id);
      collect(definitions.get(id)!);
    }
  };
  const drawing = join(body);
  collect(drawing);
  const shared = [...used].map(id => definitions.get(id)).join('');
  const view = `width="${width}" height="${height}" viewBox="${-left} ${-top} ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${view}><defs>${shared}</defs>${drawing}</svg>`;
}
