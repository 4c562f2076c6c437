import { itemCell } from '../../../kit';

export default itemCell('app/view/warSpirit/compose/WarSpiritComposeItem', [], { mouseEnabled: true });
