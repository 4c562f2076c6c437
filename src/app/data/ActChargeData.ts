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
  /** These three are held by activity id. */
  private static IGAccumulativeCharge: Record<number, Reply<ProtoDef.InfoResp> | undefined> = {};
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
  static setAccumulativeChargeData(body: Reply<ProtoDef.InfoResp>): void {
    ActChargeData.IGAccumulativeCharge[body.aid] = body;
  }

  static setAccumulativeChargeIdData({ aid, tid, fiag }: Reply<ProtoDef.BATotalChargeRewardResp>): void {
    if (fiag) ActChargeData.IGAccumulativeCharge[aid]?.reward.push(tid);
  }

  /** Yuan paid during the activity. */
  static getAccumulativeChargeData(activityId: number): number {
    return ActChargeData.IGAccumulativeCharge[activityId]?.rmb ?? 0;
  }

  /** Yuan paid since the role's creation. */
  static getAllAccumulativeChargeData(activityId: number): number {
    return ActChargeData.IGAccumulativeCharge[activityId]?.sumRmb ?? 0;
  }

  static getAccumulativeChargeDataByTid(activityId: number, tid: number): boolean {
    return ActChargeData.IGAccumulativeCharge[activityId]?.reward.includes(tid) ?? false;
  }

  static isAccumulateRed(rows: Cfg<'BusActTotalChargeCfg'>[], activityId: number): boolean | null {
    const total = ActChargeData.IGAccumulativeCharge[activityId];
    return total ? rows.some(({ id, charge }) => total.rmb >= charge && !total.reward.includes(id)) : null;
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
