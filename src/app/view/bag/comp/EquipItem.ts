import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface EquipItem extends Nodes<'bag/EquipItem'> {}

interface EquipEntry {
  /** 0 is an empty place. */
  equipId: number;
  num: number;
  id?: number;
  /** Where it stands, when that is not the bag. */
  clkSource?: EClkSource;
}

/** A piece of equipment, in the bag and in other lists. */
export class EquipItem extends ItemBox<EquipEntry> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { equipId, num } = this.item;
    if (equipId) this.icon.setItem(RoleAttrEnum.Equip, equipId, num);
    else this.icon.setEmpty();
  }

  private onTap(): void {
    const { equipId, id: code, clkSource = EClkSource.Bag } = this.item;
    if (equipId) R.notifyView(EEvent.EquipInfo, { itemData: { equipId, code }, clkSource });
  }
}
