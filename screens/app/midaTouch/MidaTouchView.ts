import { caption, comButton, frame, image, label, note, type Part, part, popup, rich, type Sample } from '../../kit';

const BUTTON = { state: 'yellow_small', text: 1890003, width: 216, centerX: 0, y: 290 } as const;

const box = (kind: 'free' | 'pay', title: string, centerX: number, buttons: Part[]) =>
  frame('row', { width: 276, height: 374, centerX, y: 296 }, [
    label({ text: title, fontSize: 26, centerX: 0, y: 16 }),
    image({ src: `pack/midaTouch/${kind}.png`, width: 220, height: 160, centerX: 0, y: 46 }),
    { ...part('app/view/main/MainItem', `item_${kind}`, { width: 200, centerX: 0, y: 206 }), ground: 'night' },
    note(`lbl_${kind}Count`, { centerX: 0, y: 256 }),
    ...buttons,
    image(`img_${kind}Taken`, {
      src: 'pack/midaTouch/taken.png',
      width: 150,
      height: 80,
      centerX: 0,
      y: 282,
      visible: false,
    }),
  ]);

export default popup('app/view/midaTouch/MidaTouchView', { title: 1890009, width: 640, height: 706 }, [
  image({ src: 'res/assets/aimages/shop/goldTouch.png', width: 568, height: 220, centerX: 0, y: 62 }, [
    caption('lbl_vip', { fontSize: 22, x: 26, y: 122 }),
    rich('lbl_time', { fontSize: 22, color: '#fffdf5', width: 340, x: 26, y: 162 }),
  ]),
  box('free', '幸运钱袋', -146, [
    comButton('btn_free', BUTTON),
    image('img_advert', { src: 'pack/midaTouch/advert.png', width: 40, height: 34, x: 42, y: 300, visible: false }),
  ]),
  box('pay', '黄金宝箱', 146, [comButton('btn_pay', { ...BUTTON, kind: 'IconButton' })]),
]);

export const sample: Sample = {
  lbl_vip: 'VIP15：金币收益增加150%',
  lbl_time: '05:59:12 后恢复免费次数',
  item_free: { icon: { src: 'res/assets/icon/itemIcon/coin.png' }, lbl: '9.6万' },
  item_pay: { icon: { src: 'res/assets/icon/itemIcon/coin.png' }, lbl: '38.4万' },
  lbl_freeCount: '剩余次数：1',
  lbl_payCount: '剩余次数：3/3',
  img_advert: { visible: true },
};
