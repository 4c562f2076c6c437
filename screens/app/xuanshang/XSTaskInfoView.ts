import {
  comButton,
  countdown,
  frame,
  group,
  image,
  label,
  list,
  paperFilter,
  part,
  popup,
  row,
  type Sample,
} from '../../kit';

const task = [
  image({ src: 'res/assets/aimages/xuanshang/road.png', width: 630, height: 200, centerX: 0, y: 50 }),
  row('box_slots', { centerX: 0, y: 104, height: 121, gap: 5 }),
  frame('insetPaper', { left: 30, right: 30, y: 260, height: 156 }),
  label({ text: '派遣条件', x: 54, y: 290 }),
  row('box_conditions', { x: 166, y: 274, height: 63, gap: 13 }),
  label('lbl_timeTitle', { text: '所需时间', x: 54, y: 362 }),
  countdown('lbl_time', { fontSize: 26, x: 166, y: 361 }),
  label({ text: '报酬', right: 182, y: 324 }),
  part('app/components/extend/ItemIcon', 'icon', { right: 54, y: 278 }),
];

const choice = group('box_choice', { left: 0, right: 0, top: 426, bottom: 0 }, [
  frame('insetPaper', { left: 30, right: 30, height: 346 }),
  list('list', {
    cell: 'app/view/xuanshang/XSTaskHeroItem',
    columns: 5,
    gapX: 18,
    gapY: 12,
    width: 587,
    height: 322,
    centerX: 0,
    y: 12,
    emptyText: 1050026,
    emptyKind: 'heroes',
  }),
  paperFilter('TypeSelectList', 'filter', { centerX: 0, y: 354 }),
  row({ centerX: 0, bottom: 32, gap: 60 }, [
    comButton('btn_auto', { kind: 'ComBigButton', text: 1050012, state: 'blue' }),
    comButton('btn_start', { kind: 'ComBigButton', text: 1050013, state: 'yellow' }),
  ]),
]);

export default popup('app/view/xuanshang/XSTaskInfoView', { width: 690, height: 984 }, [...task, choice]);

export const sample: Sample = { lbl_time: '04:00:00', icon: { setItemJSON: { attr: 7, id: 0, num: 45 } } };
