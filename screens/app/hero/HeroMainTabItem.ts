import { item, redPoint, type Sample, tab } from '../../kit';

export default item('app/view/hero/HeroMainTabItem', { width: 100, height: 71 }, [
  ...tab('nav', { on: 'img_sel', text: 'lbl_text' }),
  redPoint('img_red', { right: 0, top: 0 }),
]);

export const sample: Sample = { lbl_text: '培养' };
