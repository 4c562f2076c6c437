import { arrowRight, crown, growthColumn, growthIcon, growthPopup, growthSample } from '../../kit/heroGrowth';

export default growthPopup('HeroGrowthView3', 700, [
  growthIcon('hero_0', { centerX: -236, centerY: 30 }),
  arrowRight('img_arrow1', { centerX: -122, centerY: 30 }),
  growthColumn(1, 0),
  arrowRight('img_arrow2', { centerX: 114, centerY: 30 }),
  growthColumn(5, 230),
  crown('img_crown', { centerX: 230, y: 54 }),
]);

export const sample = growthSample(9);
