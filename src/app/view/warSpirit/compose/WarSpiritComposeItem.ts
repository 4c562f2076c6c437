import { onHold } from '#app/components/base/onHold';
import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritComposeItem extends Nodes<'warSpirit/compose/WarSpiritComposeItem'> {}

export interface Material {
  piece: WarSpiritInfo;
  isChosen: boolean;
}

/** A piece in the choice of materials. Holding the cell opens its details. */
export class WarSpiritComposeItem extends ItemBox<Material> {
  protected override onCreate(): void {
    this.icon.clickType = EItemCilckType.None;
    onHold(this, () => ItemData.showItemInfo(RoleAttrEnum.WarSpirit, this.item.piece.tid, this.item.piece.id));
  }

  protected override dataChanged(): void {
    const { piece, isChosen } = this.item;
    this.icon.setItem(RoleAttrEnum.WarSpirit, piece.tid, 0);
    this.icon.showFlog(isChosen);
  }
}
