import { defaultsOf } from '#formats/folder';
import type { Svg } from '../draw/svg';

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
