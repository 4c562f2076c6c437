import { ChargeData } from '#app/data/ChargeData';
import { HangUpData } from '#app/data/HangUpData';
import { ChargeModel } from '#app/model/ChargeModel';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { FirstChargeDay } from './FirstChargeRewardItem';

export interface FirstChargeView extends Nodes<'firstCharge/FirstChargeView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateMBtnEff]: { funType: EFuncType };
  }
}

interface FirstChargeData {
  /** 1 shows the second tier, and returns to it at each update. Otherwise the player's choice stays. */
  chargeType?: number;
}

const TEXT_TOTAL = 1801004;
/** The endings of each tier's pictures. */
const PICTURE_SUFFIXES = ['', '_100'];

const canClaim = (tier: number): boolean => ChargeData.canClaimTier(C.TotalChargeCfg[tier + 1]?.charge ?? -1);

/** The rewards for the first purchases: two tiers of three days each. */
export class FirstChargeView extends AView<FirstChargeData | undefined> {
  /** The tier shown, from 0; null until the first refresh. */
  private chargeType: number | null = null;

  protected override onCreate(): void {
    ChargeModel.FirstChargeInfoReq();
    LocalSaveData.setDayLimit(EFuncType.FirstCharge);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.FirstCharge, isAll: false });
    this.btn_tier0.on('click', this, () => this.updataList(0));
    this.btn_tier1.on('click', this, () => this.updataList(1));
    this.btn_charge.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.Charge));
    this.btn_close.on('click', this, this.close);
    this.showTier(this.tier);
  }

  override onRefresh(): void {
    ChargeModel.FirstChargeInfoReq();
  }

  protected override doDestroy(): void {
    HangUpData.isLimitByFirstCharge = false;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ChargeInfo, EEvent.ChargeInfoUpd, ItemModel.ItemChange];
  }

  override handleMessage(): void {
    if (ChargeData.isFirstCharge) {
      this.updataList(this.tier);
      return;
    }
    // The activity window stays open for its other tabs.
    if (!this.tabView) this.close();
    R.notifyView(EEvent.UpdateActivityMainTab);
  }

  private get tier(): number {
    return this.viewInfo?.data?.chargeType || (this.chargeType ?? preferredTier());
  }

  private showTier(tier: number): void {
    this.img_top.src = PathMgr.getAImages(`activity/activityBg/activityBg_bg11${PICTURE_SUFFIXES[tier]}.png`);
    this.img_bottom.src = PathMgr.getAImages(`activity/activityBg/activityBg_bg11_b${PICTURE_SUFFIXES[tier]}.png`);
    this.img_on0.visible = tier === 0;
    this.img_on1.visible = tier === 1;
  }

  private updataList(tier: number): void {
    this.chargeType = tier;
    const row = C.TotalChargeCfg[tier + 1];
    const days = row ? [row.oneReward, row.twoReward, row.thirdReward] : [];
    this.list.update(days.map((rewards, i): FirstChargeDay => ({ rewards, day: i + 1, charge: row!.charge })));
    this.showTier(tier);
    this.img_red0.visible = canClaim(0);
    this.img_red1.visible = canClaim(1);
    if (ChargeData.chargeNum >= 0) this.lbl_total.text = `${L.getLan(TEXT_TOTAL)}:${ChargeData.chargeNum}元`;
    R.notifyView(EEvent.UpdateMBtnEff, { funType: EFuncType.FirstCharge });
  }
}

/** The first tier with a reward to claim; else the one that the player works towards. */
function preferredTier(): number {
  if (canClaim(0)) return 0;
  return canClaim(1) || ChargeData.chargeNum > 0 ? 1 : 0;
}
