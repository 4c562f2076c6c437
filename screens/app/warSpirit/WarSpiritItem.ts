import { image, itemCell, type Sample } from '../../kit';

export default itemCell('app/view/warSpirit/WarSpiritItem', [
  image('img_add', {
    src: 'pack/a__com_ui/com_add3.png',
    width: 72,
    height: 72,
    centerX: 0,
    centerY: 0,
    visible: false,
  }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 19, id: 105, num: 1 } } };
