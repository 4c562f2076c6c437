import { itemCell } from '../../kit';

export default itemCell('app/view/ming/MingRosolveItem', [], { mouseEnabled: true });
