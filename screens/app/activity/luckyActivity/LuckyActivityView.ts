import { comButton, group, image, posterPage, posterSample, type Sample } from '../../../kit';

/** The heroes stand on the terrace, and their icons hang on its front. */
export default posterPage(
  'goals/LuckyActivityView',
  [
    image({ src: 'res/assets/aimages/activity/terrace.png', width: 750, height: 330, y: 230 }),
    group('box_scene', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
    group('heroList', { width: 540, height: 121, scaleX: 1.15, scaleY: 1.15, centerX: 0, y: 350 }),
    comButton('goBtn', { text: '前往召唤', kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 510 }),
  ],
  600,
);

export const sample: Sample = posterSample('act_bg_6017_1.jpg', '五星英雄有50%的概率变为本期的幸运英雄。');
