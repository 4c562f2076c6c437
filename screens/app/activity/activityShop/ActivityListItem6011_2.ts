import { column, comButton, frame, group, heading, item, note, rich, type Sample } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/trade/ActivityListItem6011_2', { width: 730, height: 140, ground: 'paper' }, [
  frame('row'),
  group('box_goods', { left: 0, right: 0, top: 0, bottom: 0 }, [
    sizedIcon('icon', 97, { x: 22, y: 20 }),
    column({ x: 138, centerY: -2, gap: 4 }, [
      heading('lbl_name'),
      note('lbl_des', { wrap: true, width: 330, maxLines: 2 }),
    ]),
    column({ right: 22, centerY: 0, gap: 4, align: 'center' }, [
      rich('lbl_limit', { fontSize: 22, width: 160, align: 'center' }),
      comButton('btn_buy', { kind: 'IconButton', text: '领取', state: 'yellow_small' }),
    ]),
  ]),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11003, num: 1 } },
  lbl_name: '高级召唤券',
  lbl_des: '进行一次高级召唤。',
  lbl_limit: '限购：3',
  btn_buy: { setItemJSON: { attr: 7, id: 0, num: 2800 } },
};
