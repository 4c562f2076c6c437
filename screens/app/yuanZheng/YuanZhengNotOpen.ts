import { backdrop, caption, column, label, panel, type Sample, sprite, titlePlate, view } from '../../kit';

export default view('app/view/yuanZheng/YuanZhengNotOpenView', [
  backdrop('bg/yuanZheng_closed.jpg'),
  panel('night', { width: 560, height: 250, centerX: 0, bottom: 220 }, [
    titlePlate(undefined, 1100002),
    sprite('help', 'btn_help', { right: 22, y: 22, pressed: true }),
    column({ gap: 10, align: 'center', centerX: 0, y: 56 }, [
      label({ text: 1170015, fontSize: 26 }),
      label({ text: 1091043, color: 'note' }),
      caption('lbl_time', { fontSize: 44, color: 'gold' }),
    ]),
  ]),
]);

export const sample: Sample = { lbl_time: '01:42:10' };
