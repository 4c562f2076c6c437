import { cardWindow } from '../hero/HeroPreviewWindow';

export { sample } from '../hero/HeroPreviewWindow';

export default cardWindow('app/view/stronger/StrongerCheckHero');
