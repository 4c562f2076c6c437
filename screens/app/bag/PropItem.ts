import { itemCell, itemRed, type Sample } from '../../kit';

export default itemCell('app/view/bag/comp/PropItem', [itemRed()]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11007, num: 123456 } },
  img_red: { visible: true },
};
