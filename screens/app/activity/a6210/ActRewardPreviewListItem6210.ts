import { frame, heading, item, rewardRow, type Sample } from '../../../kit';

const SIZE = { width: 600, height: 120, ground: 'paper' } as const;

export default item('app/view/activity/boss/ActRewardPreviewListItem6210', SIZE, [
  frame('row'),
  heading('lbl_damage', { centerX: -190, centerY: -2, maxWidth: 200 }),
  rewardRow('rewards', { align: 'right', right: 18, y: 11, width: 350 }),
]);

export const sample: Sample = { lbl_damage: '10万～25万', rewards: { show: [{ attr: 6, id: 0, num: 100_000 }] } };
