import { caption, frame, group, image, item, label, note, part, type Sample } from '../../kit';

export default item('app/view/hero/discuss/HeroDiscussListItemView', { width: 600, height: 150 }, [
  frame('rowNight'),
  part('app/components/extend/HeadComp', 'com_head', { x: 16, y: 22, scaleX: 0.9, scaleY: 0.9, mouseEnabled: false }),
  label('lbl_name', { fontSize: 22, color: 'gold', x: 136, y: 16 }),
  note('lbl_time', { fontSize: 18, x: 316, y: 20 }),
  label('lbl_text', { fontSize: 21, wrap: true, maxLines: 3, width: 368, x: 136, y: 52 }),
  group('btn_report', { width: 76, height: 44, right: 8, y: 8, mouseEnabled: true, pressed: true }, [
    note({ text: '举报', centerX: 0, centerY: 0 }),
  ]),
  group('btn_like', { width: 76, height: 80, right: 8, y: 60, mouseEnabled: true, pressed: true }, [
    image('img_heart', { width: 36, height: 36, centerX: 0, y: 6 }),
    label('lbl_like', { fontSize: 20, centerX: 0, y: 46 }),
  ]),
  caption('lbl_plus', { text: '+1', color: 'good', right: 30, y: 60, visible: false }),
]);

export const sample: Sample = {
  lbl_name: '石楠谷主',
  lbl_time: '[2026-12-26 10:00]',
  lbl_text: '大招动画百看不厌',
  lbl_like: '36',
  img_heart: { src: 'pack/a__com_ui/com_heart.png' },
};
