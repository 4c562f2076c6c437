import { frame, heading, item, label, rankMark, rewardRow, type Sample } from '../../kit';

export default item('app/view/shengqiTask/ShengqiTaskRewardItem', { width: 630, height: 140, ground: 'paper' }, [
  frame('row'),
  ...rankMark(32, 22),
  heading('lbl_band', { fontSize: 30, centerX: -236, centerY: -2, maxWidth: 136 }),
  label('lbl_minimum', { color: 'info', centerX: -76, centerY: -2 }),
  rewardRow('rewards', { x: 340, y: 20, width: 280, align: 'center' }),
]);

export const sample: Sample = { lbl_band: '31~100', lbl_minimum: '10层' };
