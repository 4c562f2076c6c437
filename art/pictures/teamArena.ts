import { STADIUM } from '../arena/stadium';
import { TEAM_BANNER, teamBanner, teamCamp } from '../arena/teamCamp';
import { line } from '../draw/ink';
import { clip, group, rect, type Svg } from '../draw/svg';
import { type Picture, picture } from './pictures';

/** Cloth and metal, by rank. */
const BANNERS = [
  ['#b02c38', '#f4c24c'],
  ['#2c56a0', '#ccd6ea'],
  ['#2c7450', '#dc9458'],
];
const WINDOW = { width: 648, height: 560 };

/** The camp inside the window of the player's team. */
function campWindow(): Svg {
  const box = (look = {}) => rect(2, 2, WINDOW.width - 4, WINDOW.height - 4, 14, look);
  const camp = group(teamCamp(WINDOW.width, WINDOW.height, 400), { clipPath: clip(box()) });
  return camp + box({ fill: 'none', ...line(4, '#c8923c') });
}

export default (): Picture[] => [
  picture('aimages/bg/jjc_team.jpg', STADIUM, teamCamp(STADIUM.width, STADIUM.height, 830)),
  picture('aimages/jjc/team_camp.png', WINDOW, campWindow()),
  ...BANNERS.map(([cloth, metal], i) =>
    picture(`aimages/jjc/team_banner_${i + 1}.png`, TEAM_BANNER, teamBanner(cloth, metal)),
  ),
];
