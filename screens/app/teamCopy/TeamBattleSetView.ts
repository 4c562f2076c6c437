import {
  backdrop,
  caption,
  comButton,
  digits,
  FILL,
  fixedPage,
  goldCaption,
  group,
  image,
  input,
  part,
  rich,
  row,
  type Sample,
  sprite,
  view,
} from '../../kit';
import { lightCheckBox, TEAM_VIEWS } from '../../kit/teamCopy';
import { sample as member } from './TeamPickRow';

const EDITOR = 'app/view/battleSet/comp/';
const PICTURES = 'pack/battleSet/';

const field = group({ width: 718, height: 384, centerX: 0, y: 52 }, [
  image({ src: 'res/assets/aimages/bg/bs_ground.png', x: 18, width: 682, height: 384 }),
  image({ src: `${PICTURES}bs_front.png`, x: 30, y: 42 }),
  image({ src: `${PICTURES}bs_back.png`, x: 30, y: 179 }),
  group(
    'box_team',
    { x: 80, y: 32, width: 400, height: 262, mouseEnabled: true },
    [0, 1, 2, 3, 4, 5].map(i =>
      part(`${EDITOR}BattleHeroItem`, `hero${i + 1}`, { x: (i % 3) * 139, y: Math.floor(i / 3) * 137 }),
    ),
  ),
  part(`${EDITOR}BattleHaloComp2`, 'com_halo', { x: 532, y: 30, scaleX: 1.3, scaleY: 1.3 }),
  part(`${EDITOR}BattleTotemCom`, 'com_totem', { x: 542, y: 172 }),
  group('box_totemMask', { x: 532, y: 162, width: 124, height: 150, mouseEnabled: true, visible: false }),
  row({ gap: 2, centerX: 0, y: 324, height: 50 }, [
    image({ src: `${PICTURES}bs_power.png` }),
    digits('com_power', { font: 'power' }),
  ]),
]);

export default view(`${TEAM_VIEWS}TeamBattleSetView`, [
  backdrop('bg/teamCopy_bg.jpg'),
  sprite('black', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.55 }),
  group('box_page', FILL, [
    fixedPage({ height: 1190, centerY: -56 }, [
      field,
      image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 4 }),
      goldCaption({ text: '英雄出战', fontSize: 32, centerX: 0, y: 16 }),
      rich('lbl_time', { color: '#fff3cf', stroke: 3, strokeColor: '#0b0d20', wrap: false, centerX: 0, y: 444 }),
      part('app/components/extend/TypeSelectList', 'm_pSort', { centerX: 0, y: 482 }),
      ...[1, 2, 3].map(n => part(`${TEAM_VIEWS}TeamPickRow`, `row${n}`, { x: 16, y: 568 + (n - 1) * 180 })),
      group('box_chat', { x: 16, y: 1116, width: 718, height: 60 }, [
        input('input_chat', { prompt: '和队友说点什么', maxChars: 30, x: 0, y: 3, width: 580, height: 54 }),
        comButton('btn_send', { text: '发送', state: 'blue_small', width: 126, right: 0 }),
      ]),
    ]),
  ]),
  caption('lbl_wait', { text: '队长正在布阵…', fontSize: 26, centerX: 0, bottom: 38, visible: false }),
  group('box_leader', { left: 0, width: 640, bottom: 14, height: 80, mouseThrough: true }, [
    lightCheckBox('check_fight', { x: 20, centerY: 0 }),
    comButton('btn_fight', { kind: 'ComBigButton', text: 1140026, state: 'yellow', width: 260, x: 245 }),
  ]),
]);

export const sample: Sample = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(n => [`hero${n}`, { lbl_pos: `${n}` }])),
  row1: member,
  row2: member,
  row3: member,
  com_power: '0',
  m_pSort: { init: 1 },
  lbl_time: '请在286秒内选择英雄',
  check_fight: { text: '5秒后自动挑战', check: true },
};
