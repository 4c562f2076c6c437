import { ItemData } from '#app/data/ItemData';
import { SortTools } from '#app/utils/SortTools';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EquipItem } from '../comp/EquipItem';
import { BagBaseView2 } from './BagBaseView2';

/** The equipment that no hero wears. */
export class EquipBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagEquip;
  override m_pSortType = TypeSort.Color;
  protected override readonly changes = [EEvent.Bag_UpdateEquip];

  protected override onCreate(): void {
    this.m_pList.cell = EquipItem;
    super.onCreate();
  }

  override updateList(): void {
    this.fill(SortTools.sortMap(ItemData.getEquipByColor(this.m_pType), 'equipId', false));
  }
}
