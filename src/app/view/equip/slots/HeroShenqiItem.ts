import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Nodes } from '#generated/nodes';
import { GearSlot } from './GearSlot';

export interface HeroShenqiItem extends Nodes<'hero/HeroShenqiItem'> {}

/** The artifact slot. */
export class HeroShenqiItem extends GearSlot {
  clkSource = SClkSource.Hero;
  private heroInfo: HeroInfo | null = null;

  /** `type` is 1 on another player's hero. */
  setData(heroInfo: HeroInfo, showAdd = true, type = 0): void {
    this.heroInfo = heroInfo;
    const shown = C.ChuringaCfg[heroInfo.churingaId]?.show ? heroInfo.churingaId : 0;
    this.showPiece(RoleAttrEnum.Shenqi, shown, 'equip_shenqi.png');
    const isOwn = type === 0;
    if (shown) this.showMarks(false, isOwn && ItemData.checkBatterShenqi(shown));
    else this.showMarks(isOwn && showAdd, isOwn && showAdd && ItemData.getShenqi().length > 0);
  }

  protected override onTap(): void {
    const { heroInfo, clkSource } = this;
    if (!heroInfo) return;
    const { churingaId: churId } = heroInfo;
    const row = C.ChuringaCfg[churId];
    if (churId) {
      if (row?.show && row.isShow) R.notifyView(EEvent.ChurInfo, { itemData: { heroInfo, churId }, clkSource });
    } else if (clkSource === SClkSource.Common) alog('未穿戴神器');
    else R.notifyView(EEvent.Equip_ShenqiSelect, { heroInfo, churId });
  }
}
