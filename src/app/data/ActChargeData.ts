import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { RoleData } from './RoleData';

interface Deposit {
  /** The deposit is made. */
  isRec: boolean;
  /** The claimed rows. */
  recs: number[];
}

/** The state of the activities that reward payments, and of the deposit. */
export class ActChargeData {
  private static IGDayCharge: Reply<ProtoDef.DayChargeInfoReq> | null = null;
  /** Yuan paid during the activity; null before the first reply. */
  private static IGAccumulativeCharge: number | null = null;
  /** Yuan paid since the role's creation. */
  private static IGAccumulativeChargeSumRmb = 0;
  /** These three are held by activity id. The first has the claimed rows. */
  private static IGAccumulativeChargeList: Record<number, Set<number> | undefined> = {};
  private static cumuChargeDayData: Record<number, Reply<ProtoDef.CumuDayChargeDataReq> | undefined> = {};
  private static DepositData: Record<number, Deposit | undefined> = {};

  static readonly clear = fresh(ActChargeData);

  // --- A target for each day ---------------------------------------------------------------

  static setDayCharge(body: Reply<ProtoDef.DayChargeInfoReq>): void {
    ActChargeData.IGDayCharge = body;
  }

  static getDayChargeToDay(): number {
    return ActChargeData.IGDayCharge?.toDay ?? 0;
  }

  static getDayChargeDay(): number {
    return ActChargeData.IGDayCharge?.totalDay ?? 0;
  }

  static getDayChargeValue(day: number): number {
    return ActChargeData.IGDayCharge?.day.find(each => each.day === day)?.rmb ?? 0;
  }

  // --- The total ---------------------------------------------------------------------------

  /** The reply replaces the claimed rows: those of an earlier period can be claimed again. */
  static setAccumulativeChargeData({ aid, rmb, sumRmb, reward }: Reply<ProtoDef.InfoResp>): void {
    ActChargeData.IGAccumulativeCharge = rmb;
    ActChargeData.IGAccumulativeChargeSumRmb = sumRmb;
    ActChargeData.IGAccumulativeChargeList[aid] = new Set(reward);
  }

  static setAccumulativeChargeIdData({ aid, tid, fiag }: Reply<ProtoDef.BATotalChargeRewardResp>): void {
    if (fiag) ActChargeData.IGAccumulativeChargeList[aid]?.add(tid);
  }

  static getAccumulativeChargeData(): number | null {
    return ActChargeData.IGAccumulativeCharge;
  }

  static getAllAccumulativeChargeData(): number {
    return ActChargeData.IGAccumulativeChargeSumRmb;
  }

  static getAccumulativeChargeDataByTid(activityId: number, tid: number): boolean {
    return ActChargeData.IGAccumulativeChargeList[activityId]?.has(tid) ?? false;
  }

  static isAccumulateRed(rows: Cfg<'BusActTotalChargeCfg'>[], activityId: number): boolean | null {
    const claimed = ActChargeData.IGAccumulativeChargeList[activityId];
    const rmb = ActChargeData.IGAccumulativeCharge ?? 0;
    return claimed ? rows.some(({ id, charge }) => rmb >= charge && !claimed.has(id)) : null;
  }

  // --- The number of days ------------------------------------------------------------------

  static setCumulateDayRechargeData(body: Reply<ProtoDef.CumuDayChargeDataReq>): void {
    ActChargeData.cumuChargeDayData[body.activityId] = body;
  }

  static getCumuDayRechargeData(activityId: number): Reply<ProtoDef.CumuDayChargeDataReq> | null {
    return ActChargeData.cumuChargeDayData[activityId] ?? null;
  }

  static getCumuDayRechargeRew(activityId: number, id: number): boolean {
    return ActChargeData.cumuChargeDayData[activityId]?.dayRecharges.find(each => each.id === id)?.isAward ?? false;
  }

  static updateCumuDayRew(activityId: number, id: number): void {
    for (const each of ActChargeData.cumuChargeDayData[activityId]?.dayRecharges ?? [])
      if (each.id === id) each.isAward = true;
  }

  static isCumuDayRed(rows: Cfg<'CumulativeRewardCfg'>[], activityId: number): boolean | null {
    const state = ActChargeData.cumuChargeDayData[activityId];
    if (!state) return null;
    const isReached = (id: number) => rows.some(row => row.id === id && row.dayNum <= state.days);
    return state.dayRecharges.some(({ id, isAward }) => !isAward && isReached(id));
  }

  // --- The deposit -------------------------------------------------------------------------

  static setDepositData({ activityId, isRec, recs }: Reply<ProtoDef.onDepositData>): void {
    ActChargeData.DepositData[activityId] = { isRec, recs };
  }

  static getDepositData(activityId: number): Deposit | null {
    return ActChargeData.DepositData[activityId] ?? null;
  }

  static updateDepositStatus(activityId: number, isRec: boolean): void {
    const deposit = ActChargeData.DepositData[activityId];
    if (deposit) deposit.isRec = isRec;
  }

  static updateDepositRew(activityId: number, recs: number[]): void {
    const deposit = ActChargeData.DepositData[activityId];
    if (deposit) deposit.recs = recs;
  }

  static isDepositRed(rows: Cfg<'DepositCfg'>[], activityId: number): boolean | null {
    const deposit = ActChargeData.DepositData[activityId];
    if (!deposit) return null;
    return deposit.isRec && rows.some(({ id, vip }) => vip <= RoleData.vipLv && !deposit.recs.includes(id));
  }
}
