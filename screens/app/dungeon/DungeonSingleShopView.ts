import { column, comButton, frame, heading, image, note, part, popup, priceRow, type Sample } from '../../kit';

export default popup('app/view/dungeon/DungeonSingleShopView', { title: '初级商人', width: 640, height: 520 }, [
  image('img_keeper', { src: 'res/assets/aimages/shop/shop_role1.png', width: 290, height: 380, x: 30, y: 58 }),
  frame('row', { x: 336, y: 58, width: 274, height: 380 }),
  column({ x: 336, y: 86, width: 274, gap: 14, align: 'center' }, [
    part('app/components/extend/ItemIcon', 'icon'),
    heading('lbl_name'),
    frame('counter', { width: 190, height: 46 }, [priceRow({ y: 4 })]),
  ]),
  comButton('btn_buy', { text: '购买', state: 'yellow_small', x: 393, y: 350 }),
  note({ text: '没有买下的商品会留在地牢商店', centerX: 0, y: 456 }),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11034, num: 1 } },
  lbl_name: '生命蜜露',
  lbl_cost: '2万',
};
