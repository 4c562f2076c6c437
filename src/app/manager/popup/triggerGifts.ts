import { askToConfirm } from '#app/components/pop/askToConfirm';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { OfferSetting, TriggerGType } from '#enums/offers';

const TEXT_GROW_GIFT = 1805010;
const TEXT_LOOK = 1898003;

/** A new gift; or, once after the login, the time gifts. */
export function PopTriggerGift(): boolean {
  if (ports.guide.isReadyOrGuiding) return false;
  if (!FuncUtils.FuncOpen(EFuncType.TriggerGift)) return false;
  const gift = TriggerGiftData.getNewGift();
  const isLoginPopUp = !gift && !TriggerGiftData.isFirstPop && TriggerGiftData.isHTimeGift();
  TriggerGiftData.isFirstPop = true;
  if (gift) showNewGift(gift.id);
  if (isLoginPopUp) {
    R.notifyView(EEvent.TriggerGiftMain, { isSysPop: true });
    TriggerGiftData.saveTimeLocal();
  }
  return gift !== undefined || isLoginPopUp;
}

/** A grow gift asks first. */
function showNewGift(id: number): void {
  const open = () => R.notifyView(EEvent.TriggerGiftMain, { isSysPop: true, defaultId: id });
  const row = C.SparkGiftCfg[id];
  if (row?.type !== TriggerGType.Grow) {
    open();
    return;
  }
  const left = Math.max(0, setting(OfferSetting.MaxGrowGifts) - TriggerGiftData.triggerNum);
  askToConfirm(L.getLanFM(TEXT_GROW_GIFT, row.star, left), open, {
    confirmText: L.getLan(TEXT_LOOK),
    confirmState: ButtonState.BlueSmall,
  });
}
