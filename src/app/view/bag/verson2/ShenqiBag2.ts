import { ItemData } from '#app/data/ItemData';
import { SortTools } from '#app/utils/SortTools';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ShenqiItem } from '../comp/ShenqiItem';
import { BagBaseView2 } from './BagBaseView2';

/** The artifacts that no hero wears. */
export class ShenqiBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagShenqi;
  override m_pSortType = TypeSort.Color;
  protected override readonly changes = [EEvent.Bag_UpdateShenqi];

  protected override onCreate(): void {
    this.m_pList.cell = ShenqiItem;
    super.onCreate();
  }

  override updateList(): void {
    this.fill(SortTools.sortMap(ItemData.getShenqiByColor(this.m_pType), 'shenqiId', false));
  }
}
