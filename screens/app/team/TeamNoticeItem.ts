import { caption, frame, image, item, rich, type Sample } from '../../kit';

export default item('app/view/team/TeamNoticeItem', { width: 300, height: 40 }, [
  frame('counter', { alpha: 0.7 }),
  image('headIcon', { x: 6, width: 34, height: 34, centerY: 0, visible: false }),
  rich('lbl_rich', { fontSize: 22, color: '#fffdf5', wrap: false, x: 45, centerY: 0 }),
  caption('lbl_text', { fontSize: 22, x: 10, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '大招动画百看不厌' };
