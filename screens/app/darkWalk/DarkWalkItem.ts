import { claimButton, frame, heading, item, rewardRow, type Sample } from '../../kit';

export default item('app/view/darkWalk/DarkWalkItem', { width: 650, height: 112, ground: 'paper' }, [
  frame('row'),
  rewardRow('rewards', { x: 16, y: 14, width: 90, height: 84 }),
  heading('lbl_name', { fontSize: 24, x: 116, centerY: -2, maxWidth: 346 }),
  claimButton('btn_claim', { goText: '前往', right: 20, centerY: 0 }),
]);

export const sample: Sample = { rewards: { show: [{ attr: 7, id: 0, num: 100 }] }, lbl_name: '成就：累计赢得60场战斗' };
