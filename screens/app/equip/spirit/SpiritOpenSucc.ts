import { castResult } from '../../../kit/gear';

export default castResult('app/view/equip/spirit/SpiritOpenSucc', 'cast_open_succ', 410);
