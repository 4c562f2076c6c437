import { HeroWarSpiritEquip } from '#app/view/warSpirit/HeroWarSpiritEquip';
import { EFuncType } from '#enums/EFuncType';
import type { TabContent } from './contents';

export default {
  types: [EFuncType.WarSpirit],
  create: () => new HeroWarSpiritEquip(),
  background: 'res/assets/aimages/warSpirit/tab_bg.jpg',
} satisfies TabContent;
