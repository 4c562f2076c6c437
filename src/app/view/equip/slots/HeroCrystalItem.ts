import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { checkCrystalRed } from '#app/data/hero/redPoints';
import { RoleData } from '#app/data/RoleData';
import { CrystalModel } from '#app/model/CrystalModel';
import { effectOn, flash } from '#app/view/equip/comp/effects';
import { alog } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import type { Skeleton } from '#engine';
import { CClkSource } from '#enums/CrystalEnums';
import { EEvent } from '#enums/event/EEvent';
import { CRYSTAL_LEVEL } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { GearSlot } from './GearSlot';

export interface HeroCrystalItem extends Nodes<'hero/HeroCrystalItem'> {}

/** The crystal slot. A tap opens the crystal of a hero who has the level for it. */
export class HeroCrystalItem extends GearSlot {
  clkSource = CClkSource.Hero;
  private heroInfo: HeroInfo | null = null;
  /** The heroes whose crystals this slot has asked to open. */
  private readonly opening = new Set<number>();
  private glow: Skeleton | null = null;

  protected override onCreate(): void {
    super.onCreate();
    this.onNoReply(ProtoDef.onHeroCristaUp, () => this.opening.clear());
  }

  setData(heroInfo: HeroInfo, ownerId: number): void {
    this.heroInfo = heroInfo;
    const canOpen = checkCrystalRed(heroInfo) && ownerId === RoleData.rid;
    this.showPiece(RoleAttrEnum.Crystal, heroInfo.crisId);
    this.showMarks(false, canOpen);
    this.img_lock.visible = !heroInfo.crisId;
    this.box_glow.visible = canOpen;
    if (canOpen) this.glow ??= effectOn(this.box_glow, 'LightEff').play('2', true);
  }

  protected override onTap(): void {
    const { heroInfo, clkSource } = this;
    if (!heroInfo) return;
    if (heroInfo.crisId) R.notifyView(EEvent.CrystalTips, { heroInfo, clkSource });
    else if (clkSource === CClkSource.Common) alog('未开启神器');
    else if (heroInfo.level < CRYSTAL_LEVEL) MsgTips.tipsError(`英雄达到${CRYSTAL_LEVEL}级开启水晶`);
    else {
      this.opening.add(heroInfo.id);
      CrystalModel.HeroCristaUpReq(heroInfo.id, false);
    }
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Equip_CrystalUpgradeSucc]: ({ heroCode }) => {
        if (!this.opening.delete(heroCode)) return;
        MsgTips.tipsInfo('成功开启水晶');
        if (heroCode === this.heroInfo?.id) flash(this);
      },
    };
  }
}
