import { comButton, frame, list, note, popup, type Sample } from '../../kit';
import { sample as hero } from './YuanZhengPropListItem';

export default popup('app/view/yuanZheng/YuanZhengUsePropView', { title: 1100017, width: 640, height: 660 }, [
  note('lbl_des', { fontSize: 22, centerX: 0, y: 56 }),
  frame('insetPaper', { left: 40, right: 40, y: 98, height: 410 }),
  list('list', {
    cell: 'app/view/yuanZheng/YuanZhengPropListItemView',
    emptyText: '什么都没有',
    emptyKind: 'heroes',
    columns: 4,
    gapX: 26,
    gapY: 36,
    centerX: 0,
    y: 118,
    width: 502,
    height: 380,
    headroom: 10,
  }),
  comButton('btn_use', { kind: 'IconBigButton', text: 1100018, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { list: [hero, hero], lbl_des: '恢复一名英雄的生命' };
