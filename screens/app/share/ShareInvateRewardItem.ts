import { claimButton, frame, item, label, note, rewardRow } from '../../kit';

const RIGHT = { centerX: 190, centerY: 18 };

export default item('app/view/share/ShareInvateRewardItem', { width: 557, height: 130, ground: 'paper' }, [
  frame('row'),
  label('lbl_goal', { fontSize: 23, x: 20, y: 10 }),
  rewardRow('rewards', { x: 18, y: 45, width: 340, height: 73 }),
  note('lbl_progress', { fontSize: 22, centerX: 190, y: 16 }),
  claimButton('btn_claim', RIGHT),
  note('lbl_tip', { text: 1210019, ...RIGHT, visible: false }),
]);
