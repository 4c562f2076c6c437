import {
  activityPage,
  caption,
  comButton,
  FILL,
  frame,
  group,
  list,
  type Part,
  panel,
  redDot,
  row,
  type Sample,
  sprite,
} from '../../../kit';
import { clockRow, columnHead, pageBackdrop, pictureButton, TIME_STYLE } from '../../../kit/activityGames';

const subTab = (name: string, on: string, text: number, more: Part[] = []): Part =>
  frame('navTab', name, { width: 170, height: 62, mouseEnabled: true }, [
    frame('navTabOn', on, { visible: false }),
    caption({ text, centerX: 0, centerY: -2 }),
    ...more,
  ]);

const boss = group('box_boss', FILL, [
  group('box_model', { left: 0, right: 0, top: 220, height: 480, mouseEnabled: true }),
  group('point_model', { x: 375, y: 680, width: 1, height: 1 }),
  pictureButton('box_preview', 'pack/activity/a6210/preview.png', 6209104, { x: 20, y: 250 }),
  row({ centerX: 0, bottom: 116, height: 46 }, [
    caption({ text: '今日剩余次数:' }),
    caption('lbl_times', { fontSize: 26 }),
    sprite('more', 'btn_add', { pressed: true, visible: false }),
  ]),
  comButton('btn_fight', { kind: 'ComBigButton', text: 6209101, state: 'yellow', centerX: 0, bottom: 28 }),
]);

const tiers = panel('paper', 'box_tiers', { left: 14, right: 14, top: 226, bottom: 8, visible: false }, [
  group({ left: 22, right: 22, y: 22, height: 36 }, [
    columnHead(6209107, 80),
    columnHead(6209108, 320),
    columnHead(6209109, 580),
  ]),
  list('list_tier', {
    cell: 'app/view/activity/boss/ActViewListItem6210',
    gapY: 8,
    left: 22,
    right: 22,
    top: 62,
    bottom: 26,
  }),
]);

export default activityPage('app/view/activity/boss/ActView6210', [
  pageBackdrop('act_bg_6210_1.jpg'),
  boss,
  tiers,
  sprite('help', 'img_rule', { x: 316, y: 30, pressed: true }),
  clockRow(caption('lbl_time', TIME_STYLE), { x: 100, y: 96 }),
  row({ x: 24, y: 156 }, [
    subTab('btn_boss', 'img_bossOn', 6209102),
    subTab('btn_reward', 'img_rewardOn', 6209103, [redDot('img_rewardRed', { right: -4, top: -6 })]),
  ]),
  row({ right: 24, y: 172, gap: 0 }, [caption({ text: 6209110 }), caption('lbl_points', { color: '#ffe08a' })]),
  pictureButton('btn_shop', 'pack/activity/a6210/shop.png', 6209111, { right: 24, y: 30 }, [
    redDot('img_shopRed', { right: -4, top: -6 }),
  ]),
]);

export const sample: Sample = {
  lbl_time: '6天 05:42:18',
  lbl_points: '126',
  lbl_times: '2/3',
  img_bossOn: { visible: true },
  btn_add: { visible: true },
};
