import type { HeroInfo } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { bindOneKeyButtons, showOwnGear } from '#app/view/equip/slots/ownGear';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface EquipManagerListItem extends Nodes<'equip/EquipManagerListItem'> {}

export class EquipManagerListItem extends ItemBox<HeroInfo> {
  protected override onCreate(): void {
    bindOneKeyButtons(this, () => this.item);
  }

  protected override dataChanged(): void {
    this.icon_hero.setData(this.item);
    this.lbl_name.text = getNameByCardId(this.item.cardId);
    showOwnGear(this, this.item);
  }
}
