import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ListItemIcon extends Nodes<'components/ListItemIcon'> {}

/** An item with its name. */
export class ListItemIcon extends ItemBox<{ itemData: GItem }> {
  protected override dataChanged(): void {
    this.m_pItemIcon.setItemJSON(this.item.itemData);
    this.lbl_name.text = ItemData.getItemNameByJson(this.item.itemData);
  }
}
