import { caption, frame, item, type Sample } from '../../kit';

const middle = { width: 128, centerX: 0, anchorX: 0.5 };

export default item('app/view/videoStudio/VideoStudioMainTabItem', { width: 128, height: 60 }, [
  frame('stripTab', 'img_bg', middle),
  frame('stripTabOn', 'img_sel', { ...middle, visible: false }),
  caption('lbl_text', { fontSize: 23, centerX: 0, centerY: -1 }),
]);

export const sample: Sample = { lbl_text: '本周热门' };
