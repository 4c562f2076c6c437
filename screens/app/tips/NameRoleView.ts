import { comButton, frame, group, image, input, label, note, panel, row, type Sample, view } from '../../kit';

/** The chronicler writes the player's name into her book: she looks over its page. */
const words = group({ left: 268, top: 20, width: 360, height: 116 }, [
  frame('bubble'),
  label('titelLb', { color: '#6c3a2a', fontSize: 26, wrap: true, width: 300, left: 30, top: 20, leading: 8 }),
]);

const name = row({ centerX: 0, top: 62, gap: 14 }, [
  input('nameInput', { width: 400, height: 68, maxChars: 6 }),
  image('randomBox', { src: 'pack/guide/dice.png', width: 76, height: 76, pressed: true }),
]);

const invitation = row('box_inv', { centerX: 0, top: 158, gap: 10 }, [
  note('invText'),
  input('shareCodeInput', { width: 250, height: 44 }),
]);

export default view('app/view/tips/NameRoleView', [
  group({ width: 660, height: 640, centerX: 0, centerY: -30 }, [
    group('spr_bg', { x: 150, y: 452 }),
    words,
    panel('paper', { width: 620, height: 340, centerX: 0, top: 290, mouseEnabled: true }, [
      name,
      invitation,
      comButton('sureBtn', { kind: 'ComBigButton', centerX: 0, bottom: 36 }),
    ]),
  ]),
]);

const figure = { type: 'Skeleton', src: 'res/assets/a__dragonbone/GuideMZ/GuideMZ.sk', play: 'idle1', setScale: 1.3 };

export const sample: Sample = {
  spr_bg: [figure],
  titelLb: '请为自己取一个名字',
  nameInput: '迷路的狐狸侠',
  invText: '输入好友的邀请码',
  shareCodeInput: 'QM7K2F',
  sureBtn: { text: '确定', currentState: 'yellow' },
};
