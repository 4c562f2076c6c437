import { caption, digits, image, item, offerButton, row, type Sample } from '../../kit';

export default item('app/view/charge/ChargeItem', { width: 228, height: 350, ground: 'night' }, [
  image('img_bg', { src: 'pack/charge/card.png', width: 228, height: 350, mouseEnabled: true }),
  image('img_goods', { width: 155, height: 124, centerX: 0, y: 34 }),
  image('box_first', { src: 'pack/charge/first.png', width: 200, height: 40, x: 10, y: 12 }),
  image('box_bonus', { src: 'pack/charge/bonus.png', width: 128, height: 36, x: 86, y: 141 }, [
    caption({ text: '赠', fontSize: 26, x: 10, centerY: 0 }),
    caption('lbl_bonus', { fontSize: 26, x: 42, centerY: 0 }),
  ]),
  row({ centerX: 0, y: 176, gap: 2 }, [
    image({ src: 'res/assets/icon/itemIcon/gem.png', width: 42, height: 42 }),
    digits('lbl_diamonds', { font: 'charge', rowSpace: -2 }),
  ]),
  caption('lbl_vipExp', { fontSize: 23, color: '#ffe08a', right: 0, left: 0, align: 'center', y: 216 }),
  offerButton('btn_buy', { width: 204, height: 66, x: 12, y: 270, fullPrefix: '原价：￥', couponPrefix: '券后价:' }),
]);

export const sample: Sample = {
  img_goods: { src: 'res/assets/icon/chargeIcon/6.png' },
  lbl_diamonds: '6480',
  lbl_bonus: '6480',
  lbl_vipExp: 'VIP经验+6480',
};
