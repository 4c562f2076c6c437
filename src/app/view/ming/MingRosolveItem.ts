import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface MingRosolveItem extends Nodes<'ming/MingRosolveItem'> {}

/** One copy of an inscription in a list to choose from. */
export interface MingCopy {
  row: Cfg<'MingCfg'>;
  selected: boolean;
}

export class MingRosolveItem extends ItemBox<MingCopy> {
  protected override dataChanged(): void {
    const { row, selected } = this.item;
    this.icon.clickType = EItemCilckType.None;
    this.icon.setItem(RoleAttrEnum.Ming, row.mingId, 0);
    this.icon.showFlog(selected);
  }
}
