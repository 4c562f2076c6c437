import { at, type Svg } from '../draw/svg';
import { DAILY } from './daily';
import { PLACES } from './places';
import { TREASURE } from './treasure';

/** Hand-drawn icons, for what shows most often. `glyphIcon` draws all others from glyphs. */
export const ICON = { ...TREASURE, ...PLACES, ...DAILY };
export type IconName = keyof typeof ICON;

export const icon = (name: IconName, size = 88, colour?: string): Svg => at(0, 0, ICON[name](colour), size / 88);
