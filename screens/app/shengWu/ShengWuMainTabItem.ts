import { caption, image, item, redDot, type Sample } from '../../kit';

const SIZE = { width: 169, height: 72 };

export default item('app/view/shengWu/ShengWuMainTabItem', SIZE, [
  image('img_bg', { src: 'pack/a__com_ui/com_tab5.png', slice: '26,26,20,26', ...SIZE }),
  caption('lbl_text', { fontSize: 26, color: '#d8d1c1', centerX: 0, centerY: 2 }),
  redDot('img_red', { right: 2, top: 0 }),
]);

export const sample: Sample = { lbl_text: '升级' };
