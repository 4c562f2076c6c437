import { caption, image, item, type Sample, twoLines } from '../../kit';

const ground = { width: 132, height: 60, slice: '26,26,20,26' };

export default item('app/view/shop/ShopTabItem2', { width: 132, height: 60, mouseEnabled: true }, [
  image({ src: 'pack/a__com_ui/com_tab5.png', ...ground }),
  image('img_selected', { src: 'pack/a__com_ui/com_tab6.png', ...ground, visible: false }),
  caption('lbl_title', { ...twoLines(24, 112), centerY: 0 }),
]);

export const sample: Sample = { lbl_title: '稀有英雄碎片宝箱' };
