import { comButton, label, popup, rewardRow, type Sample } from '../../kit';

export default popup('app/view/yuanZheng/YuanZhengBoxRewardView', { title: 1100014, width: 560, height: 350 }, [
  rewardRow('rewards', { width: 423, centerX: 0, y: 84, align: 'center' }),
  label('lbl_tip', { color: 'orange', centerX: 0, bottom: 66 }),
  comButton('btn_claim', { kind: 'ComBigButton', text: 3000004, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { rewards: { show: [{ attr: 7, id: 0, num: 30 }] } };
