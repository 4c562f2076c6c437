import { comButton, label, popup, rewardRow, type Sample } from '../../kit';

export default popup('app/view/tower/TowerReward', { title: 1080023, width: 580, height: 400 }, [
  label('lbl_goal', { fontSize: 26, centerX: 0, y: 74 }),
  rewardRow('rewards', { width: 500, height: 117, centerX: 0, y: 130, align: 'center' }),
  comButton('btn_sure', { text: 3000301, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { lbl_goal: '通关第40层', rewards: { show: [{ attr: 7, id: 0, num: 140 }] } };
