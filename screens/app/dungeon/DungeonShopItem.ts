import { caption, frame, image, item, note, part, priceRow, type Sample } from '../../kit';

export default item('app/view/dungeon/DungeonShopItem', { width: 226, height: 231, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 13 }),
  note('lbl_name', { centerX: 0, y: 138 }),
  image('btn_price', { src: 'pack/shop/price.png', width: 174, height: 54, centerX: 0, y: 168, pressed: true }, [
    priceRow({ y: 6 }),
  ]),
  image('img_discount', { src: 'pack/shop/discount_red.png', width: 68, height: 38, x: -6, y: 12 }, [
    caption('lbl_discount', { fontSize: 21, stroke: 2, centerX: -4, centerY: -2 }),
  ]),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11003, num: 2 } },
  lbl_name: '高级召唤券',
  lbl_cost: '250',
  lbl_discount: '6.7折',
};
