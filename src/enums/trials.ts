/** The super trial, the camp trial, the camp relics and their challenge. */
import { FormationType } from './formation';

export const ROADS = [1, 2, 3] as const;
/** A road's check has the id `ROAD_ID_STEP * road + number` in `TrialOneCfg`. */
export const ROAD_ID_STEP = 1000;
export const DAILY_ROAD_FIGHTS = 20;

/** The camp trial's formations, by camp index. */
export const CAMP_FORMATIONS: readonly FormationType[] = [
  FormationType.TEAM_COPY_SL_ATK,
  FormationType.TEAM_COPY_BA_ATK,
  FormationType.TEAM_COPY_DI_ATK,
  FormationType.TEAM_COPY_HY_ATK,
  FormationType.TEAM_COPY_GM_ATK,
  FormationType.TEAM_COPY_AY_ATK,
];
export const CAMP_CHECKS = 15;

export const relicFormation = (camp: number): FormationType => 160 + camp;

/** Monday is 1. */
export const WEEKDAYS = [1, 2, 3, 4, 5, 6, 7] as const;
/** The goods of the privilege mall that allow more purchases of relic fights. */
export const RELIC_PRIVILEGE = 1001;

export enum Week {
  This = 0,
  Next = 1,
}

export enum MilestoneState {
  None = 0,
  Reached = 1,
  Claimed = 2,
}

export enum CampCheckState {
  Locked = 0,
  Open = 1,
  Sweepable = 2,
  /** Never sent: the client gives it to checks that the server leaves out. */
  Cleared = 3,
}

export enum RelicLevelState {
  Cleared = 0,
  Open = 1,
  Sweepable = 2,
  /** Never sent: the client gives it to levels that the server leaves out. */
  Locked = 3,
}

/** Rows of `GlobalCfg`. */
export enum TrialSetting {
  SweepTicketsToBuy = 116105,
  RelicRefund = 220001,
  RelicFreeFights = 220101,
  RelicFightsToBuyWithPrivilege = 220102,
  RelicFightPrice = 220103,
  RelicFightsToBuy = 220104,
}
