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
/** The level of what the glyph encloses: a body of faint light between its strokes. */
const BODY = 0.46;
/** Gaps narrower than twice this many cells are closed. */
const GAP = 1.5;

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
  const distances = Array.from(
    { length: SIGN_SIZE ** 2 },
    (_, i) => edgeDistance(isInside, (i % SIGN_SIZE) * FINE + 1, Math.floor(i / SIGN_SIZE) * FINE + 1) / FINE,
  );
  const around = surroundings(distances);
  const levels = distances.map((distance, i) => Math.max(0.5 + distance / (2 * REACH), around.has(i) ? 0 : BODY));
  const sign = levels
    .map(level => String.fromCharCode(FIRST_CHARACTER + Math.round(level * (SIGN_LEVELS - 1))))
    .join('');
  made.set(name, sign);
  return sign;
}

/** The cells that can be reached from a corner without coming close to the glyph. */
function surroundings(distances: readonly number[]): Set<number> {
  const reached = new Set([0]);
  for (const cell of reached) {
    const x = cell % SIGN_SIZE;
    const next = [cell - SIGN_SIZE, cell + SIGN_SIZE];
    if (x > 0) next.push(cell - 1);
    if (x < SIGN_SIZE - 1) next.push(cell + 1);
    for (const near of next) if (distances[near] < -GAP) reached.add(near);
  }
  return reached;
}

const MOST = REACH * FINE;
const STEPS = Array.from({ length: 2 * MOST + 1 }, (_, i) => i - MOST);

/** The ways to all pixels within reach, the nearest first. */
const WAYS = STEPS.flatMap(dy => STEPS.map(dx => ({ dx, dy, distance: Math.hypot(dx, dy) })))
  .filter(({ distance }) => distance < MOST)
  .sort((a, b) => a.distance - b.distance);

/** The distance to the nearest edge: positive inside, at most `REACH` cells. */
function edgeDistance(isInside: (x: number, y: number) => boolean, x: number, y: number): number {
  const own = isInside(x, y);
  const distance = WAYS.find(({ dx, dy }) => isInside(x + dx, y + dy) !== own)?.distance ?? MOST;
  return own ? distance : -distance;
}
