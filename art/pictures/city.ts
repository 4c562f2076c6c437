import { PLOTS } from '#formats/city';
import { at, sheet } from '../draw/svg';
import { BUILDINGS } from '../scenery/town/buildings/buildings';
import { NEAR } from '../scenery/town/near';
import { FRAME, FRAMES } from '../scenery/town/people';
import type { Picture } from './pictures';

/** Height below a building's foot, for its shadow and what is drawn in front of it. */
export const heightBelow = (id: number): number => BUILDINGS[id].below ?? 16;

/** Animated buildings consist of several pictures, which are stored beside their skeletons. */
export const buildingAddress = (id: number): string =>
  `res/assets/${PLOTS[id].isAlive ? 'a__dragonbone/builds' : 'a__scene/buildings'}/build_${id}.png`;

/** Each has a palette of its own: in the atlas they would cost all its sprites theirs. */
export const frameAddress = (name: string): string => `res/assets/a__dragonbone/builds/${name}.png`;

/** The buildings of the city, and what stands before it. */
const cityPictures = (): Picture[] => [
  ...Object.entries(PLOTS).map(([id, { width, height }]) => ({
    address: buildingAddress(Number(id)),
    svg: sheet(width, height + heightBelow(Number(id)), at(width / 2, height, BUILDINGS[Number(id)].art())),
    // Buildings have a higher resolution than the ground.
    scale: 1.5,
  })),
  ...Object.entries(FRAMES).map(([name, draw]) => ({
    address: frameAddress(name),
    svg: sheet(FRAME.width, FRAME.height, at(FRAME.x, FRAME.y, draw())),
    scale: 1,
  })),
  ...Object.entries(NEAR).map(([name, { width, height, art }]) => ({
    address: `res/assets/a__scene/main/${name}.png`,
    svg: sheet(width, height, art()),
    scale: 1,
  })),
];

export default cityPictures;
