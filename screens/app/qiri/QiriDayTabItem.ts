import { caption, image, item, itemRed, type Sample } from '../../kit';

export default item('app/view/qiri/QiriDayTabItem', { width: 98, height: 112, mouseEnabled: true }, [
  image({ src: 'pack/qiri/day.png' }),
  image('img_selected', { src: 'pack/qiri/day_on.png', visible: false }),
  caption('lbl_number', { fontSize: 40, color: '#ffe08a', centerX: 0, y: 8 }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 44, height: 44, centerX: 0, y: 12, visible: false }),
  caption('lbl_name', { fontSize: 22, centerX: 0, y: 58 }),
  itemRed({ right: -2, top: 0 }),
]);

export const sample: Sample = { lbl_number: '1', lbl_name: '第一天' };
