import { comButton, frame, group, image, input, label, note, panel, row, type Sample, view } from '../../kit';

/** The chronicler writes the player's name into her book: she looks over its page. */
const words = group({ left: 262, top: 0, width: 360, height: 92 }, [
  frame('bubble'),
  label('titelLb', { text: 9005001, color: '#6c3a2a', fontSize: 26, centerX: 0, top: 22, leading: 8 }),
]);

const name = row({ centerX: 0, top: 76, gap: 14 }, [
  input('nameInput', { width: 400, height: 68, maxChars: 6 }),
  image('randomBox', { src: 'pack/guide/dice.png', width: 76, height: 76, pressed: true }),
]);

const invitation = row('box_inv', { centerX: 0, top: 158, gap: 10 }, [
  note('invText', { text: 1210021 }),
  input('shareCodeInput', { width: 250, height: 44 }),
]);

export default view('app/view/tips/NameRoleView', [
  group({ width: 660, height: 640, centerX: 0, centerY: -30 }, [
    group('spr_bg', { x: 150, y: 452 }),
    words,
    panel('paper', { width: 620, height: 340, centerX: 0, top: 290, mouseEnabled: true }, [
      name,
      invitation,
      comButton('sureBtn', { kind: 'ComBigButton', text: 1880021, state: 'yellow', centerX: 0, bottom: 36 }),
    ]),
  ]),
]);

const figure = { type: 'Skeleton', src: 'res/assets/a__dragonbone/GuideMZ/GuideMZ.sk', play: 'idle1', setScale: 1.3 };

export const sample: Sample = {
  spr_bg: [figure],
  nameInput: '迷路的狐狸侠',
  shareCodeInput: 'QM7K2F',
};
