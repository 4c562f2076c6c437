import { caption, image, item, type Sample } from '../kit';

const ground = { width: 134, height: 74, slice: '26,26,20,26' };

export default item('app/components/extend/TabItem2', { width: 134, height: 74 }, [
  image({ src: 'pack/a__com_ui/com_tab5.png', ...ground }),
  image('img_sel', { src: 'pack/a__com_ui/com_tab6.png', ...ground, visible: false }),
  caption('lbl_text', { fontSize: 24, centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { updateCell: { text: '属性' } };
