import { caption, digits, image, item, offerButton, row, type Sample } from '../../kit';

export default item('app/view/charge/ChargeItem', { width: 228, height: 350, ground: 'night' }, [
  image('img_bg', { src: 'pack/charge/card.png', width: 228, height: 350, mouseEnabled: true }),
  image('img_goods', { width: 200, height: 160, centerX: 0, y: 42 }),
  row({ centerX: 0, y: 16, gap: 2 }, [
    image({ src: 'res/assets/icon/itemIcon/gem.png', width: 40, height: 40 }),
    digits('lbl_diamonds', { font: 'charge', rowSpace: -2 }),
  ]),
  image('box_bonus', { src: 'pack/charge/bonus.png', width: 112, height: 30, x: 4, y: 60 }, [
    caption({ text: '赠', fontSize: 19, x: 8, centerY: 0 }),
    caption('lbl_bonus', { fontSize: 20, x: 34, centerY: 0 }),
  ]),
  image('box_first', { src: 'pack/charge/first.png', width: 150, height: 32, centerX: 0, y: 174 }),
  caption('lbl_vipExp', { fontSize: 20, color: '#ffe08a', right: 0, left: 0, align: 'center', y: 208 }),
  offerButton('btn_buy', { width: 204, height: 66, x: 12, y: 272, fullPrefix: '原价：￥', couponPrefix: '券后价:' }),
]);

export const sample: Sample = {
  img_goods: { src: 'res/assets/icon/chargeIcon/6.png' },
  lbl_diamonds: '6480',
  lbl_bonus: '6480',
  lbl_vipExp: 'VIP经验+6480',
};
