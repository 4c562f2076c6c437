import { EFuncType } from '#enums/EFuncType';
import { HeroSkinView } from '../skin/HeroSkinView';
import type { TabContent } from './contents';

export default { types: [EFuncType.HeroSkin], create: () => new HeroSkinView() } satisfies TabContent;
