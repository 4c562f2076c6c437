import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { arrayToMap } from '#core/config/grouping';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EFundListType, OfferSetting } from '#enums/offers';
import type { ProtoDef } from '#enums/ProtoDef';
import { DAY } from '#enums/time';
import type { Reply } from '#formats/messages';
import type { LimitedFundsInfo } from '#formats/messages/offers';
import type { Cfg } from '#formats/records';
import type { Condition } from '#formats/records/forms';
import { RedPointData } from './RedPointData';
import { TeamCopyData } from './TeamCopyData';

/** A day of a tier, as a list shows it. */
export interface FundDay {
  config: Cfg<'LimitedRewardCfg'>;
  type: EFundListType;
}

/** `team` asks for a team of the team dungeon, `recharge` for a total paid. */
type FundCondition = Condition & { team?: number; recharge?: number };

const daysOf = (type: number): Cfg<'LimitedRewardCfg'>[] => rowsOf(C.LimitedRewardCfg).filter(row => row.type === type);

/** The limited funds. A tier is named by the `type` of its row. */
export class FundData {
  /** The bought tiers. */
  static IFundInfoDic: Record<number, LimitedFundsInfo | undefined> = {};
  static IFundStartTime = 0;
  static IRechargeRMB = 0;
  static isUsePush = false;
  /** A tier's red-point key is this plus its `type`. */
  static readonly ITabRedKey = 7_000_000;

  static readonly clear = fresh(FundData);

  /** It needs the tables, so it runs at each login. */
  static init(): void {
    RedPointData.register(EFuncType.Fund, FundData, FundData.checkFundRedPoint);
    for (const { type } of rowsOf(C.LimitedRechargeCfg))
      RedPointData.register(FundData.getRedKey(type), FundData, FundData.checkFundTabRedPoint, [type]);
  }

  static setFundInfos({ infos, startTime, rmb }: Reply<ProtoDef.LimitedFundsInfoReq>): void {
    FundData.IFundInfoDic = arrayToMap(infos, 'type');
    FundData.IFundStartTime = startTime;
    FundData.IRechargeRMB = rmb;
  }

  /** Notes a claimed day. False if that changes nothing. */
  static updateReceive(type: number, day: number): boolean {
    const tier = FundData.getFundData(type);
    if (!tier || FundData.getDayIsGet(type, day)) return false;
    tier.dayReward = [...(tier.dayReward ?? []), day];
    return true;
  }

  static get rechargeRMB(): number {
    return FundData.IRechargeRMB;
  }

  /** The end of the sale, in seconds. */
  static get fundEndTime(): number {
    return FundData.IFundStartTime + DAY * setting(OfferSetting.FundSaleDays);
  }

  static FundIsOverTime(): boolean {
    return FundData.fundEndTime <= TimeUtils.getServerTime();
  }

  // --- One tier ----------------------------------------------------------------------------

  static getFundData(type: number): LimitedFundsInfo | null {
    return FundData.IFundInfoDic[type] ?? null;
  }

  static getTypeIsBuy(type: number): boolean {
    return FundData.getFundData(type) !== null;
  }

  static getDayIsGet(type: number, day: number): boolean {
    return FundData.getFundData(type)?.dayReward?.includes(day) ?? false;
  }

  static getDayCanGet(type: number, day: number): boolean {
    return (FundData.getFundData(type)?.day ?? 0) >= day && !FundData.getDayIsGet(type, day);
  }

  static getCanGetDayList(type: number): number[] {
    return daysOf(type)
      .map(({ days }) => days)
      .filter(day => FundData.getDayCanGet(type, day));
  }

  /** The earliest day that can be claimed. */
  static getCanGetDay(type: number): number | undefined {
    return FundData.getCanGetDayList(type)[0];
  }

  static getAllDayIsGet(type: number): boolean {
    return daysOf(type).every(({ days }) => FundData.getDayIsGet(type, days));
  }

  /** The row to scroll to: the day to claim, else the last one claimed. */
  static getTypeRewIndex(type: number): number {
    const days = daysOf(type).map(row => row.days);
    const due = days.findIndex(day => FundData.getDayCanGet(type, day));
    const lastClaimed = days.findLastIndex(day => FundData.getDayIsGet(type, day));
    return due >= 0 ? due : Math.max(0, lastClaimed);
  }

  static getCfgListByType(type: number, listType: EFundListType): FundDay[] {
    return daysOf(type)
      .filter(({ isShow }) => isShow || listType !== EFundListType.ShowRewards)
      .map(config => ({ config, type: listType }));
  }

  // --- The open tiers ----------------------------------------------------------------------

  /** One condition is enough. */
  static checkFundTab(con: readonly FundCondition[] | null): boolean {
    return !con?.length || con.some(FundData.checkCondition);
  }

  static checkCondition(condition: FundCondition): boolean {
    if (condition.team && !TeamCopyData.isInTeam) return false;
    return FundData.rechargeRMB >= (condition.recharge ?? 0) && FuncUtils.checkCondiList([condition]);
  }

  /** A bought tier stays open whatever its conditions say: the player has paid for its days. */
  static getOpenTabCfgs(): Cfg<'LimitedRechargeCfg'>[] {
    return rowsOf(C.LimitedRechargeCfg).filter(
      ({ type, con }) => FundData.getTypeIsBuy(type) || (!FundData.FundIsOverTime() && FundData.checkFundTab(con)),
    );
  }

  private static get openTypes(): number[] {
    return FundData.getOpenTabCfgs().map(({ type }) => type);
  }

  static getIsBuyFund(): boolean {
    return FundData.openTypes.some(FundData.getTypeIsBuy);
  }

  static getBuyAllFund(): boolean {
    return FundData.openTypes.every(FundData.getTypeIsBuy);
  }

  static getAllReward(): boolean {
    return FundData.openTypes.every(type => FundData.getTypeIsBuy(type) && FundData.getAllDayIsGet(type));
  }

  static FundOpen(): boolean {
    return FundData.getIsBuyFund() ? !FundData.getAllReward() : !FundData.FundIsOverTime();
  }

  // --- Red points --------------------------------------------------------------------------

  /** Those of the main screen's button and of all tiers. */
  static get redKeys(): number[] {
    return [EFuncType.Fund, ...rowsOf(C.LimitedRechargeCfg).map(({ type }) => FundData.getRedKey(type))];
  }

  static getRedKey(type: number): number {
    return FundData.ITabRedKey + type;
  }

  static checkFundTabRedPoint(type: number): boolean {
    return FundData.getCanGetDay(type) !== undefined;
  }

  /** Tiers behind the first unbought one do not count. */
  static checkFundRedPoint(): boolean {
    if (!FundData.FundOpen()) return false;
    if (!FundData.getIsBuyFund()) return !LocalSaveData.getDayLimit(EFuncType.Fund);
    for (const type of FundData.openTypes) {
      if (!FundData.getTypeIsBuy(type)) return false;
      if (FundData.checkFundTabRedPoint(type)) return true;
    }
    return false;
  }
}
