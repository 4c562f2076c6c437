import { caption, frame, item, type Sample } from '../kit';

const middle = { width: 203, centerX: 0, anchorX: 0.5 };

export default item('app/components/extend/TabItem4', { width: 203, height: 59 }, [
  frame('stripEnd', 'img_bg', middle),
  frame('blue', 'img_sel', { ...middle, visible: false }),
  caption('lbl_text', { fontSize: 24, centerX: 0, centerY: -1 }),
]);

export const sample: Sample = { updateCell: { text: '好友' } };
