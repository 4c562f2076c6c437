import { MoneyMgr } from '#app/manager/MoneyMgr';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { HeroSkinData } from '../HeroSkinData';
import { HeroWarSpiritData } from '../HeroWarSpiritData';
import { getHeroByCardId } from '../hero/lists';
import { ItemData } from '../ItemData';

/** How many of any goods the player owns. `getItemNum` counts only those of `ItemData`, gold and diamonds. */
export function countOwned({ attr, id }: GItem): number {
  switch (attr) {
    case Kind.Hero:
      return getHeroByCardId(id).length;
    case Kind.Skin:
      return Object.values(HeroSkinData.skinData).filter(({ guiseId }) => guiseId === id).length;
    case Kind.WarSpirit:
      return Object.values(HeroWarSpiritData.data).filter(piece => piece?.tid === id).length;
    case Kind.Ming:
      return ItemData.getMingNum(id);
    default:
      return MoneyMgr.getMoneyNum(attr, id);
  }
}
