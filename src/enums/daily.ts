import { BattleType } from './battle';
import { EFuncType } from './EFuncType';

export enum DailyType {
  Gold = 1,
  Upgrade = 2,
  Hero = 3,
  Ming = 4,
}

/** In tab order. */
export const DAILY_TYPES = [DailyType.Gold, DailyType.Upgrade, DailyType.Hero, DailyType.Ming] as const;

export const isDailyType = (type: number): type is DailyType => type in DailyType;

export const DAILY_BATTLE: Record<DailyType, BattleType> = {
  [DailyType.Gold]: BattleType.DAILY_GOLD_COPY,
  [DailyType.Upgrade]: BattleType.DAILY_UPGRADE_COPY,
  [DailyType.Hero]: BattleType.DAILY_HERO_COPY,
  [DailyType.Ming]: BattleType.DAILY_MING_COPY,
};

/** The key under which the server reports a type's red point. */
export const DAILY_FUNCTION: Record<DailyType, EFuncType> = {
  [DailyType.Gold]: EFuncType.Daily_gold,
  [DailyType.Upgrade]: EFuncType.Daily_upgrade,
  [DailyType.Hero]: EFuncType.Daily_hero,
  [DailyType.Ming]: EFuncType.Daily_ming,
};

/** Ids in the table of global settings. */
export enum DailySetting {
  FreeAttempts = 111101,
  AttemptPrice = 111103,
}
