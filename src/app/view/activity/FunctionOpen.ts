import { C } from '#app/config/C';
import { ChargeData } from '#app/data/ChargeData';
import { FundData } from '#app/data/FundData';
import { RoleData } from '#app/data/RoleData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { askFeature } from '#core/features';
import { EFuncType as F } from '#enums/EFuncType';

/** What a function's button needs besides the function itself. */
const NEEDS: Partial<Record<F, () => unknown>> = {
  [F.TriggerGift]: () => TriggerGiftData.showGifts().length,
  [F.InvateShare]: () => GameConst.isShare(),
  [F.SevenLogin]: () => !askFeature('SevenLoginData.getIsGetAll'),
  [F.Fund]: () => FundData.FundOpen(),
  [F.BootCamp]: () => !askFeature('BootCampData.checkAllFinish'),
  [F.QiriTarget]: () => FuncUtils.FuncOpen(F.QiriTarget) && askFeature('QiriData.checkInTime'),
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
