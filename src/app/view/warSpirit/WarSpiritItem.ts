import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritItem extends Nodes<'warSpirit/WarSpiritItem'> {}

/** A war spirit, or a place for one. */
export class WarSpiritItem extends ItemBox<{ equipId: number; propCode: number }> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
  }

  protected override dataChanged(): void {
    const { equipId } = this.itemData!;
    this.img_add.visible = !equipId;
    if (equipId) this.icon.setItem(RoleAttrEnum.WarSpirit, equipId, 0);
    else this.icon.setEmpty();
  }
}
