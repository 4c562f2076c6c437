import { BootCampData } from '#app/data/BootCampData';
import { ChargeData } from '#app/data/ChargeData';
import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { FundData } from '#app/data/FundData';
import { QiriData } from '#app/data/QiriData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { EFuncType as F } from '#enums/EFuncType';

/** What a function's button needs besides the function itself. */
const NEEDS: Partial<Record<F, () => unknown>> = {
  [F.TriggerGift]: () => TriggerGiftData.showGifts().length,
  [F.InvateShare]: () => GameConst.isShare(),
  [F.SevenLogin]: () => !SevenLoginData.getIsGetAll(),
  [F.Fund]: () => FundData.FundOpen(),
  [F.BootCamp]: () => !BootCampData.checkAllFinish(),
  [F.QiriTarget]: () => FuncUtils.FuncOpen(F.QiriTarget) && QiriData.checkInTime(),
  [F.DarkWalk]: () => FuncUtils.FuncOpen(F.DarkWalk) && DarkWalkerData.isOpen(),
  [F.Vip_Act]: () => RoleData.openDay <= (C.VipActCfg[1]?.nummin ?? 0) && !RoleData.recVipExp,
};

/** Says whether a function shows as a button or as a tab. */
export class FunctionOpen {
  /** Adds a feature's own condition. Call it in the `register` of its model. */
  static addTest(id: F, isOpen: () => boolean): void {
    NEEDS[id] = isOpen;
  }

  static checkFuncIsOpen(id: number, showTip = false): boolean {
    if (ChargeData.chargeFunc.includes(id) && !GameConst.isPay()) return false;
    if (!FuncUtils.FuncBtnShow(id, showTip)) return false;
    const need = NEEDS[id as F];
    return !need || Boolean(need());
  }
}
