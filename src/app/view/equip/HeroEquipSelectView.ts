import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { GearPicker } from './GearPicker';

export class HeroEquipSelectView extends GearPicker<{ heroInfo: HeroInfo; equipId: number; part: number }> {
  override $viewName = 'HeroEquipSelectView';

  protected override get pieces(): GItem[] {
    const { heroInfo, part } = this.data;
    return ItemData.getHeroEquip(heroInfo, part).map(({ equipId: id, num }) => ({ attr: RoleAttrEnum.Equip, id, num }));
  }

  protected override openTips(equipId: number): void {
    const { heroInfo, part } = this.data;
    R.notifyView(EEvent.EquipInfo, { itemData: { heroInfo, equipId, part }, clkSource: EClkSource.HeroEquipSelect });
  }

  /** The guide points at this. */
  get listNode(): Node {
    return this.list;
  }
}
