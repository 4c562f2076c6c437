import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Nodes } from '#generated/nodes';
import { AttrList } from './AttrList';
import { TipsCard } from './TipsCard';

export interface ShenqiTips extends Nodes<'tips/ChurTips'> {}

export interface ShenqiTipsData {
  itemData: { churId: number; code?: number; heroInfo?: HeroInfo };
  clkSource?: SClkSource;
  param?: object;
}

/** Tells of an artifact: what it strengthens, and which camp it serves best. */
export class ShenqiTips extends TipsCard<ShenqiTipsData> {
  override $viewName = 'ShenqiTips';

  protected override onCreate(): void {
    super.onCreate();
    const { itemData, clkSource } = this.viewInfo!.data!;
    const { churId, heroInfo } = itemData;
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(RoleAttrEnum.Shenqi, churId, 0);
    this.lbl_num.text = L.getLan(4000004);
    this.fitButtons();
    const row = C.ChuringaCfg[churId];
    if (!row) return;
    const { churName, quality, churAttr, spechurType, spechurAttr, getPath } = row;
    this.showName(churName ? L.getLan(churName) : `${churId}`, ItemData.getColorByQua(quality, true));
    if (churAttr.length) this.m_pExtraBox.addChild(new AttrList({ attrs: churAttr, activeNum: churAttr.length }));
    if (spechurType && spechurAttr.length) {
      const serves = heroInfo !== undefined && HeroData.getHeroTeamByCardId(heroInfo.cardId) === spechurType;
      const title = L.getLanFM(2021020, ItemData.getTeamName(spechurType));
      const activeNum = serves ? spechurAttr.length : 0;
      this.m_pExtraBox.addChild(new AttrList({ title, attrs: spechurAttr, activeNum }));
    }
    if (this.addPaths(getPath) && clkSource === SClkSource.Bag) this.unfold(this.m_pPathComp);
  }
}
