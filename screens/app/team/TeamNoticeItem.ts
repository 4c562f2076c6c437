import { caption, frame, item, type Sample } from '../../kit';

export default item('app/view/team/TeamNoticeItem', { width: 300, height: 40 }, [
  frame('counter', { alpha: 0.7 }),
  caption('lbl_text', { fontSize: 22, x: 10, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '大招动画百看不厌' };
