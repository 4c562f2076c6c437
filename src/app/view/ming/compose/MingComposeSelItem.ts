import { onHold } from '#app/components/base/onHold';
import { ItemData } from '#app/data/ItemData';
import { MingRosolveItem } from '#app/view/ming/MingRosolveItem';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';

/** Holding the cell opens the inscription's details. */
export class MingComposeSelItem extends MingRosolveItem {
  protected override onCreate(): void {
    onHold(this, () => ItemData.showItemInfo(RoleAttrEnum.Ming, this.item.row.mingId));
  }
}
