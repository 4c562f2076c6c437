import { defaultsOf } from '#formats/folder';
import type { Svg } from '../draw/svg';

/** A picture that is loaded by itself. */
export interface Picture {
  address: string;
  /** The whole drawing. */
  svg: Svg;
  /** Pixels for each unit of the stage. */
  scale: number;
  /** Of a JPEG, 1 to 100. */
  quality?: number;
  /** Shows only this part of the drawing, in its units. What lies outside must still be drawn: renderers need it. */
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
