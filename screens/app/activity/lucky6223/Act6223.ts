import {
  activityPage,
  caption,
  comButton,
  countdown,
  frame,
  group,
  image,
  list,
  redDot,
  type Sample,
  sprite,
} from '../../../kit';
import { clockRow, pageBackdrop, pictureButton, sizedIcon, TIME_STYLE } from '../../../kit/activityGames';

const prize = group('box_reward', { width: 121, height: 121, x: 470, y: 92, mouseEnabled: true, pressed: true }, [
  sizedIcon('com_reward', 121, { mouseEnabled: false }),
  sprite('more', 'img_add_reward', { centerX: 0, centerY: 0 }),
  image('img_won', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, centerY: 0, visible: false }),
  image('img_change', { src: 'pack/activity/lucky6223/change.png', right: -14, bottom: -14, visible: false }),
  redDot('img_red', { right: -4, top: -6 }),
]);

export default activityPage('app/view/activity/cards/Act6223', [
  pageBackdrop('act_bg_6223_1.jpg'),
  sprite('help', 'img_rule', { x: 316, y: 30, pressed: true }),
  clockRow(countdown('lbl_time', TIME_STYLE), { x: 100, y: 96 }),
  caption('lbl_round', { fontSize: 30, color: '#ffe08a', x: 430, width: 200, align: 'center', y: 34 }),
  prize,
  comButton('btn_next', { text: '下一轮', state: 'yellow', x: 450, y: 252, visible: false }),
  caption('lbl_finish', { text: '已领取所有大奖', x: 430, width: 200, align: 'center', y: 268, visible: false }),
  frame('counter', { x: 50, y: 236, width: 150, height: 44 }, [
    image('img_key', { width: 60, height: 60, x: -20, centerY: 0 }),
    caption('lbl_num', { fontSize: 26, centerX: 12, centerY: 0 }),
  ]),
  pictureButton('img_add', 'pack/activity/trade/tasks.png', '获得钥匙', { x: 214, y: 200 }, [
    redDot('img_mission_red', { right: -4, top: -6 }),
  ]),
  group({ left: 0, right: 0, top: 340, bottom: 0 }, [
    list('list', {
      cell: 'app/view/activity/cards/ActCell6223',
      columns: 6,
      gapX: 6,
      gapY: 8,
      width: 702,
      height: 592,
      centerX: 0,
      centerY: 0,
    }),
  ]),
]);

export const sample: Sample = { lbl_time: '6天 05:42:18', lbl_round: '第1轮', lbl_num: '12', list: Array(30).fill({}) };
