import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { RecipeRow } from './recipes';

export interface EquipComposeListItem extends Nodes<'equip/EquipComposeListItem'> {}

export class EquipComposeListItem extends ItemBox<RecipeRow> {
  protected override dataChanged(): void {
    const { equipId, showRed } = this.item;
    this.icon.clickType = EItemCilckType.None;
    this.icon.setItem(RoleAttrEnum.Equip, equipId, 0);
    this.img_red.visible = showRed;
  }

  protected override showSelected(selected: boolean): void {
    this.img_mask.visible = selected;
  }
}
