import { EFuncType } from '#enums/EFuncType';
import { HeroUpStarView } from '../upStar/HeroUpStarView';
import type { TabContent } from './contents';

export default {
  types: [EFuncType.HeroUpStar, EFuncType.HeroHeCheng],
  create: () => new HeroUpStarView(),
} satisfies TabContent;
