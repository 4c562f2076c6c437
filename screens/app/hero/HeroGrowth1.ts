import { label } from '../../kit';
import { arrowRight, crown, growthIcon, growthPopup, growthSample } from '../../kit/heroGrowth';

export default growthPopup('HeroGrowthView1', 320, [
  growthIcon('hero_0', { centerX: -130, y: 110 }),
  arrowRight('img_arrow', { centerX: 0, y: 150 }),
  growthIcon('hero_1', { centerX: 130, y: 110 }),
  crown('img_crown', { centerX: 130, y: 56 }),
  label('lbl_none', { text: '不能成长', color: 'note', centerX: 0, bottom: 36, visible: false }),
]);

export const sample = growthSample(2);
