import {
  activityPage,
  caption,
  countdown,
  frame,
  group,
  image,
  label,
  type Part,
  redDot,
  row,
  type Sample,
  sprite,
} from '../../../kit';
import { clockRow, pageBackdrop, pictureButton, sizedIcon, TIME_STYLE } from '../../../kit/activityGames';

const ART = 'pack/activity/fish6222/';
const CELL = { width: 112, height: 116 };
const STEP = 118;
/** The start is 0, and the twenty rewards lie between. */
const BOARD_END = 21;

/** The path runs right, down, left, down and right again. */
function placeOf(position: number): { x: number; y: number } {
  const at = (column: number, line: number) => ({ x: column * STEP, y: line * STEP });
  if (position <= 5) return at(position, 0);
  if (position <= 8) return at(5, position - 5);
  if (position <= 13) return at(13 - position, 3);
  return position <= 16 ? at(0, position - 10) : at(position - 16, 6);
}

function cell(position: number): Part {
  const look = { src: `${ART}act6222_gird1.png`, ...CELL, ...placeOf(position) };
  if (position > 0 && position < BOARD_END) return image(look, [sizedIcon('', 84, { x: 14, y: 11 })]);
  return image(look, [image({ src: `${ART}${position ? 'end' : 'start'}.png`, centerX: 0, centerY: -4 })]);
}

const title = group({ x: 0, y: 124, width: 580, height: 224 }, [
  image({ src: `${ART}title.png`, centerX: 0, y: 28 }),
  sprite('help', 'img_help', { x: 486, y: 58, pressed: true }),
  clockRow(countdown('lbl_time', TIME_STYLE), { centerX: 0, y: 150 }),
]);

const controls = group({ x: 124, y: 478, width: 578, height: 224 }, [
  group('img_jump', { x: 14, y: 82, width: 160, height: 60, mouseEnabled: true }, [
    row({ centerY: 0 }, [
      sprite('checkBox', {}, [sprite('tick', 'img_gou', { visible: false })]),
      caption({ text: '跳过动画', fontSize: 22 }),
    ]),
  ]),
  group('box_dice', { width: 160, height: 160, centerX: 0, y: 8, mouseEnabled: true }, [
    image('img_dice', { src: `${ART}act6222_6.png`, centerX: 0, centerY: 0 }),
    group('point_dice', { x: 80, y: 80, mouseEnabled: false }),
    redDot('img_dice_red', { right: 6, top: 6 }),
  ]),
  {
    ...frame('insetPaper', { width: 150, height: 40, centerX: 0, y: 174 }, [
      row({ centerX: 0, centerY: 0, gap: 4 }, [label({ text: '骰子', fontSize: 22 }), label('lbl_dice_num')]),
    ]),
    ground: 'paper',
  },
  pictureButton('img_add_dice', 'pack/activity/trade/tasks.png', '获得骰子', { right: 50, y: 56 }, [
    redDot('img_mission_red', { right: -4, top: -6 }),
  ]),
]);

export default activityPage('app/view/activity/dice/Act6222', [
  pageBackdrop('act_bg_6222_1.jpg'),
  group({ width: 702, height: 824, centerX: 0, centerY: 46 }, [
    group(
      'box_board',
      Array.from({ length: BOARD_END + 1 }, (_, position) => cell(position)),
    ),
    title,
    controls,
  ]),
  group('box_model', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
]);

export const sample: Sample = { lbl_time: '剩余时间：6天 05:42:18', lbl_dice_num: '12' };
