import { frame, group, heading, item, note, priceRow, type Sample } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/trade/ActivityShopItem', { width: 236, height: 290, ground: 'paper' }, [
  frame('row'),
  group('box_goods', { left: 0, right: 0, top: 0, bottom: 0 }, [
    heading('lbl_name', { fontSize: 23, centerX: 0, y: 16 }),
    sizedIcon('icon', 121, { x: 58, y: 54 }),
    note('lbl_left', { centerX: 0, y: 180 }),
    frame('yellow', 'btn_buy', { width: 180, height: 60, centerX: 0, bottom: 16, pressed: true, mouseEnabled: true }, [
      priceRow({ y: 8 }),
    ]),
  ]),
]);

export const sample: Sample = {
  lbl_name: '高级召唤券',
  icon: { setItemJSON: { attr: 2, id: 11003, num: 1 } },
  lbl_left: '限购：10',
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '150',
};
