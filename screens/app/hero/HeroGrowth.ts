import { column, frame, group, label, type Part } from '../../kit';
import { arrowRight, growthIcon, growthPopup } from '../../kit/heroGrowth';

const stage = (name: string, centerX: number): Part =>
  group(`box_${name}`, { width: 153, height: 560, centerX, centerY: 10 }, [
    frame('insetPaper', `img_${name}`, { height: 560, centerY: 0 }),
    column(
      { gap: 12, centerX: 0, centerY: 0 },
      [0, 1, 2, 3].map(i => growthIcon(`hero_${name}_${i}`)),
    ),
  ]);

export default growthPopup('HeroGrowthView', 680, [
  growthIcon('hero_left', { centerX: -240, centerY: 10 }),
  arrowRight('img_arrow1', { centerX: -120, centerY: 10 }),
  stage('mid', 0),
  arrowRight('img_arrow2', { centerX: 120, centerY: 10 }),
  stage('right', 240),
  label('lbl_none', { text: '不能成长', color: 'note', centerX: 0, bottom: 36, visible: false }),
]);
