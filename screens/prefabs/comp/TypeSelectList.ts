import type { Sample } from '../../kit';
import { filterBar } from '../../kit/filters';

export default filterBar('TypeSelectList');

export const sample: Sample = { init: 1 };
