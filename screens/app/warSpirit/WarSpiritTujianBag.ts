import { spiritGrid } from '../../kit/warSpirits';

export default spiritGrid('app/view/warSpirit/WarSpiritTujianBag', '战灵图鉴');
