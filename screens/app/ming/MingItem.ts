import { image, itemCell, type Sample } from '../../kit';

export default itemCell('app/view/ming/MingItem', [
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 52, height: 52, centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 17, id: 303, num: 6 } }, img_lock: { visible: false } };
