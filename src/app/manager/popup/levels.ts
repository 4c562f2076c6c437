import { RewardShowData } from '#app/data/RewardShowData';
import { VipData } from '#app/data/VipData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

/** Queues the level-up pop-up, in place of one that still waits. Only a console command lowers a level. */
export function announceLevelUp(oldLevel: number, nowLevel: number): void {
  if (nowLevel <= oldLevel) return;
  if (!FuncUtils.FuncOpen(EFuncType.LevelReward) || ports.guide.isForceGuide) return;
  RewardShowData.levelUp = { isUp: true, oldLevel, nowLevel };
  PopUpMgr.addPopPanel(PanelType.LvUp);
}

export function PopLvUp(): boolean {
  const { levelUp } = RewardShowData;
  if (!levelUp) return false;
  const { oldLevel, nowLevel } = levelUp;
  R.notifyView(EEvent.LevelRewardView, { oldLevel, nowLevel });
  return true;
}

export function PopVipLevelUp(): boolean {
  const change = VipData.levelUpData;
  if (!change) return false;
  VipData.levelUpData = null;
  R.notifyView(EEvent.VipLevelUpOpen, change);
  return true;
}

/** Announces a newly opened function, but not during a forced guide. */
export function PopNewFunc(): boolean {
  if (ports.guide.isForceGuide) RewardShowData.newFunData = null;
  if (!RewardShowData.newFunData || !ViewMgr.isNoPopView) return false;
  R.notifyView(EEvent.FuncNoticeView, RewardShowData.newFunData);
  return true;
}

/** The day limit of the growth fund's pop-up: two levels in a row may ask for it. */
export const GROWTH_FUND_LIMIT = `Tips${EFuncType.GroupGift}`;

/** The offer waits until rewards are shown and guides have ended. */
export function PopGrowthFund(): boolean {
  if (ports.guide.isReadyOrGuiding || !ViewMgr.isNoPopView) return false;
  const isOpened = ports.activities.openFunction(EFuncType.GroupGift, { isSysPop: true });
  if (isOpened) LocalSaveData.setDayLimit(GROWTH_FUND_LIMIT);
  return isOpened;
}
