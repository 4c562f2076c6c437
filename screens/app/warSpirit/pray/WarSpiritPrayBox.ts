import { spiritChest } from '../../../kit/warSpirits';

export default spiritChest('app/view/warSpirit/pray/WarSpiritPrayBox');
