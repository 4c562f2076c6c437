import { frame, item, label, rankMark, rewardRow, type Sample } from '../../../kit';

export default item('app/view/jjc/arena/JJCArenaRewardListItemView', { width: 630, height: 116, ground: 'paper' }, [
  frame('row'),
  ...rankMark(54, 10),
  label('lbl_band', { fontSize: 32, align: 'center', x: 10, width: 180, centerY: -2 }),
  rewardRow('rewards', { align: 'right', width: 320, right: 24, y: 12, height: 88 }),
]);

export const sample: Sample = { lbl_band: '21 - 35', rewards: { show: [{ attr: 7, id: 0, num: 60 }] } };
