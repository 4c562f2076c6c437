import { caption, comButton, group, posterPage, posterSample, type Sample } from '../../../kit';

export default posterPage('goals/LuckyActivityView', [
  caption({ text: '本期幸运英雄', fontSize: 30, color: '#fbeb9f', centerX: 0, y: 30 }),
  group('heroList', { width: 540, height: 121, centerX: 0, y: 90 }),
  comButton('goBtn', { text: '前往召唤', kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 244 }),
]);

export const sample: Sample = posterSample('act_bg_6017_1.jpg', '五星英雄有50%的概率变为本期的幸运英雄。');
