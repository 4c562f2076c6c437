import { image, item, label, redPoint, type Sample } from '../kit';

// A currency counter: icon, amount, and a button to get more.
export default item('app/view/main/MainItem', { width: 170, height: 40 }, [
  image({ src: 'pack/a__mainMenu/main_itemBg.png', slice: '14,14,14,14', left: 12, right: 12, top: 0, bottom: 0 }),
  image('icon', { width: 44, height: 44, x: 0, y: -2 }),
  label('lbl', { fontSize: 21, align: 'center', left: 44, right: 32, centerY: 0 }),
  label('lname', { fontSize: 20, align: 'right', right: 176, centerY: 0, visible: false }),
  image('addBtn', { src: 'pack/a__mainMenu/main_add.png', right: 0, centerY: 0, pressed: true, visible: false }),
  redPoint('redPoint'),
]);

export const sample: Sample = {
  icon: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl: '12,480',
  addBtn: { visible: true },
  redPoint: { visible: false },
};
