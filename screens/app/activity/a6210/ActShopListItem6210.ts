import { frame, image, item, label, note, row, type Sample } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/trade/TokenShopItem', { width: 198, height: 284, ground: 'paper' }, [
  frame('row', 'img_card', { mouseEnabled: true }, [
    label('lbl_name', { fontSize: 22, width: 198, align: 'center', anchorX: 0.5, x: 99, y: 16 }),
    note('lbl_limit', { centerX: 0, y: 180 }),
    frame('insetPaper', 'box_price', { width: 160, height: 48, centerX: 0, bottom: 20 }, [
      row({ centerX: 0, centerY: 0, gap: 4 }, [image('img_cost', { width: 40, height: 40 }), label('lbl_cost')]),
    ]),
    image('img_soldOut', { src: 'pack/activity/trade/soldOut.png', centerX: 0, bottom: 6, visible: false }),
  ]),
  sizedIcon('icon', 121, { x: 38, y: 52 }),
]);

export const sample: Sample = {
  lbl_name: '高级召唤券',
  icon: { setItemJSON: { attr: 2, id: 11003, num: 1 } },
  lbl_limit: '限购：3/10',
  img_cost: { src: 'res/assets/icon/itemIcon/act_horn.png' },
  lbl_cost: 'x35',
};
