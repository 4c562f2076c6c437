import { caption, image, item, redDot, type Sample } from '../../kit';

export default item('app/components/extend/SortItem', { width: 61, height: 61 }, [
  image('img_typeIcon', { width: 56, height: 56, centerX: 0, centerY: 0 }),
  caption('lbl_index', { fontSize: 30, color: 'gold', stroke: 5, centerX: 0, centerY: 0, visible: false }),
  redDot('img_red'),
]);

export const sample: Sample = { setIcon: 'pack/heroType/heroType_1.png', selected: true };
