import { image, itemCell, itemRed, type Sample } from '../../kit';

export default itemCell('app/view/warSpirit/WarSpiritItem', [
  image('img_part', { width: 100, height: 100, centerX: 0, centerY: 0, alpha: 0.6 }),
  image('img_add', {
    src: 'pack/a__com_ui/com_add3.png',
    width: 56,
    height: 56,
    centerX: 0,
    centerY: 0,
    visible: false,
  }),
  itemRed(),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 19, id: 1152, num: 1 } } };
