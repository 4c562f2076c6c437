import { frame, item, label, part, rewardRow, SAMPLE_REWARDS, type Sample } from '../../../kit';

const COLUMN = { fontSize: 28, align: 'center', width: 140, centerY: -2 } as const;

export default item('app/view/activity/race/ActRankRewardItem6230', { width: 630, height: 140, ground: 'paper' }, [
  frame('row'),
  part('app/components/ranking/RankBadge', 'badge', { x: 24, centerY: -2 }),
  label('lbl_rank', { fontSize: 28, centerX: -245, centerY: -2, maxWidth: 124 }),
  rewardRow('m_ListReward', { left: 140, right: 140, centerY: -2, align: 'center' }),
  label('lbl_count', { ...COLUMN, color: 'info', right: 0 }),
]);

export const sample: Sample = { badge: { rank: 1 }, lbl_count: '50', m_ListReward: { show: SAMPLE_REWARDS } };
