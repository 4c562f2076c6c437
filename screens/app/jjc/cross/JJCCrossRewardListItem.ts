import { frame, heading, item, rewardRow, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossRewardListItemView`, { width: 630, height: 116, ground: 'paper' }, [
  frame('row'),
  heading('lbl_title', { fontSize: 28, x: 32, centerY: -2, maxWidth: 280 }),
  rewardRow('rewards', { align: 'right', width: 320, right: 24, y: 12, height: 88 }),
]);

export const sample: Sample = { lbl_title: '2100 - 2399分', rewards: { show: [{ attr: 7, id: 0, num: 60 }] } };
