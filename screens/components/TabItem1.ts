import { caption, frame, item, redPoint, type Sample } from '../kit';

export default item('app/components/extend/TabItem1', { width: 145, height: 72 }, [
  frame('edgeTab', { height: 54 }),
  frame('edgeTabOn', 'img_sel', { visible: false }),
  caption('lbl_text', { fontSize: 24, color: '#f5f4ff', centerX: 0, y: 12 }),
  redPoint('img_red', { right: 0, top: 0 }),
]);

export const sample: Sample = { updateCell: { text: '日常' } };
