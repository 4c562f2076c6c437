import { caption, image, item, offerButton, rewardRow, SAMPLE_REWARDS, type Sample, sprite } from '../../kit';

export default item('app/view/moonCard/MoonCard', { width: 726, height: 376, ground: 'night' }, [
  image('img_bg', { width: 726, height: 376 }),
  caption('lbl_state', { text: 1802015, width: 200, align: 'center', x: 14, y: 302 }),
  caption({ text: 1802001, fontSize: 21, x: 222, y: 60 }),
  rewardRow('rewards_now', { x: 314, y: 28, width: 392, height: 92 }),
  caption('lbl_daily', { text: 1802002, fontSize: 21, x: 222, y: 146 }),
  sprite('help', 'btn_detail', { x: 241, y: 178, pressed: true, visible: false }),
  rewardRow('rewards_daily', { x: 314, y: 132, width: 392, height: 92 }),
  caption('lbl_total', { fontSize: 32, color: '#ffe08a', x: 224, y: 298, maxWidth: 242 }),
  image({ src: 'res/assets/icon/itemIcon/gem.png', width: 48, height: 48, x: 306, y: 294 }),
  offerButton('btn_buy', { width: 236, height: 72, x: 474, y: 288 }),
  image('img_first', { src: 'pack/moonCard/first.png', x: 476, y: 255, visible: false }),
]);

export const sample: Sample = {
  img_bg: { src: 'res/assets/aimages/moonCard/card1.png' },
  rewards_now: { show: SAMPLE_REWARDS },
  rewards_daily: { show: SAMPLE_REWARDS },
  lbl_total: '累计：     1234567',
};
