import { ChargeData } from '#app/data/ChargeData';
import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { setting, settingList } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { OfferSetting } from '#enums/offers';
import { PanelType } from '#enums/view';
import { FunctionOpen } from '../activity/FunctionOpen';
import { PopUpMgr } from '../PopUpMgr';

const isDueToday = (): boolean => ChargeData.isFirstCharge && !LocalSaveData.getDayLimit(EFuncType.FirstCharge);

/** Whether the first charge opens by itself for a player of this level. */
export function isFirstChargeLevel(level: number): boolean {
  const [from = 0, to = 0] = settingList(OfferSetting.FirstChargeLevels);
  return level >= from && level <= to;
}

/** Queues the first charge if it is due. The prompt of the full idle store waits for it. */
export function decideFirstChargePopUp(): void {
  const mayShow = GameConst.isPay() && ChargeData.isFirstInit && !ChargeData.isShowFirstCharge;
  if (mayShow && isDueToday() && isFirstChargeLevel(RoleData.level)) {
    ChargeData.doOpenFisCharge = true;
    PopUpMgr.addPopPanel(PanelType.ShowFstCharge);
  }
  if (!ChargeData.doOpenFisCharge) {
    HangUpData.isLimitByFirstCharge = false;
    R.notifyView(EEvent.onPropertyUpdate, {});
  }
  R.notifyView(EEvent.CheckHangUpReward);
}

export function PopFstCharge(): boolean {
  if (ports.guide.isReadyOrGuiding || !ViewMgr.isNoPopView || !isDueToday()) return false;
  const hasLevel = RoleData.level >= setting(OfferSetting.FirstChargeLevels);
  if (hasLevel) ChargeData.isShowFirstCharge = true;
  if (!hasLevel || !FunctionOpen.checkFuncIsOpen(EFuncType.FirstCharge)) {
    ChargeData.doOpenFisCharge = false;
    HangUpData.isLimitByFirstCharge = false;
    return false;
  }
  R.notifyView(EEvent.FirstChargeView);
  return true;
}
