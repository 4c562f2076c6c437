import { itemCell } from '../../kit';

export default itemCell('app/view/ming/compose/MingComposeSelItem', [], { mouseEnabled: true });
