import { caption, frame, item, type Sample } from '../../kit';

export default item('client/loading/view/ServerLeftItem', { width: 162, height: 75 }, [
  frame('navTab', { top: 8 }),
  frame('navTabOn', 'img_sel', { visible: false }),
  caption('lbl_name', { fontSize: 22, centerX: 0, centerY: 2 }),
]);

export const sample: Sample = { lbl_name: '1021-1040服' };
