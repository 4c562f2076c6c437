import {
  caption,
  comButton,
  digits,
  frame,
  group,
  label,
  type Part,
  panel,
  part,
  row,
  type Sample,
  titlePlate,
} from '../../../kit';
import { ATHLETE, CROSS, crossPage, iconButton } from '../../../kit/crossArena';

/** The feet stand on the platforms of the background. */
const figure = (name: string, x: number, y: number): Part =>
  part(`${CROSS}JJCCrossMeleeRole`, name, { x: x - 110, y: y - 270, visible: false });

export default crossPage(
  'JJCCrossMeleeView',
  'jjc_melee',
  [
    group('box_scene'),
    panel('night', { width: 520, height: 164, centerX: 0, y: 104 }, [
      titlePlate(undefined, '大乱斗'),
      row({ centerX: 0, y: 46 }, [
        label({ text: '乱斗积分：', color: 'note' }),
        label('lbl_point', { fontSize: 36, color: 'gold' }),
      ]),
      digits('lbl_win', { font: 'jjcWin', rowSpace: -4, centerX: -110, y: 96 }),
      digits('lbl_lose', { font: 'jjcLose', rowSpace: -4, centerX: 110, y: 96 }),
    ]),
    iconButton('btn_help', 'help', '帮助', { x: 6, y: 124 }),
    iconButton('btn_rank', 'ranking', '乱斗排行', { right: 6, y: 104 }),
    iconButton('btn_log', 'log', '乱斗记录', { right: 6, y: 226 }),
    figure('role_1', 375, 610),
    figure('role_2', 140, 900),
    figure('role_3', 610, 900),
    frame('inset', { width: 700, height: 112, centerX: 0, y: 1084 }, [
      row({ x: 30, y: 18 }, [
        caption({ text: '剩余免费挑战次数：' }),
        caption('lbl_free', { text: '0', fontSize: 28, color: '#8ef060' }),
      ]),
      caption({ text: '购买门票增加挑战次数', fontSize: 20, color: '#b9c6ea', x: 30, y: 64 }),
      part('app/components/extend/ItemNum', 'com_tickets', { right: 28, centerY: 0 }),
    ]),
  ],
  [
    row('box_foot', { centerX: -30, bottom: 26, gap: 24 }, [
      comButton('btn_change', { text: 1091023, state: 'blue_small', width: 230 }),
      comButton('btn_refresh', { text: 1091024, state: 'yellow_small', width: 230 }),
    ]),
  ],
);

export const sample: Sample = {
  lbl_point: '1986',
  lbl_win: 'wm12',
  lbl_lose: 'lm3',
  com_tickets: { setIcon: { attr: 2, id: 11021 }, setNum: 16 },
  role_1: { visible: true, ...ATHLETE },
};
