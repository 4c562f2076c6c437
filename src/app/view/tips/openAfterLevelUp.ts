import { ChargeData } from '#app/data/ChargeData';
import { GroupGiftData } from '#app/data/GroupGiftData';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { isFirstChargeLevel } from '#app/manager/popup/firstCharge';
import { GROWTH_FUND_LIMIT } from '#app/manager/popup/levels';
import { RedPointModel } from '#app/model/RedPointModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import { PanelType } from '#enums/view';
import type { Rise } from './LevelRewardView';

/** Opens the follow-up pop-ups after the level-up window. */
export function openAfterLevelUp(rise: Rise): void {
  offerGroupGift(rise);
  offerFirstCharge(rise);
  announceFunction(rise);
  openSevenDays();
  if (!ports.guide.isForceGuide) ports.guide.checkGuideAfterViews();
  const totem = RewardShowData.newTotem.pop();
  if (totem) R.notifyView(EEvent.RewCallRareHero, { cardId: totem });
}

function offerGroupGift({ oldLevel, nowLevel }: Rise): void {
  const level = setting(Setting.GroupGiftLevel);
  if (!level || nowLevel < level || oldLevel > level || GroupGiftData.isGroupGift) return;
  if (!GameConst.isPay() || LocalSaveData.getDayLimit(GROWTH_FUND_LIMIT)) return;
  PopUpMgr.addPopPanel(PanelType.GrowthFund);
}

function offerFirstCharge({ nowLevel }: Rise): void {
  if (ChargeData.isShowFirstCharge || !isFirstChargeLevel(nowLevel)) return;
  if (RoleData.openDay <= setting(Setting.FirstChargeDays)) R.notifyView(EEvent.FirstChargeInfo);
}

/** Of several new functions, the notice shows the first one. */
function announceFunction({ oldLevel, nowLevel }: Rise): void {
  const opened = rowsOf(C.FunctionOpenCfg).find(({ showHerald, con }) => {
    const level = con[0]?.lv ?? 0;
    return showHerald && level > oldLevel && level <= nowLevel;
  });
  if (!opened) return;
  RedPointModel.LoadRedDotReq();
  const { name, funIcon, showHerald, funDes: funcDes } = opened;
  RewardShowData.newFunData = { name, funIcon, showHerald, funcDes };
  PopUpMgr.addPopPanel(PanelType.NewFunc);
}

function openSevenDays(): void {
  if (ports.guide.isReadyOrGuiding || RoleData.level !== setting(Setting.SevenLoginLevelAfterLevelUp)) return;
  if (FuncUtils.FuncOpen(EFuncType.SevenLogin) && SevenLoginData.canGetDay) R.notifyView(EEvent.SevenLoginViewOpen);
}
