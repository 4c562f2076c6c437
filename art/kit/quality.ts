/** Frames of items and heroes by quality. Higher qualities have more ornaments. */
import { type Colour, dark, light, mix } from '../draw/colour';
import { gem, line, shape } from '../draw/ink';
import { AURORA, QUALITY } from '../draw/palette';
import { at, clipped, group, linear, linearXY, path, radialXY, type Stop, type Svg } from '../draw/svg';
import { cutCorners } from './outline';

const layer = (w: number, h: number, inset: number): string =>
  cutCorners(inset, inset, w - 2 * inset, h - 2 - 2 * inset, 13 - inset * 0.5);
const ring = (w: number, h: number, from: number, to: number, fill: string): Svg =>
  path(layer(w, h, from) + layer(w, h, to), { fill, fillRule: 'evenodd' });

/** The second colour of wings and rim. */
const partner = (quality: number): Colour => ['#fff6d0', '#c48bff'][quality - 6] ?? QUALITY[quality];

function rim(quality: number): readonly Stop[] {
  const colour = QUALITY[quality];
  if (quality === 7) return AURORA;
  return [
    [0, light(partner(quality), 0.75)],
    [0.3, light(colour, 0.2)],
    [0.62, dark(colour, 0.25)],
    [1, light(colour, 0.3)],
  ];
}

/** From quality 3 on corner plates, from 5 a gem on top, from 6 wings. They reach 13 beyond the upper edge. */
function ornaments(w: number, h: number, quality: number): Svg {
  const colour = QUALITY[quality];
  const plate = path('M-7 -7H17L8 2L2 8L-7 17Z', {
    fill: linear([light(colour, 0.8), colour, dark(colour, 0.35)], 45),
    ...line(2, dark(colour, 0.75)),
  });
  const crest =
    shape('M-15 0L-6 -7L0 -11L6 -7L15 0L6 6L0 9L-6 6Z', light(colour, 0.2), 2.2) +
    gem(0, 0, 4.4, quality === 7 ? '#ff9ad8' : '#fff0a8');
  const wing = shape('M0 5C10 4 20 -2 24 -10C16 -9 14 -8 9 -9C5 -5 2 -2 0 5Z', partner(quality), 2);
  return [
    quality >= 3 ? at(8, 8, plate) + at(w - 8, 8, plate, 1, 90) : '',
    quality >= 4 ? at(w - 8, h - 10, plate, 1, 180) + at(8, h - 10, plate, 1, 270) : '',
    quality >= 5 ? at(w / 2, 4, crest) : '',
    quality >= 6 ? at(w / 2 - 30, 3, wing, [-1, 1]) + at(w / 2 + 30, 3, wing) : '',
  ].join('');
}

/** Outline of the frame's opening, to clip the content. */
export const frameOpening = (w: number, h: number): string => layer(w, h, 8);

/** The frame alone, open in the middle. Its last 2 units are the shadow. */
export function qualityRing(w: number, h: number, quality: number): Svg {
  const colour = QUALITY[quality];
  return (
    path(cutCorners(0, 2, w, h - 2, 13) + frameOpening(w, h), { fill: '#05060f', opacity: 0.45, fillRule: 'evenodd' }) +
    ring(w, h, 0, 2.2, dark(colour, 0.82)) +
    ring(w, h, 2, 7, linearXY(0, 0, w, h, rim(quality))) +
    ring(w, h, 6.8, 8.5, dark(colour, 0.8)) +
    ornaments(w, h, quality)
  );
}

/** Night behind an item, with a pool of light in the colour of its quality. So the item stands out, and not its frame. */
export function qualityGround(w: number, h: number, quality: number): Svg {
  const colour = QUALITY[quality];
  const glow =
    quality === 7
      ? ['#5fb4d8', '#3d3f96', '#1a1740']
      : [mix(colour, '#222b52', 0.3), mix(colour, '#161d3e', 0.68), mix(colour, '#10152f', 0.88)];
  return path(frameOpening(w, h), { fill: radialXY(w / 2, h * 0.46, Math.max(w, h) * 0.6, glow) });
}

export const ITEM_SIZE = 104;
/** An item's frame with its ground, and what is drawn between the two. */
export const itemFrame = (quality: number, inside: Svg = ''): Svg => {
  const size = ITEM_SIZE;
  const edge = path(layer(size, size, 10), { fill: 'none', stroke: light(QUALITY[quality], 0.6), strokeWidth: 1.4 });
  return [
    qualityGround(size, size, quality),
    inside && clipped(inside, frameOpening(size, size)),
    group(edge, { opacity: 0.5 }),
    qualityRing(size, size, quality),
  ].join('');
};
