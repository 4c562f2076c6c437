import { Resvg } from '@resvg/resvg-js';
import { SIGN_LEVELS, SIGN_SIZE } from '#formats/show';
import { glyph } from '../../draw/glyph';

/** Distances are measured this far from the edge, in cells of the silhouette. */
const REACH = 5;
/** Pixels of the rendered glyph in each cell. */
const FINE = 3;
const SIDE = SIGN_SIZE * FINE;
/** Room around the glyph for its halo, as a share of its size. */
const MARGIN = 0.12;
const FIRST_CHARACTER = 35;

const made = new Map<string, string>();

/** The silhouette of a glyph for the particle shape "sign". */
export function silhouette(name: string): string {
  const known = made.get(name);
  if (known) return known;
  const room = 512 * MARGIN;
  const box = [-room, -room, 512 + 2 * room, 512 + 2 * room].join(' ');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}" width="${SIDE}" height="${SIDE}"><path d="${glyph(name)}"/></svg>`;
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const isInside = (x: number, y: number) =>
    x >= 0 && y >= 0 && x < SIDE && y < SIDE && pixels[(y * SIDE + x) * 4 + 3] > 127;
  let sign = '';
  for (let y = 0; y < SIGN_SIZE; y++) {
    for (let x = 0; x < SIGN_SIZE; x++) {
      const share = 0.5 + edgeDistance(isInside, x * FINE + 1, y * FINE + 1) / (2 * REACH * FINE);
      sign += String.fromCharCode(FIRST_CHARACTER + Math.round(share * (SIGN_LEVELS - 1)));
    }
  }
  made.set(name, sign);
  return sign;
}

/** The distance to the nearest edge: positive inside, at most `REACH` cells. */
function edgeDistance(isInside: (x: number, y: number) => boolean, x: number, y: number): number {
  const own = isInside(x, y);
  const most = REACH * FINE;
  let nearest = most;
  for (let dy = -most; dy <= most; dy++)
    for (let dx = -most; dx <= most; dx++)
      if (dx * dx + dy * dy < nearest * nearest && isInside(x + dx, y + dy) !== own) nearest = Math.hypot(dx, dy);
  return own ? nearest : -nearest;
}
