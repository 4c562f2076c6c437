import { item, type Sample, tab } from '../../kit';

export default item(
  'app/view/fountain/FounLogBtnItem',
  { width: 150, height: 56 },
  tab('small', { on: 'img_sel', text: 'lbl_text' }),
);

export const sample: Sample = { lbl_text: '全服记录' };
