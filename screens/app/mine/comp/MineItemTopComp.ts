import { caption, column, FILL, frame, group, item, label, type Sample } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

export default item(`${MINE}comp/MineItemTopComp`, { width: 232, height: 70, ground: 'night' }, [
  group('box_holder', { width: 232, height: 70, visible: false }, [
    frame('inset', { x: 30, y: 2, width: 206, height: 58, alpha: 0.9 }),
    headOf('com_head', 62, { x: 2, y: 0 }),
    caption('lbl_level', { fontSize: 15, color: '#ffe9a8', centerX: -83, y: 52 }),
    column({ gap: 0, x: 70, centerY: -4 }, [
      label('lbl_name', { fontSize: 18 }),
      label('lbl_time', { fontSize: 18, color: '#9fd0ff', visible: false }),
    ]),
  ]),
  group('box_tips', { width: 232, height: 220 }, [
    minePicture('item/guard_3', 'img_guard', { x: 14, y: 90 }),
    group({ width: 110, height: 32, x: 27, y: 38 }, [
      frame('inset', { ...FILL, alpha: 0.6 }),
      label({ text: 1150036, fontSize: 18, color: '#ffd9c2', centerX: 0, centerY: 0 }),
    ]),
  ]),
]);

export const sample: Sample = {
  box_holder: { visible: true },
  box_tips: { visible: false },
  com_head: { setHead: 10005 },
  lbl_level: '等级：100',
  lbl_name: '芝士就是力量队',
  lbl_time: { visible: true, text: '00:08:42后可争夺' },
};
