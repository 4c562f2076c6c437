import { itemCell } from '../../kit';
import { GEAR_CELL } from '../../kit/gear';

export default itemCell(GEAR_CELL, [], { mouseEnabled: true });
