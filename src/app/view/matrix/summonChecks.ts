import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { canPay, exceedsCap, priceOf } from '#app/data/drawPrices';
import { checkHeroBagCapacity } from '#app/data/hero/room';
import { MatrixData } from '#app/data/MatrixData';
import { L } from '#core/config/L';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { SUMMON_PRICES, SummonHeroTimes, type SummonHeroType } from '#enums/summon';

const TEXT_CAP_REACHED = 1020021;
const TEXT_PAY_DIAMONDS = 1020023;
const TEXT_BUY_TICKETS = 1020024;
const TEXT_DO_NOT_ASK = 1130029;
const TEXT_CONFIRM = 3000301;

/** Checks the daily cap, the price and the hero bag, and shows the player what is missing. */
export function checkSummon(kind: SummonHeroType, count: number): boolean {
  if (exceedsCap(MatrixData.todayCount(kind), count)) {
    MsgTips.tipsError2Tag(TEXT_CAP_REACHED);
    return false;
  }
  const isFree = count === SummonHeroTimes.ONCE && MatrixData.freeCount(kind) > 0;
  if (!isFree && !canPay(priceOf(SUMMON_PRICES[kind], count), TipsType.TIPS)) return false;
  return !checkHeroBagCapacity(count);
}

export function askToPayDiamonds(confirmHandler: () => void): void {
  askToConfirm(TEXT_PAY_DIAMONDS, confirmHandler, {
    ...checkBox(TEXT_DO_NOT_ASK, on => (MatrixData.NoDiaTips = on), MatrixData.NoDiaTips),
    confirmText: L.getLan(TEXT_CONFIRM),
    cancelText: L.getLan(TEXT_BUY_TICKETS),
    cancelHandler: () => ShopCtrl.OpenShop(EFuncType.SuperShop),
  });
}
