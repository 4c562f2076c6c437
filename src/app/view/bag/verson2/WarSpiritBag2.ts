import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { standIn } from '#app/data/item/kinds';
import { SortTools } from '#app/utils/SortTools';
import { WarSpiritItem } from '#app/view/warSpirit/WarSpiritItem';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { WarSpiritFrom } from '#enums/warSpirits';
import { BagBaseView2 } from './BagBaseView2';

/** The war spirits that no hero wears, by their quality. */
export class WarSpiritBag2 extends BagBaseView2 {
  override readonly funType = EFuncType.BagWarSpirit;
  override m_pSortType = TypeSort.WarSpirit;
  override m_pType = 3;
  override defaultType = 3;
  protected override readonly changes = [
    EEvent.WarSpirit_1362001,
    EEvent.WarSpirit_1362009,
    EEvent.WarSpirit_1362008,
    EEvent.WarSpirit_1334001,
  ];

  protected override onCreate(): void {
    this.m_pList.cell = WarSpiritItem;
    super.onCreate();
    const id = standIn(RoleAttrEnum.WarSpirit);
    const more = () => R.notifyView(EEvent.ResItemTips, { attr: RoleAttrEnum.Prop, id });
    this.com_itemEmpty.setTipsCallBack('获取战灵装备', more, this);
  }

  override updateList(): void {
    const free = Object.values(HeroWarSpiritData.data).filter(piece => piece && !piece.use);
    const entries = free
      .filter(piece => HeroWarSpiritData.getCfg(piece!.tid)?.quality === this.m_pType)
      .map(piece => ({ equipId: piece!.tid, propCode: piece!.id }));
    this.fill(SortTools.sortMap(entries, 'equipId'));
  }

  override onItemSelect(index: number): void {
    const { equipId: tid, propCode } = this.m_pList.getItem<{ equipId: number; propCode: number }>(index)!;
    R.notifyView(EEvent.WarSpiritTips, { heroInfo: null, propCode, tid, from: WarSpiritFrom.Bag });
  }
}
