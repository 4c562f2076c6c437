import { banner } from '../arena/banner';
import { STADIUM, stadium } from '../arena/stadium';
import { type Svg, sheet } from '../draw/svg';
import { ROSTER } from '../heroes/roster';
import type { Picture } from './pictures';

/** Ladder, cross-server, team and timed arena. Heroes are places in the roster. */
const BANNERS = [
  { width: 710, height: 300, colour: '#d8452f', heroes: [7, 0] },
  { width: 640, height: 170, colour: '#3c7fd6', heroes: [12, 5] },
  { width: 640, height: 170, colour: '#3f9a52', heroes: [3, 9, 14] },
  { width: 640, height: 170, colour: '#8a4be0', heroes: [16, 2] },
];

export const backdrop = (name: string, art: Svg): Picture => ({
  address: `res/assets/aimages/bg/${name}.jpg`,
  svg: sheet(STADIUM.width, STADIUM.height, art),
  scale: 1,
});

export default (): Picture[] => [
  backdrop('jjc_bg_3', stadium(660, 0.22)),
  backdrop('jjc_ladder', stadium(716)),
  ...BANNERS.map(({ width, height, colour, heroes }, i) => ({
    address: `res/assets/aimages/jjc/jjc_ad_${i + 1}.png`,
    svg: sheet(
      width,
      height,
      banner(
        width,
        height,
        colour,
        heroes.map(place => ROSTER[place]),
      ),
    ),
    scale: 1,
  })),
];
