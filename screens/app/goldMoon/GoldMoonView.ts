import {
  caption,
  frame,
  group,
  image,
  label,
  offerButton,
  offerPage,
  panel,
  rewardRow,
  row,
  SAMPLE_REWARDS,
  type Sample,
} from '../../kit';

export default offerPage('app/view/goldMoon/GoldMoonView', 'goldMoon', [
  frame('namePlate', { width: 340, height: 46, centerX: 0, y: 497 }, [
    caption('lbl_state', { centerX: 0, centerY: -2 }),
  ]),
  group({ width: 690, height: 400, centerX: 0, y: 555 }, [
    panel('night', { width: 690, height: 236 }, [
      label({ text: 1807001, color: 'gold', centerX: 0, y: 28 }),
      rewardRow('rewards', { align: 'center', left: 30, right: 30, y: 82, height: 121 }),
    ]),
    offerButton('btn_buy', { centerX: 0, y: 306, fullPrefix: '原价￥' }),
    row({ x: 490, y: 314, gap: 2 }, [
      image('img_vipExp', { width: 52, height: 52 }),
      caption('lbl_vipExp', { fontSize: 26, color: '#ffe08a' }),
    ]),
  ]),
]);

export const sample: Sample = {
  lbl_state: '剩余领取次数：29',
  rewards: { show: SAMPLE_REWARDS },
  lbl_vipExp: '+980',
};
