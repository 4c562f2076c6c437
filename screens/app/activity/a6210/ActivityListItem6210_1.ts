import { claimButton, frame, heading, item, rewardRow, type Sample } from '../../../kit';

export default item('app/view/activity/boss/ActViewListItem6210', { width: 678, height: 130, ground: 'paper' }, [
  frame('row'),
  heading('lbl_points', { fontSize: 32, color: 'orange', centerX: -259, centerY: -2, maxWidth: 140 }),
  rewardRow('rewards', { align: 'center', x: 155, y: 14, width: 330, height: 100 }),
  claimButton('btn_claim', { right: 18, centerY: 0 }),
]);

export const sample: Sample = { lbl_points: '350', rewards: { show: Array(3).fill({ attr: 7, id: 0, num: 300 }) } };
