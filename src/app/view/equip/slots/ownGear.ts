import type { HeroInfo } from '#app/data/HeroData';
import { getHeroEquipIdByPart2 } from '#app/data/hero/worn';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { HeroModel } from '#app/model/HeroModel';
import { ALL_SLOTS } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import type { HeroEquipItem } from './HeroEquipItem';

/** The six slots and two buttons that the equipment tab and the manager's cells have in common. */
type OwnGear = Pick<
  Nodes<'hero/HeroEquip'>,
  'equip1' | 'equip2' | 'equip3' | 'equip4' | 'shenqi' | 'crystal' | 'btn_wear' | 'btn_takeOff'
>;

export const partSlots = ({ equip1, equip2, equip3, equip4 }: OwnGear): HeroEquipItem[] => [
  equip1,
  equip2,
  equip3,
  equip4,
];

/** Shows what one of the player's heroes wears, with red marks where the bag holds something better. */
export function showOwnGear(nodes: OwnGear, heroInfo: HeroInfo): void {
  const parts = partSlots(nodes);
  for (const [i, slot] of parts.entries()) {
    const part = i + 1;
    const equipId = getHeroEquipIdByPart2(heroInfo, part);
    const showRed = equipId ? ItemData.checkBatterEquip(equipId, heroInfo.job) : ItemData.checkEquipByPart(part);
    slot.setData({ heroInfo, part, equipId, showRed, showAdd: !equipId });
  }
  nodes.shenqi.setData(heroInfo);
  nodes.crystal.setData(heroInfo, RoleData.rid);
  nodes.btn_wear.redPoint = [...parts, nodes.shenqi].some(({ isRed }) => isRed);
}

export function bindOneKeyButtons({ btn_wear, btn_takeOff }: OwnGear, heroOf: () => HeroInfo): void {
  btn_wear.on('click', btn_wear, () => HeroModel.HeroWear(heroOf().id, ALL_SLOTS, 0));
  btn_takeOff.on('click', btn_takeOff, () => HeroModel.HeroTakeOff(heroOf().id, ALL_SLOTS, 0));
}
