import { image, itemCell, itemRed, type Sample } from '../../kit';
import { addMark } from '../../kit/gear';

export default itemCell('app/view/warSpirit/WarSpiritItem', [
  image('img_part', { width: 100, height: 100, centerX: 0, centerY: 0, alpha: 0.6 }),
  addMark({ visible: false }),
  itemRed(),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 19, id: 1152, num: 1 } } };
