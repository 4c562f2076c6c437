import { spiritGrid } from '../../kit/warSpirits';

export default spiritGrid('app/view/warSpirit/HeroWarSpiritUseSelect', '选择战灵装备');
