import { itemCell, type Sample } from '../../../kit';

export default itemCell('app/view/bag/comp/RewardSmallItem');

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 300 } } };
