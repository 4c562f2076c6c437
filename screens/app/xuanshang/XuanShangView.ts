import {
  backdrop,
  caption,
  comButton,
  FILL,
  frame,
  goldCaption,
  group,
  image,
  list,
  type Part,
  rich,
  row,
  type Sample,
  sprite,
  view,
} from '../../kit';

const privilege = (name: string): Part =>
  group({ width: 76, height: 76 }, [
    image(name, { width: 76, height: 76, pressed: true }),
    image({ src: 'pack/xuanshang/xs_sp.png', x: 50, y: -4 }),
  ]);

const BUTTON = { kind: 'IconButton', width: 226 } as const;

export default view('app/view/xuanshang/XuanShangView', [
  backdrop('xuanshang/board.jpg', '', { height: 1624, top: 0 }),
  group('box_page', FILL, [
    row({ x: 30, y: 140, gap: 14 }, [
      goldCaption({ text: 1050031, fontSize: 54, stroke: 5 }),
      sprite('help', 'btn_help', { pressed: true }),
    ]),
    caption({ text: '派出空闲的英雄，完成旅人的委托', fontSize: 21, x: 32, y: 214 }),
    row('box_cards', { x: 18, y: 266, gap: 4 }, [privilege('img_card1'), privilege('img_card2')]),
    frame('inset', 'box_status', { width: 540, height: 48, centerX: 75, y: 286 }, [
      rich('lbl_status', { fontSize: 21, wrap: false, color: '#fff3cf', centerX: 0, centerY: 0 }),
    ]),
    list('list', {
      cell: 'app/view/xuanshang/XSTaskItem',
      gapY: 8,
      width: 668,
      centerX: 0,
      top: 366,
      bottom: 200,
      emptyText: 1050030,
      emptyKind: 'tasks',
    }),
  ]),
  row({ centerX: 0, bottom: 124, gap: 12 }, [
    comButton('btn_use1', { ...BUTTON, text: 1050003, state: 'blue' }),
    comButton('btn_use2', { ...BUTTON, text: 1050003, state: 'blue' }),
    comButton('btn_refresh', { ...BUTTON, text: 1050007, state: 'yellow' }),
  ]),
  row('box_oneKey', { x: 24, bottom: 24, gap: 12 }, [
    comButton('btn_speedAll', { text: '一键加速', state: 'blue', width: 226 }),
    comButton('btn_submitAll', { text: '一键提交', state: 'yellow', width: 226 }),
  ]),
]);

export const sample: Sample = { lbl_status: '可接 10/12　刷新 12:48:30　已锁定 10' };
