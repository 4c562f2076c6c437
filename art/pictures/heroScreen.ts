import { CAMPS } from '../draw/palette';
import { at, sheet } from '../draw/svg';
import { goldText } from '../draw/text';
import { star } from '../kit/point';
import { ribbon } from '../kit/ribbon';
import { SHRINE, shrine } from '../scenery/shrine';
import type { Picture } from './pictures';

const TITLE = { width: 640, height: 170 };

/** The large headings of the hero's upgrade windows. */
export const heroTitle = (name: string, words: string): Picture => ({
  address: `res/assets/aimages/hero/${name}.png`,
  svg: sheet(TITLE.width, TITLE.height, [
    at(TITLE.width / 2, 100, ribbon(450)),
    goldText(TITLE.width / 2, 86, words, { size: 58, spacing: 10 }),
  ]),
  scale: 1.5,
});

/** Stars that crown a risen hero: the middle one is the largest. */
const crown = (size: number, i: number): Picture => {
  const side = 40 * size;
  return {
    address: `res/assets/aimages/hero/hero_upstar_${i + 1}.png`,
    svg: sheet(side, side, at(side / 2, side / 2, star('gold', size))),
    scale: 1.5,
  };
};

/** Pictures of the hero's own pages that are loaded by themselves. */
const heroScreenPictures = (): Picture[] => [
  ...CAMPS.slice(1).map((_, i) => ({
    address: `res/assets/aimages/bg/hero_bg_team_${i + 1}.jpg`,
    svg: sheet(SHRINE.width, SHRINE.height, shrine(i + 1)),
    scale: 1,
  })),
  heroTitle('hero_tupo_succ', '突破成功'),
  heroTitle('hero_upstar_succ', '觉醒成功'),
  heroTitle('changeSuccText', '置换成功'),
  ...[1.8, 2.6, 1.8].map(crown),
];

export default heroScreenPictures;
