import type { Sample } from '../../kit';
import { filterBar } from '../../kit/filters';

export default filterBar('SortTypeSelect');

export const sample: Sample = { init: [1, 2] };
