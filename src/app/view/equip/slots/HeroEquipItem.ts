import type { HeroInfo } from '#app/data/HeroData';
import { getEquipSpiritLv2 } from '#app/data/hero/worn';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { GearSlot } from './GearSlot';

export interface HeroEquipItem extends Nodes<'hero/HeroEquipItem'> {}

interface EquipSlotData {
  heroInfo?: HeroInfo;
  part: number;
  /** 0 for an empty part. */
  equipId: number;
  num?: number;
  showRed?: boolean;
  showAdd?: boolean;
  /** 1 on another player's hero. */
  type?: number;
  /** The casting level to show in place of the hero's. */
  spiritLv?: number;
}

const OUTLINES = ['equip_attack.png', 'equip_armor.png', 'equip_shoes.png', 'equip_necklace.png'];

/** The slot of one equipment part. */
export class HeroEquipItem extends GearSlot {
  clkSource = EClkSource.Hero;
  private data: EquipSlotData | null = null;

  setData(data: EquipSlotData): void {
    this.data = data;
    const { heroInfo, part, equipId, num, showAdd = false, showRed = false, spiritLv } = data;
    this.showPiece(RoleAttrEnum.Equip, equipId, OUTLINES[part - 1], num);
    this.showMarks(showAdd, showRed);
    const casting = spiritLv || (heroInfo ? getEquipSpiritLv2(heroInfo, part) : 0);
    this.img_spirit.visible = casting > 0;
    this.lbl_spirit.text = casting;
  }

  protected override onTap(): void {
    if (!this.data) return;
    const { heroInfo, equipId, part, type } = this.data;
    const { clkSource } = this;
    const tips = type === 1 ? EEvent.EquipInfo2 : EEvent.EquipInfo;
    if (equipId) R.notifyView(tips, { itemData: { heroInfo, equipId, part }, clkSource });
    else if (clkSource === EClkSource.Common || !heroInfo) alog('未穿戴装备');
    else R.notifyView(EEvent.HeroEquipSelect, { heroInfo, equipId, part });
  }
}
