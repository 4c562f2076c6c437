import { banner, duel, team } from '../arena/banner';
import { ACCLAIM, acclaim, CHALLENGE, challenge, PODIUM, podium } from '../arena/podium';
import { STADIUM, stadium } from '../arena/stadium';
import type { Svg } from '../draw/svg';
import { type Picture, picture, pictureWithMargin } from './pictures';

/** Ladder, cross-server, team and timed arena. */
const BANNERS = [
  { width: 710, height: 300, colour: '#d8452f', heroes: duel('烬羽', '霜鬃') },
  { width: 640, height: 170, colour: '#3c7fd6', heroes: duel('沙誓', '凌峰') },
  { width: 640, height: 170, colour: '#3f9a52', heroes: team('石楠', '昼王', '潮音') },
  { width: 640, height: 170, colour: '#8a4be0', heroes: duel('墨隐', '晴翼', 0.93) },
];

export const backdrop = (name: string, art: Svg): Picture => picture(`aimages/bg/${name}.jpg`, STADIUM, art);

export default (): Picture[] => [
  backdrop('jjc_bg_3', stadium(660, 0.22)),
  backdrop('jjc_ladder', stadium(716)),
  pictureWithMargin('aimages/rank/podium.png', PODIUM, podium()),
  pictureWithMargin('aimages/jjc/challenge.png', CHALLENGE, challenge()),
  picture('aimages/jjc/acclaim.png', ACCLAIM, acclaim()),
  ...BANNERS.map(({ width, height, colour, heroes }, i) =>
    picture(`aimages/jjc/jjc_ad_${i + 1}.png`, { width, height }, banner(width, height, colour, heroes)),
  ),
];
