import { ChargeData } from '#app/data/ChargeData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import type { EFuncType } from '#enums/EFuncType';

const tests = new Map<number, () => boolean>();

/** Says whether a function shows as a button or as a tab. */
export class FunctionOpen {
  /** Adds what a function needs besides itself. Call it in the `register` of the feature's model. */
  static addTest(id: EFuncType, isOpen: () => boolean): void {
    tests.set(id, isOpen);
  }

  static checkFuncIsOpen(id: number, showTip = false): boolean {
    if (ChargeData.chargeFunc.includes(id) && !GameConst.isPay()) return false;
    return FuncUtils.FuncBtnShow(id, showTip) && (tests.get(id)?.() ?? true);
  }
}
