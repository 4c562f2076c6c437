import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ItemIcon } from './ItemIcon';

export interface ListItemIcon extends Nodes<'components/ListItemIcon'> {}

/** An item with its name. */
export class ListItemIcon extends ItemBox<{ itemData: GItem }> {
  protected override dataChanged(): void {
    this.m_pItemIcon.setItemJSON(this.item.itemData);
    const name = this.lbl_name;
    name.text = this.m_pItemIcon.getItemName();
    name.squeeze(ItemIcon.SizeWidth);
  }
}
