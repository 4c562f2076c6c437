import {
  backdrop,
  caption,
  column,
  comButton,
  FILL,
  frame,
  goldCaption,
  group,
  image,
  label,
  list,
  note,
  type Part,
  type Place,
  panel,
  part,
  redDot,
  rewardRow,
  row,
  type Sample,
  sprite,
  view,
} from '../../kit';
import { lightCheckBox, TEAM_VIEWS } from '../../kit/teamCopy';
import { sample as team } from './TeamItemView';

const BIG = { kind: 'ComBigButton' } as const;

/** Above the chat button, which floats at the right edge. */
const arrow = (name: string, scaleX: number, place: Place): Part =>
  group(name, { width: 90, height: 120, bottom: 810, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: 'pack/hero/hero_arrow.png', width: 44, height: 78, anchorX: 0.5, scaleX, x: 45, centerY: 0 }),
  ]);

const sideButton = (name: string, picture: string, text: string, red: string, place: Place): Part =>
  group(name, { width: 96, height: 114, y: 16, pressed: true, ...place }, [
    image({ src: `pack/teamCopy/${picture}.png` }),
    caption({ text, fontSize: 20, centerX: 0, y: 80 }),
    redDot(red, { right: 2, top: 0 }),
  ]);

const top = group('box_top', { left: 0, right: 0, top: 0, height: 170, mouseThrough: true }, [
  image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 16 }),
  goldCaption('lbl_title', { text: 1140037, fontSize: 32, centerX: 0, y: 28 }),
  sprite('help', 'btn_help', { x: 574, y: 24, pressed: true }),
  frame('namePlate', { width: 190, height: 50, centerX: 0, y: 94 }, [
    caption('lbl_copy', { fontSize: 28, centerX: 0, centerY: -3 }),
  ]),
  sideButton('btn_reward', 'reward', '成就', 'img_rewardRed', { left: 10 }),
  sideButton('btn_rank', 'rank', '排行', 'img_rankRed', { right: 10 }),
]);

const rewards = panel('night', { width: 718, height: 136, centerX: 0, bottom: 478 }, [
  column({ gap: 0, x: 30, centerY: 0 }, [
    label({ text: '通关', color: 'gold' }),
    label({ text: '奖励', color: 'gold' }),
  ]),
  rewardRow('rewards', { x: 96, width: 360, centerY: 0 }),
  note({ text: '今日奖励次数', centerX: 230, y: 24 }),
  frame('counter', { width: 140, height: 44, centerX: 224, y: 62 }, [
    caption('lbl_rewardsLeft', { fontSize: 28, centerX: -8, centerY: -1 }),
  ]),
  sprite('more', 'btn_buy', { width: 54, height: 54, right: 46, y: 57, pressed: true }),
]);

const hall = group('box_hall', FILL, [
  list('list_team', {
    cell: `${TEAM_VIEWS}TeamItemView`,
    direction: 'horizontal',
    rows: 1,
    gapX: 12,
    left: 28,
    right: 28,
    height: 277,
    centerY: 0,
  }),
  column('box_empty', { gap: 12, align: 'center', centerX: 0, centerY: 0, visible: false }, [
    image({ src: 'pack/teamCopy/lantern.png' }),
    label('lbl_empty'),
  ]),
]);

const members = group('box_team', { ...FILL, visible: false }, [
  ...[1, 2, 3].map(n => part(`${TEAM_VIEWS}TeamPlayer`, `place${n}`, { x: 32 + (n - 1) * 224, y: 26 })),
  lightCheckBox('check_ready', { x: 60, y: 284 }),
  lightCheckBox('check_fight', { x: 508, y: 284 }),
]);

const foot = group('box_foot', { left: 0, width: 640, bottom: 14, height: 80, mouseThrough: true }, [
  row('box_hallButtons', { gap: 24, x: 24, height: 80 }, [
    comButton('btn_formation', { text: '我的阵容', state: 'blue_small', width: 190 }),
    comButton('btn_create', { ...BIG, text: 1140005, state: 'yellow', width: 274 }),
  ]),
  row('box_teamButtons', { gap: 14, x: 24, height: 80, visible: false }, [
    comButton('btn_leave', { text: 1140015, state: 'red_small' }),
    comButton('btn_fight', { ...BIG, text: 1140022, state: 'yellow', width: 260 }),
    comButton('btn_call', { text: '喊话', state: 'blue_small', width: 140 }),
  ]),
]);

export default view(`${TEAM_VIEWS}TeamCopyView`, [
  backdrop('bg/teamCopy_bg.jpg'),
  group('box_model', FILL),
  group('point_model', { width: 10, height: 10, centerX: 0, bottom: 670 }),
  top,
  arrow('btn_left', -1, { left: 50 }),
  arrow('btn_right', 1, { right: 50 }),
  rewards,
  panel('night', { width: 718, height: 346, centerX: 0, bottom: 124 }, [hall, members]),
  foot,
]);

export const sample: Sample = {
  point_model: [{ type: 'Figure', width: 10, height: 5 }],
  lbl_copy: '第20关',
  lbl_rewardsLeft: '3',
  rewards: { show: [{ attr: 6, id: 0, num: 140_000 }] },
  list_team: [team, team, team],
};
