import { PLOTS } from '#formats/city';
import { at, sheet } from '../draw/svg';
import { BUILDINGS } from '../scenery/town/buildings/buildings';
import { NEAR } from '../scenery/town/near';
import type { Picture } from './pictures';

/** Shadows, and whatever else lies before the foot. */
export const BELOW = (id: number): number => BUILDINGS[id].below ?? 16;

/** Living buildings are put together from several pictures: theirs lie beside their skeletons. */
export const buildingAddress = (id: number): string =>
  `res/assets/${PLOTS[id].isAlive ? 'a__dragonbone/builds' : 'a__scene/buildings'}/build_${id}.png`;

/** The buildings of the city, and what stands before it. */
export const cityPictures = (): Picture[] => [
  ...Object.entries(PLOTS).map(([id, { width, height }]) => ({
    address: buildingAddress(Number(id)),
    svg: sheet(width, height + BELOW(Number(id)), at(width / 2, height, BUILDINGS[Number(id)].art())),
    // What is looked at is finer than the ground on which it stands.
    scale: 1.5,
  })),
  ...Object.entries(NEAR).map(([name, { width, height, art }]) => ({
    address: `res/assets/a__scene/main/${name}.png`,
    svg: sheet(width, height, art()),
    scale: 1,
  })),
];

export default cityPictures;
