import { caption, group, list, offerButton, offerPage, panel, type Sample } from '../../kit';

export default offerPage('app/view/groupGift/GroupGiftView', 'groupGift', [
  caption({ text: 1803004, fontSize: 26, x: 102, y: 128 }),
  caption({ text: 1803005, fontSize: 22, color: '#ffe08a', x: 102, y: 170 }),
  panel('night', { width: 640, centerX: 0, top: 316, bottom: 152 }, [
    list('list', { cell: 'app/view/groupGift/GroupGiftItem', gapY: 6, width: 580, centerX: 0, top: 22, bottom: 20 }),
  ]),
  group('box_buy', { width: 640, height: 84, centerX: 0, bottom: 8, visible: false }, [
    caption('lbl_vipExp', { color: '#ffe08a', x: 10, centerY: -4 }),
    offerButton('btn_buy', { centerX: 0, y: 0 }),
    caption('lbl_limit', { text: '限购一次', right: 40, centerY: -4 }),
  ]),
]);

export const sample: Sample = {
  list: [1, 2, 3, 4].map(n => ({ rewards: { show: [{ attr: 7, id: 0, num: 580 }] }, lbl_des: `通关第${n}章` })),
  box_buy: { visible: true },
  lbl_vipExp: 'VIP经验+880',
};
