import { diamonds } from '#app/data/item/diamonds';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { Derived } from '#core/config/Derived';
import { groupInto } from '#core/config/grouping';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { DAILY_BATTLE, DAILY_FUNCTION, DAILY_TYPES, DailySetting, DailyType, isDailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg, GItem } from '#formats/records';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

export type DailyInfo = Reply<ProtoDef.onDailyInfoReq>;

/** The rows of each type, sorted by the role level that opens them. */
const mapConfig = new Derived('DailyCfg', rows =>
  groupInto(rows, 'type', levels => levels.sort((a, b) => a.levelLock - b.levelLock)),
);

/** State and rules of the daily dungeons. A missing record counts as no attempts and nothing beaten. */
export class DailyData {
  /** The server's last record of each type. */
  static data_1: DailyInfo | null = null;
  static data_2: DailyInfo | null = null;
  static data_3: DailyInfo | null = null;
  static data_4: DailyInfo | null = null;
  /** The level last fought or swept, for the result screen's "next fight". */
  static fightTid = 0;
  /** Set by `RedPointData`: the server's own flag counts until a record arrives. */
  static isUsePush = false;

  static readonly clear = fresh(DailyData);

  static setData(info: DailyInfo): void {
    DailyData.isUsePush = false;
    if (isDailyType(info.type)) DailyData[`data_${info.type}`] = info;
  }

  static getData(type: DailyType): DailyInfo | null {
    return DailyData[`data_${type}`];
  }

  static getDataByBattleType(battleType: number): DailyInfo | null {
    const type = DAILY_TYPES.find(type => DAILY_BATTLE[type] === battleType);
    return type ? DailyData.getData(type) : null;
  }

  // --- Levels ------------------------------------------------------------------------------

  static getLevels(type: DailyType): readonly Cfg<'DailyCfg'>[] {
    return mapConfig.value[type] ?? [];
  }

  /** 0 for a type without a first level: it never opens. */
  static getOpenLevel(type: DailyType): number {
    return ConfigUtils.getDailyByTypeLv(type, 1)?.levelLock ?? 0;
  }

  static checkOpenLevel(type: DailyType): boolean {
    const openLevel = DailyData.getOpenLevel(type);
    return openLevel > 0 && RoleData.level >= openLevel;
  }

  /** The highest level that the player may fight. */
  static getMaxLevel(type: DailyType): Cfg<'DailyCfg'> | null {
    return DailyData.getLevels(type).findLast(row => row.levelLock <= RoleData.level) ?? null;
  }

  static checkKill(type: DailyType, id: number): boolean {
    return DailyData.getData(type)?.killTid.includes(id) ?? false;
  }

  // --- Attempts ----------------------------------------------------------------------------

  /** Free attempts left today. */
  static getTodayTimes(type: DailyType): number {
    return DailyData.getData(type)?.num ?? 0;
  }

  static getTodayTimesByBattleType(battleType: number): number {
    return DailyData.getDataByBattleType(battleType)?.num ?? 0;
  }

  /** Attempts that can still be bought today. */
  static getBuyTimes(type: DailyType): number {
    return DailyData.getData(type)?.buyNum ?? 0;
  }

  static get freeLimit(): number {
    return setting(DailySetting.FreeAttempts) || 2;
  }

  static get buyLimit(): number {
    return C.VIPCfg[RoleData.vipLv]?.dailyDun ?? 0;
  }

  static get attemptCost(): GItem {
    return diamonds(setting(DailySetting.AttemptPrice) || 50);
  }

  /** The next VIP level that may buy more attempts than the player's. */
  static get nextVip(): { level: number; buyLimit: number } | null {
    const level = Object.keys(C.VIPCfg)
      .map(Number)
      .find(level => level > RoleData.vipLv && C.VIPCfg[level]!.dailyDun > DailyData.buyLimit);
    return level ? { level, buyLimit: C.VIPCfg[level]!.dailyDun } : null;
  }

  // --- Red point ---------------------------------------------------------------------------

  static initRedPoint(): void {
    RedPointData.register(EFuncType.Daily, DailyData, DailyData.checkBuildShowRed);
  }

  /** Until all four records have arrived, the server's flags from the login decide. */
  static checkBuildShowRed(): boolean {
    const openTypes = DAILY_TYPES.filter(DailyData.checkOpenLevel);
    if (DAILY_TYPES.every(DailyData.getData)) return openTypes.some(type => DailyData.getTodayTimes(type) > 0);
    return openTypes.some(type => RedPointData.getLoginRedDot(DAILY_FUNCTION[type]));
  }

  /** Runs after each red point message of the server. */
  static checkRoleUpgradeShowRed(): void {
    const types = [DailyType.Hero, DailyType.Upgrade, DailyType.Gold];
    if (types.some(type => DailyData.getOpenLevel(type) <= RoleData.level)) RedPointMgr.updateRedPoint(EFuncType.Daily);
  }
}
