import { arrowRight, crown, growthColumn, growthIcon, growthPopup, growthSample } from '../../kit/heroGrowth';

export default growthPopup('HeroGrowthView2', 700, [
  growthIcon('hero_0', { centerX: -236, centerY: 30 }),
  arrowRight('img_arrow1', { centerX: -122, centerY: 30 }),
  growthIcon('hero_1', { centerX: 0, centerY: 30 }),
  arrowRight('img_arrow2', { centerX: 114, centerY: 30 }),
  growthColumn(2, 230),
  crown('img_crown', { centerX: 230, y: 54 }),
]);

export const sample = growthSample(6);
