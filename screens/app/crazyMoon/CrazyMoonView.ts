import {
  caption,
  comButton,
  digits,
  extendedHeader,
  frame,
  group,
  image,
  list,
  type Part,
  type Place,
  part,
  redDot,
  rewardRow,
  row,
  type Sample,
  view,
} from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture } from '../../kit/carnival';

const PAGE: Place = { left: 0, right: 0, top: 456, bottom: 112, visible: false };

const header = [
  extendedHeader({ src: 'res/assets/crazyMoon/crazyTitel.jpg', width: 750, height: 590, y: -200 }),
  caption('lbl_period', { fontSize: 21, x: 30, y: 190 }),
  row({ x: 30, y: 222, gap: 0 }, [
    caption({ text: 6206016, fontSize: 21 }),
    caption('lbl_left', { text: '00:00', fontSize: 21, color: '#8df04e' }),
  ]),
  frame('inset', { left: 60, right: 15, y: 290, height: 84, alpha: 0.85 }),
  image({ src: carnivalPicture('cm_medal'), x: 12, y: 270, width: 118, height: 118 }, [
    digits('lbl_level', { font: 'power', centerX: 0, centerY: 0 }),
  ]),
  caption({ text: '狂欢值', fontSize: 20, color: '#ffe08a', x: 142, y: 298 }),
  part('app/components/base/Progress', 'bar_exp', { x: 138, y: 330, width: 300, height: 30 }),
  comButton('btn_buyLevel', { text: 6206008, state: 'blue', x: 454, y: 303 }),
  group('btn_pack', { x: 630, y: 280, width: 96, height: 96, mouseEnabled: true, pressed: true }, [
    image({ src: carnivalPicture('cm_pack'), width: 76, height: 76, centerX: 0 }),
    caption({ text: '每日礼包', fontSize: 19, centerX: 0, bottom: 4 }),
    redDot('red_pack', { right: -2, top: -6 }),
  ]),
  list('list_tab', {
    cell: `${CARNIVAL_VIEWS}CrazyViewTabItem`,
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    gapX: 16,
    headroom: 6,
    width: 572,
    height: 56,
    centerX: 0,
    y: 396,
  }),
];

const rewards = group('page_rewards', PAGE, [
  frame('inset', { x: 15, y: 4, width: 720, height: 46 }, [
    caption({ text: '等级', fontSize: 22, centerX: -304, centerY: 0 }),
    caption({ text: '免费奖励', fontSize: 22, centerX: -134, centerY: 0 }),
    image('img_padlock', { src: 'pack/a__com_ui/com_lock.png', x: 384, centerY: 0, width: 34, height: 34 }),
    caption({ text: '进阶奖励', fontSize: 22, color: '#ffe08a', x: 426, centerY: 0 }),
    image('btn_strip', { src: carnivalPicture('cm_tab2'), x: 532, width: 150, height: 42, centerY: 0, pressed: true }, [
      caption({ text: '点击解锁', fontSize: 20, centerX: 0, centerY: 0 }),
    ]),
  ]),
  list('list_rewards', { cell: `${CARNIVAL_VIEWS}CrazyRewardItem`, gapY: 5, x: 15, width: 720, top: 54, bottom: 126 }),
  image('img_mask', { src: 'pack/a__com_main/black.png', x: 363, width: 372, top: 54, bottom: 126, alpha: 0.16 }),
  image({ src: carnivalPicture('cm_milestone'), x: 15, width: 720, height: 116, bottom: 6 }, [
    caption('lbl_milestone', { text: '10', fontSize: 36, color: '#ffe08a', centerX: -304, y: 18 }),
    caption({ text: '级大奖', fontSize: 20, centerX: -304, y: 66 }),
    rewardRow('preview_free', { x: 124, y: 10, width: 220, height: 97 }),
    rewardRow('preview_advanced', { x: 370, y: 10, width: 220, height: 97 }),
  ]),
]);

const groupButton = (group: number, text: number): Part =>
  image(`btn_group${group}`, { src: carnivalPicture('cm_tab1'), width: 150, height: 42, pressed: true }, [
    caption({ text, fontSize: 21, centerX: 0, centerY: 0 }),
    redDot(`red_group${group}`, { right: -2, top: -6 }),
  ]);

const tasks = group('page_tasks', PAGE, [
  row({ x: 55, y: 12, gap: 6 }, [groupButton(1, 6206027), groupButton(2, 6206028), groupButton(3, 6206029)]),
  row({ right: 55, y: 20, gap: 6 }, [
    caption({ text: '刷新', fontSize: 20 }),
    caption('lbl_refresh', { text: '00:00', fontSize: 20, color: '#8df04e' }),
  ]),
  list('list_tasks', { cell: `${CARNIVAL_VIEWS}CrazyMoonItem`, gapY: 8, width: 640, centerX: 0, top: 68, bottom: 4 }),
]);

const shop = group('page_shop', PAGE, [
  list('list_shop', {
    cell: `${CARNIVAL_VIEWS}CrazyMoonShopItem`,
    columns: 3,
    gapX: 12,
    gapY: 10,
    width: 684,
    centerX: 0,
    top: 10,
    bottom: 4,
  }),
]);

export default view(`${CARNIVAL_VIEWS}CrazyMoonView`, [
  image({ src: 'res/assets/crazyMoon/tent.jpg', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  group('box_content', { left: 0, right: 0, top: 0, bottom: 0 }, [...header, rewards, tasks, shop]),
  group('box_buttons', { x: 0, width: 620, height: 60, bottom: 24 }, [
    comButton('btn_unlock', { kind: 'ImageButton', text: 6206009, state: 'yellow', x: 140 }),
    comButton('btn_claimAll', { text: 6206017, state: 'blue', x: 395, width: 202 }),
  ]),
]);

export const sample: Sample = {
  page_rewards: { visible: true },
  lbl_level: '12',
  lbl_period: '活动时间：12月26日-12月28日',
};
