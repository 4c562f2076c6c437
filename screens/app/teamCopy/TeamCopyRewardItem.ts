import { comButton, frame, item, label, rewardRow, type Sample } from '../../kit';

export default item('app/view/teamCopy/TeamCopyRewardItem', { width: 650, height: 155, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_claimed', { visible: false }),
  label('lbl_title', { x: 22, y: 12 }),
  rewardRow('rewards', { left: 20, right: 200, y: 48, height: 92 }),
  comButton('btn_claim', { text: 1080002, state: 'yellow_small', right: 20, centerY: 10 }),
]);

export const sample: Sample = { lbl_title: '通关第10层', rewards: { show: [{ attr: 7, id: 0, num: 110 }] } };
