import { frame, heading, item, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/matrix/UnfortunateRewardItem', { width: 620, height: 120, ground: 'paper' }, [
  frame('row'),
  part('app/components/ranking/RankBadge', 'badge', { x: 10, y: 12 }),
  heading('lbl_ranks', { x: 112, centerY: -2 }),
  rewardRow('rewards', { align: 'right', right: 24, width: 320, height: 85, centerY: -2 }),
]);

export const sample: Sample = {
  badge: { rank: 2 },
  lbl_ranks: '2-3',
  rewards: { show: [{ attr: 7, id: 0, num: 300 }] },
};
