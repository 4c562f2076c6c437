import { popup, rewardRow, type Sample } from '../../kit';

export default popup('app/view/sevenLogin/SevenLoginRewardTips', { title: '奖励详情', width: 580, height: 230 }, [
  rewardRow('rewards', { align: 'center', left: 36, right: 36, y: 72, height: 112 }),
]);

export const sample: Sample = {
  rewards: {
    show: [
      { attr: 7, id: 0, num: 300 },
      { attr: 2, id: 11003, num: 5 },
    ],
  },
};
