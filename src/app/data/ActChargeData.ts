import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { RoleData } from './RoleData';

/** The state of the activities that reward payments, and of the deposit. */
export class ActChargeData {
  static dayCharge: Reply<ProtoDef.DayChargeInfoReq> | null = null;
  /** Paid during the activity; null before the first reply. */
  static rmb: number | null = null;
  /** Paid since the role's creation. */
  static sumRmb = 0;
  /** The claimed rows of the accumulated recharge. */
  static claimed = new Set<number>();
  /** These two are held by activity id. */
  static chargeDays: Record<number, Reply<ProtoDef.CumuDayChargeDataReq> | undefined> = {};
  static deposits: Record<number, { isRec: boolean; recs: number[] } | undefined> = {};

  static readonly clear = fresh(ActChargeData);

  static getDayChargeToDay(): number {
    return ActChargeData.dayCharge?.toDay ?? 0;
  }

  static getDayChargeDay(): number {
    return ActChargeData.dayCharge?.totalDay ?? 0;
  }

  static getDayChargeValue(day: number): number {
    return ActChargeData.dayCharge?.day?.find(each => each.day === day)?.rmb ?? 0;
  }

  /** The reply replaces the claimed rows: those of an earlier period can be claimed again. */
  static setAccumulativeChargeData({ rmb, sumRmb, reward = [] }: Reply<ProtoDef.InfoResp>): void {
    Object.assign(ActChargeData, { rmb, sumRmb, claimed: new Set(reward) });
  }

  static isAccumulateRed(rows: Cfg<'BusActTotalChargeCfg'>[]): boolean | null {
    const { rmb, claimed } = ActChargeData;
    return rmb === null ? null : rows.some(({ id, charge }) => rmb >= charge && !claimed.has(id));
  }

  static getCumuDayRechargeRew(activityId: number, id: number): boolean {
    return ActChargeData.chargeDays[activityId]?.dayRecharges?.find(each => each.id === id)?.isAward ?? false;
  }

  static updateCumuDayRew(activityId: number, id: number): void {
    for (const each of ActChargeData.chargeDays[activityId]?.dayRecharges ?? [])
      if (each.id === id) each.isAward = true;
  }

  static isCumuDayRed(rows: Cfg<'CumulativeRewardCfg'>[], activityId: number): boolean | null {
    const state = ActChargeData.chargeDays[activityId];
    if (!state) return null;
    const isReached = (id: number) => rows.some(row => row.id === id && row.dayNum <= state.days);
    return (state.dayRecharges ?? []).some(({ id, isAward }) => !isAward && isReached(id));
  }

  static isDepositRed(rows: Cfg<'DepositCfg'>[], activityId: number): boolean | null {
    const state = ActChargeData.deposits[activityId];
    if (!state) return null;
    return state.isRec && rows.some(({ id, vip }) => vip <= RoleData.vipLv && !state.recs.includes(id));
  }
}
