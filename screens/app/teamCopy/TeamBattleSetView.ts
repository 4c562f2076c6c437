import {
  backdrop,
  caption,
  comButton,
  FILL,
  fixedPage,
  frame,
  goldCaption,
  group,
  image,
  input,
  part,
  rich,
  type Sample,
  sprite,
  view,
} from '../../kit';
import { lineup } from '../../kit/lineup';
import { lightCheckBox, TEAM_VIEWS } from '../../kit/teamCopy';
import { sample as member } from './TeamPickRow';

const totem = [
  part('app/view/battleSet/comp/BattleTotemCom', 'com_totem', { x: 542, y: 170 }),
  group('box_totemMask', { x: 532, y: 160, width: 124, height: 150, mouseEnabled: true, visible: false }, [
    frame('inset', { width: 124, height: 124, alpha: 0.6 }),
  ]),
];

export default view(`${TEAM_VIEWS}TeamBattleSetView`, [
  backdrop('bg/teamCopy_bg.jpg'),
  sprite('black', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.55 }),
  group('box_page', FILL, [
    fixedPage({ height: 1190, centerY: -56 }, [
      lineup({ centerX: 0, y: 60 }, totem),
      image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 4 }),
      goldCaption({ text: '英雄出战', fontSize: 32, centerX: 0, y: 16 }),
      rich('lbl_time', { color: '#fff3cf', stroke: 3, strokeColor: '#0b0d20', wrap: false, centerX: 0, y: 447 }),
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
