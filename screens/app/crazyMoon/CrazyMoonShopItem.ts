import { caption, frame, image, item, label, note, part, priceRow, type Sample } from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture } from '../../kit/carnival';

export default item(`${CARNIVAL_VIEWS}CrazyMoonShopItem`, { width: 220, height: 335, ground: 'paper' }, [
  image({ src: carnivalPicture('cm_booth'), width: 220, height: 335 }),
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 62 }),
  image('img_discount', { src: 'pack/shop/discount_red.png', x: 10, y: 46 }, [
    caption('lbl_discount', { fontSize: 19, stroke: 2, centerX: 0, centerY: -2 }),
  ]),
  label('lbl_name', { fontSize: 23, centerX: 0, y: 190 }),
  note('lbl_limit', { centerX: 0, y: 224, maxWidth: 204 }),
  frame('blue', 'btn_buy', { width: 176, height: 60, centerX: 0, y: 258, pressed: true }, [priceRow({ centerY: -3 })]),
  image('img_soldOut', { src: carnivalPicture('cm_soldOut'), centerX: 0, y: 252, visible: false }),
]);

export const sample: Sample = {
  lbl_name: '高级召唤券',
  lbl_limit: '本周已购：0/3',
  lbl_cost: '150',
  lbl_discount: '5折',
};
