import { itemCell, type Sample } from '../../kit';

export default itemCell('app/view/bag/comp/EquipItem');

export const sample: Sample = { icon: { setItemJSON: { attr: 3, id: 6010, num: 6 } } };
