import { comButton, label, popup, rewardRow, type Sample } from '../../../kit';

export default popup('app/view/jjc/arena/JJCArenaBoxRewardView', { title: 1091093, width: 560, height: 320 }, [
  rewardRow('rewards', { align: 'center', left: 40, right: 40, y: 76, height: 110 }),
  label('lbl_hint', { centerX: 0, bottom: 56 }),
  comButton('btn_claim', { centerX: 0, bottom: 40, visible: false }),
]);

export const sample: Sample = { rewards: { show: [{ attr: 7, id: 0, num: 100 }] }, lbl_hint: '本周挑战10次后可以打开' };
