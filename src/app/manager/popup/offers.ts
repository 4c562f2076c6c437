import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { L } from '#app/config/L';
import { RoleData } from '#app/data/RoleData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { askFeature, callFeature, tellFeature } from '#core/features';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

/** Settings: from which level the first purchase is offered, and above which the seven days. */
const FIRST_CHARGE_LEVEL = 180103;
const SEVEN_DAYS_LEVEL = 350001;
/** How often heroes can bring a gift. */
const MOST_GIFTS = 180404;

const isGuideBusy = (): boolean => ports.guide.isGuiding || ports.guide.isReadyGuide;
const isBusy = (): boolean => isGuideBusy() || !ViewMgr.isNoPopView;
/** The day's first time for a function that the player has. */
const isNewToday = (func: EFuncType): boolean => !LocalSaveData.getDayLimit(func);

PopUpMgr.register(PanelType.ShowFstCharge, () => {
  if (isBusy() || !askFeature('ChargeData.isFirstCharge') || !isNewToday(EFuncType.FirstCharge)) return false;
  const isGrown = RoleData.level >= (ConfigUtils.getGlobalInt(FIRST_CHARGE_LEVEL) ?? 0);
  if (isGrown) tellFeature('ChargeData.isShowFirstCharge', true);
  if (!isGrown || !FuncUtils.FuncOpen(EFuncType.FirstCharge)) {
    tellFeature('ChargeData.doOpenFisCharge', false);
    return false;
  }
  R.notifyView(EEvent.FirstChargeView);
  return true;
});

PopUpMgr.register(PanelType.SevenLogin, () => {
  if (isBusy() || !isNewToday(EFuncType.SevenLogin)) return false;
  const isGrown = RoleData.level > (ConfigUtils.getGlobalInt(SEVEN_DAYS_LEVEL) ?? 0);
  if (!isGrown || !FuncUtils.FuncOpen(EFuncType.SevenLogin)) return false;
  tellFeature('SevenLoginData.popPanel', true);
  R.notifyView(EEvent.SevenLoginViewOpen);
  return true;
});

// --- Gifts that something the player did brings ----------------------------------------------

/** Its id is the key of its `SparkGiftCfg` row. */
interface Gift {
  id: number;
}
/** The type of a gift for a hero that has gained a star: the player is asked before it opens. */
const GROWN = 1;

PopUpMgr.register(PanelType.TriggerGift, () => {
  if (isGuideBusy() || !FuncUtils.FuncOpen(EFuncType.TriggerGift) || ViewMgr.isHaveView('CallHeroReward')) return false;
  const gift = askFeature<Gift | null>('TriggerGiftData.getNewGift');
  if (gift) {
    const row = C.SparkGiftCfg[gift.id];
    if (row?.type === GROWN) askAbout(gift, row.star);
    else openGift(gift);
    tellFeature('TriggerGiftData.isFirstPop', true);
    return true;
  }
  if (askFeature('TriggerGiftData.isFirstPop')) return false;
  if (!askFeature('TriggerGiftData.isHTimeGift')) {
    tellFeature('TriggerGiftData.isFirstPop', true);
    return false;
  }
  R.notifyView(EEvent.TriggerGiftMain, { isSysPop: true });
  callFeature('TriggerGiftData.saveTimeLocal');
  return true;
});

const openGift = ({ id }: Gift): void => R.notifyView(EEvent.TriggerGiftMain, { isSysPop: true, defaultId: id });

function askAbout(gift: Gift, star: number): void {
  const used = askFeature<number>('TriggerGiftData.triggerNum') ?? 0;
  const left = Math.max(0, (ConfigUtils.getGlobalInt(MOST_GIFTS) ?? 0) - used);
  R.notifyView(EEvent.Tips, {
    state: 'twoBtn',
    content: L.getLanFM(1805010, star, left),
    confirmText: L.getLan(1898003),
    confirmState: ButtonState.BlueSmall,
    confirmHandler: () => openGift(gift),
  });
}
