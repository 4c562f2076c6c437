import { caption, frame, group, image, item, part, rich, row, type Sample } from '../../kit';

export default item('app/view/shop/ShopListItemView', { width: 226, height: 231, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_soldOut', { visible: false }),
  frame('rowNight', 'img_shade', { visible: false }),
  group('box_picture', { width: 121, height: 121, centerX: 0, y: 13 }, [
    group('box_goods', { width: 121, height: 121 }, [
      part('app/components/extend/ItemIcon', 'icon'),
      image('img_lock', { src: 'pack/shop/lock.png', width: 121, height: 121, visible: false }),
    ]),
    group('box_turn', { x: 60, y: 60 }),
  ]),
  rich('lbl_limit', { fontSize: 20, color: 'note', wrap: false, centerX: 0, y: 139, maxWidth: 206 }),
  image('btn_price', { src: 'pack/shop/price.png', width: 174, height: 54, centerX: 0, y: 168, pressed: true }, [
    row({ gap: 6, centerX: 0, y: 6, height: 38 }, [
      image('img_cost', { width: 38, height: 38 }),
      caption('lbl_cost', { fontSize: 24, stroke: 2 }),
    ]),
  ]),
  image('img_discount', { src: 'pack/shop/discount_red.png', width: 68, height: 38, x: -6, y: 12, visible: false }, [
    caption('lbl_discount', { fontSize: 21, stroke: 2, centerX: -4, centerY: -2 }),
  ]),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11003, num: 5 } },
  lbl_limit: '今日限购：<color=#008409>3</color>',
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '875',
  img_discount: { visible: true },
  lbl_discount: '8.8折',
};
