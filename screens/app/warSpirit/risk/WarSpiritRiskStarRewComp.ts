import { spiritChest } from '../../../kit/warSpirits';

export default spiritChest('app/view/warSpirit/risk/WarSpiritRiskStarRewComp');
