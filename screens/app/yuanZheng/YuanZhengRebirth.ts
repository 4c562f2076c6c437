import { comButton, frame, list, note, paperFilter, popup, rich, type Sample } from '../../kit';
import { sample as hero } from './YuanZhengPropListItem';

export default popup('app/view/yuanZheng/YuanZhengRebirth', { title: 1100033, width: 640, height: 780 }, [
  note({ text: 1100035, fontSize: 22, centerX: 0, y: 56 }),
  paperFilter('TypeSelectList2', 'com_camps', { centerX: 0, y: 94 }),
  frame('insetPaper', { left: 40, right: 40, y: 182, height: 410 }),
  list('list', {
    cell: 'app/view/yuanZheng/YuanZhengPropListItemView',
    emptyText: 1100037,
    emptyKind: 'heroes',
    columns: 4,
    gapX: 26,
    gapY: 36,
    centerX: 0,
    y: 202,
    width: 502,
    height: 380,
    headroom: 10,
  }),
  rich('lbl_times', { wrap: false, centerX: 0, y: 608 }),
  comButton('btn_rebirth', { kind: 'IconBigButton', text: 1100034, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { list: [hero, hero], lbl_times: '本次远征剩余复活次数：3/3' };
