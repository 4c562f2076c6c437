import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { GearPicker } from '#app/view/equip/GearPicker';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { GItem } from '#formats/records';

export class ShenqiSelectView extends GearPicker<{ heroInfo: HeroInfo; churId: number }> {
  override $viewName = 'ShenqiSelectView';

  protected override get pieces(): GItem[] {
    return ItemData.getShenqi()
      .filter(({ churingaId }) => C.ChuringaCfg[churingaId]!.show && C.ChuringaCfg[churingaId]!.isShow)
      .map(({ churingaId: id, num }) => ({ attr: RoleAttrEnum.Shenqi, id, num }));
  }

  protected override openTips(churId: number): void {
    const { heroInfo } = this.data;
    R.notifyView(EEvent.ChurInfo, { itemData: { heroInfo, churId }, clkSource: SClkSource.ShenqiSelect });
  }
}
