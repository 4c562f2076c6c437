import { frame, list, popup, rewardRow, SAMPLE_REWARDS, type Sample } from '../../kit';

export default popup('app/view/sevenLogin/SevenLoginRewardTips', { title: '奖励预览', width: 600, height: 290 }, [
  frame('rowNight', { left: 28, right: 28, top: 56, bottom: 26 }),
  rewardRow('rewards', { align: 'center', left: 36, right: 36, y: 104, height: 112 }),
  list('list', {
    cell: 'app/components/extend/ListItemIcon',
    columns: 4,
    gapX: 10,
    gapY: 6,
    headroom: 8,
    width: 516,
    centerX: 0,
    top: 84,
    bottom: 28,
    visible: false,
  }),
]);

export const sample: Sample = {
  rewards: { show: SAMPLE_REWARDS },
};
