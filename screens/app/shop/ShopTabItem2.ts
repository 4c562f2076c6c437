import { frame, item, label, type Sample } from '../../kit';

export default item('app/view/shop/ShopTabItem2', { width: 132, height: 60, mouseEnabled: true }, [
  frame('tab', { top: 8, bottom: 0 }),
  frame('tabOn', 'img_selected', { visible: false }),
  label('lbl_title', { fontSize: 25, centerX: 0, centerY: 3 }),
]);

export const sample: Sample = { lbl_title: '珍品' };
