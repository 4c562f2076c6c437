import { caption, image, item, offerButton, rewardRow, type Sample, sprite } from '../../kit';

export default item('app/view/moonCard/MoonCard', { width: 726, height: 376, ground: 'night' }, [
  image('img_bg', { width: 726, height: 376 }),
  caption('lbl_state', { text: 1802015, fontSize: 26, width: 200, align: 'center', x: 12, y: 316 }),
  caption({ text: 1802001, fontSize: 21, x: 224, y: 62 }),
  rewardRow('rewards_now', { x: 320, y: 28, width: 384, height: 92 }),
  caption('lbl_daily', { text: 1802002, fontSize: 21, x: 224, y: 148 }),
  sprite('help', 'btn_detail', { x: 243, y: 180, pressed: true, visible: false }),
  rewardRow('rewards_daily', { x: 320, y: 136, width: 384, height: 90 }),
  caption('lbl_total', { fontSize: 26, color: '#ffe08a', x: 224, y: 306 }),
  image({ src: 'res/assets/icon/itemIcon/gem.png', width: 38, height: 38, x: 292, y: 304 }),
  offerButton('btn_buy', { width: 230, height: 66, x: 474, y: 296 }),
  image('img_first', { src: 'pack/moonCard/first.png', x: 478, y: 264, visible: false }),
]);

export const sample: Sample = {
  img_bg: { src: 'res/assets/aimages/moonCard/card1.png' },
  rewards_now: {
    show: [
      { attr: 7, id: 0, num: 300 },
      { attr: 2, id: 11003, num: 5 },
    ],
  },
  rewards_daily: {
    show: [
      { attr: 7, id: 0, num: 300 },
      { attr: 2, id: 11003, num: 5 },
      { attr: 2, id: 11013, num: 2 },
      { attr: 6, id: 0, num: 100_000 },
    ],
  },
  lbl_total: '累计：     4800',
};
