import { image, label, type Sample, weekdayCell } from '../../kit';

export default weekdayCell('app/view/shengqiTask/ShengqiTaskOpenShowItem', [
  image('img_icon', { width: 48, height: 48, x: 296, y: 10 }),
  label('lbl_camp', { x: 356, centerY: -2 }),
]);

export const sample: Sample = {
  lbl_day: '周一',
  img_icon: { src: 'pack/heroType/type_all.png' },
  lbl_camp: '所有阵营',
};
