import { image, item, label, type Sample } from '../kit';

export default item('app/components/extend/BtnListItem', { width: 75, height: 47 }, [
  image({ src: 'pack/a__com_main/com_line.png', width: 75, height: 2, bottom: 0, alpha: 0.5 }),
  label('lbl_text', { fontSize: 18, centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '查看信息' };
