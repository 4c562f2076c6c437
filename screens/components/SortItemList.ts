import { item, type Sample } from '../kit';
import { slots } from '../kit/filters';

export default item('app/components/extend/sort/SortItemList', { width: 480, height: 70 }, slots([1, 2, 3, 4, 5, 6]));

export const sample: Sample = { setSortType: 3 };
