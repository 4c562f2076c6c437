import { popup, rewardTierList } from '../../../kit';

export default popup(
  'app/view/warSpirit/risk/WarSpiritRiskStarRewTips1',
  { title: '星级奖励', width: 680, height: 600 },
  [rewardTierList('tiers', { goText: '前往', width: 620, height: 500, centerX: 0, y: 62 })],
);
