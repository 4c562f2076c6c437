import { dark, light } from '../draw/colour';
import { glyph } from '../draw/glyph';
import { CAMPS, JOB_COLOUR, JOB_GLYPHS } from '../draw/palette';
import { at, circle, clip, clipped, filter, group, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { roundBadge, squareBadge } from '../icons/glyphIcon';
import { nibOrnament } from '../kit/plate';
import { frameOpening, qualityRing } from '../kit/quality';
import { bust } from './bust';
import type { Hero } from './roster';

/** Camp marks are round, job marks are squares with cut corners. Both are centred on 0,0. */
export const campMark = (camp: number, r: number): Svg => roundBadge(CAMPS[camp].glyph, CAMPS[camp].colour, r);
export const jobMark = (job: number, r: number): Svg => squareBadge(JOB_GLYPHS[job], JOB_COLOUR, r);

/** Background of a portrait: light in the camp's colour from the top left, rays, and a large faint emblem. */
export function campGround(w: number, h: number, camp: number): Svg {
  const { colour, glyph: sign } = CAMPS[camp];
  const size = Math.max(w, h);
  const x = w * 0.42;
  const y = h * 0.36;
  const glow = [light(colour, 0.6), [0.2, dark(colour, 0.1)], [0.5, dark(colour, 0.58)], dark(colour, 0.85)] as const;
  // Just long enough for the corners: behind longer ones, the renderer cuts a clipped portrait off and lights its edge.
  const ray = `M0 0L${size * 0.9} ${-size * 0.0525}V${size * 0.0525}Z`;
  const rays = Array.from({ length: 9 }, (_, i) => at(0, 0, path(ray), 1, i * 40 + 12));
  return (
    rect(0, 0, w, h, 0, { fill: radialXY(x, y, size * 0.85, glow) }) +
    at(x, y, group(rays, { fill: '#fff', opacity: 0.09 })) +
    at(w * 0.4, -size * 0.06, path(glyph(sign), { fill: light(colour, 0.7), opacity: 0.2 }), (size * 0.66) / 512)
  );
}

/** Dark gradient at the bottom, so that name and stars are readable. */
const foot = (w: number, from: number, to: number): Svg =>
  rect(0, from, w, to - from, 0, {
    fill: linearXY(0, from, 0, to, [
      [0, '#0b0d20', 0],
      [0.5, '#0b0d20', 0.62],
      [1, '#0b0d20', 0.9],
    ]),
  });

export const CARD = { width: 134, height: 178 };
/** A card without its frame and marks. */
export const cardWith = (camp: number, portrait: Svg): Svg =>
  clipped(
    at(6, 6, campGround(122, 166, camp)) + at(-8, 9, portrait, 0.75) + foot(CARD.width, 112, 178),
    frameOpening(CARD.width, CARD.height),
  );
export const cardPicture = ({ camp, look }: Hero): Svg => cardWith(camp, bust(look));
/** A hero's card: portrait, frame, marks. */
export const heroCard = (hero: Hero): Svg =>
  cardPicture(hero) +
  qualityRing(CARD.width, CARD.height, hero.quality) +
  at(21, 22, campMark(hero.camp, 14)) +
  at(CARD.width - 21, 22, jobMark(hero.job, 12));

/** Turns a figure into a silhouette in which its parts can just be told apart. */
const silhouette = (): string =>
  filter(
    'x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"',
    '<feColorMatrix values=".05 .1 .03 0 .33 .05 .1 .03 0 .43 .05 .1 .03 0 .68 0 0 0 1 0"/>',
  );

/** The portrait of nobody, for frames that are shown alone. */
export const emptyPortrait = (size: number): Svg =>
  rect(0, 0, size, size, 0, {
    fill: radialXY(size * 0.4, size * 0.34, size * 0.8, ['#5d74bc', '#2e3d74', '#1a2348']),
  }) + at(-8, 2, group(bust({ hair: 'short', outfit: 'robe' }), { filter: silhouette() }), (0.58 * size) / 104);

/** A hero's face in a round frame with a radius of 50, centred on 0,0. */
export function roundHead({ camp, look }: Hero, ring = '#e9bb5c', plain = false): Svg {
  const metal = [light(ring, 0.75), [0.4, ring], [0.75, dark(ring, 0.45)], light(ring, 0.2)] as const;
  const face = at(-40, -40, campGround(80, 80, camp)) + at(-46, -42, bust(look), 0.47);
  const nibs = [45, 135, 225, 315].map(angle => at(0, 0, at(0, -47, nibOrnament(0.5, ring)), 1, angle));
  return [
    circle(0, 3, 50, { fill: '#05070f', opacity: 0.5 }),
    circle(0, 0, 50, { fill: '#120c1c' }),
    circle(0, 0, 48, { fill: linearXY(-30, -44, 30, 46, metal) }),
    circle(0, 0, 41.5, { fill: '#1a1020' }),
    group(face, { clipPath: clip(circle(0, 0, 40)) }),
    circle(0, 0, 40, { fill: 'none', stroke: '#fff', strokeWidth: 1.4, opacity: 0.35 }),
    ...(plain ? [] : nibs),
  ].join('');
}
