import { ItemData } from '#app/data/ItemData';
import { withRows } from '#app/data/item/counted';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { MingItem } from '#app/view/ming/MingItem';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { BagBaseView2 } from './BagBaseView2';

/** The inscriptions that no hero wears; one of their five kinds is always chosen. */
export class MingBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagMing;
  override m_pSortType = TypeSort.Ming;
  override m_pType = 1;
  override defaultType = 1;
  protected override readonly changes = [EEvent.Ming_1320050];

  protected override onCreate(): void {
    this.m_pList.cell = MingItem;
    super.onCreate();
    const more = () => R.notifyView(EEvent.ResItemTips, { attr: RoleAttrEnum.Ming, id: 0 });
    this.com_itemEmpty.setTipsCallBack('获取铭文', more, this);
  }

  override updateList(): void {
    const owned = withRows(ItemData.mingData, C.MingCfg).filter(([, { type }]) => type === this.m_pType);
    const entries = owned.map(([{ num }, { mingId, lv, quality, type }]) => ({
      mingId,
      num,
      lv,
      quality,
      type,
      isShow: 1,
    }));
    const { LOWER, UPPER } = ArraySort;
    this.fill(SortTools.MoreKeysSorter(entries, ['quality', 'lv', 'mingId'], [LOWER, LOWER, UPPER]));
  }

  override onItemSelect(index: number): void {
    const { mingId: temId } = this.m_pList.getItem<{ mingId: number }>(index)!;
    R.notifyView(EEvent.Equip_MingInfo, { heroInfo: null, temId, from: MingFrom.Bag });
  }
}
