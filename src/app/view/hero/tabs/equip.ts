import { HeroEquipView } from '#app/view/equip/HeroEquipView';
import { EFuncType } from '#enums/EFuncType';
import type { TabContent } from './contents';

export default {
  types: [EFuncType.HeroEquip],
  create: () => new HeroEquipView(),
  hasInfoBox: true,
} satisfies TabContent;
