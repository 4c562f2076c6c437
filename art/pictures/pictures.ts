import { defaultsOf } from '#formats/folder';
import { type Size, type Svg, sheet } from '../draw/svg';

/** A picture file of its own, outside of the atlases. */
export interface Picture {
  address: string;
  /** The whole drawing. */
  svg: Svg;
  /** Pixels per stage unit. */
  scale: number;
  /** JPEG quality, 1 to 100. */
  quality?: number;
  /** Crops the drawing to this part, in its units. The SVG must keep the rest, which the renderer needs. */
  part?: { left: number; top: number; width: number; height: number };
}

/** `path` is relative to `res/assets/`. */
export const picture = (path: string, { width, height }: Size, art: Svg | readonly Svg[], scale = 1): Picture => ({
  address: `res/assets/${path}`,
  svg: sheet(width, height, art),
  scale,
});

const MARGIN = 300;

/**
 * For scenes that reach beyond their picture and are clipped: the renderer fails on what lies outside of its canvas
 * there. So the canvas gets a margin, which is cut off.
 */
export const pictureWithMargin: typeof picture = (path, { width, height }, art, scale = 1) => ({
  address: `res/assets/${path}`,
  svg: sheet(width + 2 * MARGIN, height + 2 * MARGIN, art, MARGIN, MARGIN),
  part: { left: MARGIN, top: MARGIN, width, height },
  scale,
});

const FILES = import.meta.glob('./*.ts', { eager: true });

/** The pictures that the default exports of this folder draw. */
export function pictures(): Picture[] {
  const all = defaultsOf<() => Picture[]>(FILES).flatMap(draw => draw());
  const addresses = new Set<string>();
  for (const { address } of all) {
    if (addresses.has(address)) throw new Error(`the picture ${address} is drawn twice`);
    addresses.add(address);
  }
  return all;
}
