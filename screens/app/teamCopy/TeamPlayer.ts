import { caption, FILL, frame, group, image, item, label, note, row, type Sample, sprite } from '../../kit';
import { headOf } from '../../kit/teamCopy';

export default item('app/view/teamCopy/TeamPlayer', { width: 206, height: 250, ground: 'paper' }, [
  group('box_empty', { ...FILL, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/teamCopy/vacant.png' }),
    sprite('more', 'btn_call', { width: 64, height: 64, centerX: 0, y: 104 }),
    caption({ text: '空缺', fontSize: 26, color: '#c9c2ee', centerX: 0, y: 190 }),
  ]),
  group('box_member', { ...FILL, visible: false }, [
    frame('row'),
    headOf('com_head', 104, { x: 51, y: 18 }),
    label('lbl_name', { fontSize: 22, centerX: 0, y: 128 }),
    row({ gap: 4, centerX: 0, y: 158, height: 30 }, [
      note('lbl_level', { fontSize: 19 }),
      image({ src: 'res/assets/icon/itemIcon/swords.png', width: 28, height: 28 }),
      label('lbl_power', { fontSize: 19 }),
    ]),
    image('img_ready', { centerX: 0, bottom: 14 }),
    image('img_mark', { x: 8, y: -4 }),
    sprite('close', 'btn_kick', { width: 48, height: 48, right: -4, top: -6, pressed: true }),
  ]),
]);

export const sample: Sample = {
  box_empty: { visible: false },
  box_member: { visible: true },
  com_head: { setHead: 10005 },
  lbl_name: '芝士就是力量',
  lbl_level: 'Lv.100',
  lbl_power: '33.7万',
  img_ready: { src: 'pack/teamCopy/ready.png' },
  img_mark: { src: 'pack/teamCopy/mark_hire.png' },
};
