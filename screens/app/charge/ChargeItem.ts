import { caption, digits, image, item, offerButton, row, type Sample } from '../../kit';

export default item('app/view/charge/ChargeItem', { width: 348, height: 304, ground: 'night' }, [
  image('img_bg', { src: 'pack/charge/card.png', width: 348, height: 304, mouseEnabled: true }),
  image('img_goods', { width: 200, height: 160, x: 8, y: 18 }),
  row({ x: 194, width: 136, y: 24, gap: 2 }, [
    image({ src: 'res/assets/icon/itemIcon/gem.png', width: 44, height: 44 }),
    digits('lbl_diamonds', { font: 'charge', rowSpace: -2 }),
  ]),
  image('box_bonus', { src: 'pack/charge/bonus.png', width: 138, height: 38, x: 202, y: 76 }, [
    caption({ text: '赠', fontSize: 24, x: 10, centerY: 0 }),
    caption('lbl_bonus', { fontSize: 26, x: 42, centerY: 0 }),
  ]),
  image('box_first', { src: 'pack/charge/first.png', width: 156, height: 38, x: 184, y: 120 }),
  caption('lbl_vipExp', { fontSize: 26, color: '#ffe08a', right: 0, left: 0, align: 'center', y: 184 }),
  offerButton('btn_buy', { width: 316, height: 68, x: 16, y: 222, fullPrefix: '原价：￥', couponPrefix: '券后价:' }),
]);

export const sample: Sample = {
  img_goods: { src: 'res/assets/icon/chargeIcon/6.png' },
  lbl_diamonds: '6480',
  lbl_bonus: '6480',
  lbl_vipExp: 'VIP经验+6480',
};
