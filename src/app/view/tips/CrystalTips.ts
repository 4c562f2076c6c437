import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { attrLines } from '#app/utils/attrText';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { CClkSource } from '#enums/CrystalEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { TipsCard } from './TipsCard';

export interface CrystalTips extends Nodes<'tips/CrystalTips'> {}

/** The details of a hero's crystal. On the hero's own slot they lead to its re-roll and its upgrade. */
export class CrystalTips extends TipsCard<{ heroInfo: HeroInfo; clkSource: CClkSource }> {
  override $viewName = 'CrystalTips';

  protected override onCreate(): void {
    super.onCreate();
    const { heroInfo, clkSource } = this.data;
    const row = C.CrisCfg[heroInfo.crisId];
    this.showItem(RoleAttrEnum.Crystal, heroInfo.crisId, row?.crisName, row?.quality);
    this.lbl_num.text = '水晶';
    this.lbl_attrs.text = attrLines(C.AttrCrisCfg[heroInfo.crisAttrId]?.crisAttr);
    this.box_info.visible = this.lbl_attrs.text !== '';
    if (row && clkSource === CClkSource.Hero) {
      const isAtTop = row.lv >= ItemData.getCrystalMaxLevel() || !row.cost.length || !row.lockCost.length;
      const onChange = () => R.notifyView(EEvent.Equip_CrystalChange, { heroInfo });
      const onUpgrade = () => R.notifyView(EEvent.Equip_CrystalUpgrade, { heroInfo });
      this.offer(this.btn_1, '转换', () => this.leave(onChange));
      if (!isAtTop) this.offer(this.btn_2, '强化', () => this.leave(onUpgrade));
    }
    this.fitButtons();
    this.closeWhenDone(ProtoDef.onHeroWear, ProtoDef.onHeroTakeOff);
  }
}
