import { caption, image, item, type Sample } from '../../kit';

export default item('app/components/extend/SortItem', { width: 61, height: 61 }, [
  image('img_typeIcon', { width: 56, height: 56, centerX: 0, centerY: 0 }),
  caption('lbl_index', { fontSize: 30, color: 'gold', stroke: 5, centerX: 0, centerY: 0, visible: false }),
  image('img_red', { src: 'pack/a__com_main/com_red.png', right: -4, top: -4, visible: false }),
]);

export const sample: Sample = { setIcon: 'pack/heroType/heroType_1.png', selected: true };
