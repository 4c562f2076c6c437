import { frame, group, image, item, label, rewardRow, SAMPLE_REWARDS, type Sample } from '../../kit';

export default item('app/view/firstCharge/FirstChargeRewardItem', { width: 210, height: 150, ground: 'night' }, [
  frame('rowNight'),
  group('box_light', { width: 88, height: 88, x: 13, y: 8 }),
  rewardRow('rewards', { align: 'center', left: 4, right: 4, y: 8, height: 88 }),
  frame('inset', 'box_day', { left: 14, right: 14, height: 38, y: 102 }, [
    label('lbl_day', { fontSize: 22, color: 'gold', centerX: 0, centerY: 0 }),
  ]),
  image('btn_claim', { width: 160, height: 52, centerX: 0, y: 98, pressed: true, visible: false }),
]);

export const sample: Sample = {
  rewards: { show: SAMPLE_REWARDS },
  lbl_day: '第1天可领取',
};
