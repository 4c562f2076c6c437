import { item, redPoint, tab } from '../../kit';

export default item('app/view/fetter/HeroFetterTabItem', { width: 170, height: 64 }, [
  ...tab('nav', { on: 'img_sel', text: 'lbl_text', maxWidth: 146 }),
  redPoint('img_red', { right: 0, top: 0 }),
]);
