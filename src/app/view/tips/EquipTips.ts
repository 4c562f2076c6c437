import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { openView } from '#app/utils/openView';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AttrList } from './AttrList';
import { TipsCard } from './TipsCard';

export interface EquipTips extends Nodes<'tips/EquipTips'> {}

export interface EquipTipsData {
  itemData: { equipId: number; code?: number; heroInfo?: HeroInfo; part?: number };
  clkSource?: EClkSource;
  param?: object;
}

/** Tells of a piece of equipment: what it strengthens, whom it serves best, and what its suit adds. */
export class EquipTips extends TipsCard<EquipTipsData> {
  override $viewName = 'EquipTips';

  protected override onCreate(): void {
    super.onCreate();
    const { itemData, clkSource = EClkSource.Common } = this.viewInfo!.data!;
    const { equipId, heroInfo } = itemData;
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(RoleAttrEnum.Equip, equipId, 0);
    const row = C.EquipCfg[equipId];
    if (!row) return;
    this.showName(row.equipName ? L.getLan(row.equipName) : `${equipId}`, ItemData.getColorByQua(row.quality, true));
    this.lbl_num.text = ItemData.getPartName(row.equipPart);
    this.showAttributes(row, heroInfo);
    if (clkSource === EClkSource.Bag) this.offerBag(row);
    this.fitButtons();
    if (this.addPaths(row.getPath)) this.unfold(this.m_pPathComp);
  }

  private showAttributes({ equipId, equipAttr, specialType, specialAttr, suitId }: Cfg<'EquipCfg'>, hero?: HeroInfo) {
    const box = this.m_pExtraBox;
    if (equipAttr.length) box.addChild(new AttrList({ attrs: equipAttr, activeNum: equipAttr.length }));
    if (specialType && specialAttr.length) {
      const serves = hero !== undefined && HeroData.getHeroJobByCardId(hero.cardId) === specialType;
      const title = L.getLanFM(2021020, ItemData.getJobName(specialType));
      box.addChild(new AttrList({ title, attrs: specialAttr, activeNum: serves ? specialAttr.length : 0 }));
    }
    const suit = C.EquipSuitCfg[suitId];
    if (!suit) return;
    // The first piece alone adds nothing.
    const worn = hero ? HeroData.getSuitNum(hero, equipId) : 0;
    const name = suit.suitName ? L.getLan(suit.suitName) : `套装 ${suitId}`;
    const title = `${name} (${worn}/${suit.suitType})`;
    box.addChild(new AttrList({ title, attrs: suit.suitAttr, activeNum: Math.max(0, worn - 1) }));
  }

  /** The last of them is the one that leads on. */
  private offerBag({ equipId, sale }: Cfg<'EquipCfg'>): void {
    const sells = sale.length > 0;
    const composes = C.EquipSmeltCfg[equipId] !== undefined;
    const sell = () => openView(EEvent.ItemSellTips, { attr: RoleAttrEnum.Equip, id: equipId });
    const compose = () => openView(EEvent.Equip_ComposeMain, { equipId });
    if (sells) this.offer(composes ? this.btn_1 : this.btn_3, L.getLan(2021008), () => this.leave(sell));
    if (composes) this.offer(sells ? this.btn_2 : this.btn_3, L.getLan(2021007), () => this.leave(compose));
  }

  private leave(go: () => void): void {
    go();
    ViewMgr.history(this);
  }

  /** For the guide. */
  get btn3Node(): Node {
    return this.btn_3;
  }
}
