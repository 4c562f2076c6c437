import { activityPage, caption, group, list, type Sample, sideArrow } from '../../../kit';
import { clockRow, pageBackdrop, TIME_STYLE } from '../../../kit/activityGames';

export default activityPage('app/view/activity/sanctuary/SanctuaryMainView', [
  pageBackdrop('act_bg_6012_1.jpg'),
  caption('lbl_desc', { wrap: true, x: 100, y: 96, width: 560 }),
  clockRow(caption('lbl_time', TIME_STYLE), { x: 100, y: 172 }),
  list('list_exchange', {
    cell: 'app/view/activity/sanctuary/SanctuaryItem',
    direction: 'horizontal',
    gapX: 10,
    x: 20,
    y: 310,
    width: 710,
    height: 620,
  }),
  group('box_scene', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
  sideArrow('btn_left', -1, { left: 0, y: 480, visible: false }),
  sideArrow('btn_right', 1, { right: 0, y: 480 }),
]);

export const sample: Sample = {
  lbl_desc: '在圣殿献上指定的英雄，迎来传说中的伙伴。每位只能兑换一次。',
  lbl_time: '6天 05:42:18',
  list_exchange: [{ lbl_name: '晴翼' }, { lbl_name: '月镰' }],
};
