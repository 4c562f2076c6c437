import { caption, frame, image, item, type Sample } from '../kit';

export default item('app/components/extend/TabItem3', { width: 107, height: 47 }, [
  frame('smallTab'),
  frame('smallTabOn', 'img_sel', { visible: false }),
  image('img_team', { width: 28, height: 28, x: 8, centerY: 0, visible: false }),
  caption('lbl_text', { fontSize: 20, centerX: 0, centerY: -1 }),
]);

export const sample: Sample = { updateCell: { text: '全部' } };
