import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GearCell extends Nodes<'equip/GearCell'> {}

/** A list cell with an item and its count. The list handles taps. */
export class GearCell extends ItemBox<GItem> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
  }

  protected override dataChanged(): void {
    this.icon.setItemJSON(this.item);
  }
}
