import type { Colour } from '../draw/colour';
import { at, sheet } from '../draw/svg';
import { PLACES, type Place } from '../scenery/places/places';
import type { Picture } from './pictures';

/** The frame levels of skins, their colours, and where their heroes stand. */
export const SKIN_STYLES: [level: number, colour: Colour, place: Place][] = [
  [4, '#9a5ad8', 'abyss'],
  [5, '#e89a30', 'hall'],
  [7, '#52b8e8', 'pass'],
];

export default (): Picture[] =>
  SKIN_STYLES.map(([level, colour, place]) => ({
    address: `res/assets/aimages/hero/heroSkin_bg${level}.png`,
    svg: sheet(608, 550, at(304, 440, PLACES[place](colour), 1.35)),
    scale: 1,
  }));
