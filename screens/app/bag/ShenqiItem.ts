import { itemCell, type Sample } from '../../kit';

export default itemCell('app/view/bag/comp/ShenqiItem');

export const sample: Sample = { icon: { setItemJSON: { attr: 4, id: 3, num: 6 } } };
