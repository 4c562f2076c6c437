import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { TARGET_EVENT_DAYS, TargetStatus } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { SevenTarget } from '#formats/messages/tasks';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';

export const DAY_MS = 86_400_000;
/** `checkInTime` asks no more often than this. */
const ASK_INTERVAL_MS = 10_000;

const find = (records: readonly SevenTarget[] | null, id: number) => records?.find(each => each.templateId === id);
const idsOfDay = (rows: readonly { id: number; day: number }[], day: number): number[] =>
  rows.filter(row => row.day === day).map(({ id }) => id);
const updateRed = (): void => RedPointMgr.updateRedPoint(EFuncType.QiriTarget);

/** The tasks of the days that have come, with their rows. */
function unlockedTasks(): { status: TargetStatus; row: Cfg<'SevenTargetTaskCfg'> }[] {
  const today = QiriData.day;
  return (QiriData.tasks ?? []).flatMap(({ templateId, status }) => {
    const row = C.SevenTargetTaskCfg[templateId];
    if (!row) alog('七日任务配置找不到', templateId);
    return row && row.day <= today ? [{ status, row }] : [];
  });
}

/** The seven-day targets: each day's tasks and shop, and the final rewards. */
export class QiriData {
  static tasks: SevenTarget[] | null = null;
  static shops: SevenTarget[] = [];
  static recharges: SevenTarget[] = [];
  static finalRews: number[] = [];
  /** In seconds; 0 before the first reply. */
  static startTime = 0;
  /** In milliseconds, as `endTime`. */
  static startZeroTime = 0;
  static endTime = 0;
  /** The days whose shop has been visited since midnight. */
  static shopEnter: number[] = [];
  static isUsePush = false;
  static lastAskedMs = 0;
  static readonly clear = fresh(QiriData);

  static init(): void {
    RedPointData.register(EFuncType.QiriTarget, QiriData, QiriData.checkRed);
  }

  static setData(info: Reply<ProtoDef.QiriTargetInfoReq>): void {
    const { tasks, shops, recharges, finalRewards: finalRews, startTime } = info;
    const isFirst = !QiriData.startTime;
    const startZeroTime = new Date(startTime * 1000).setHours(0, 0, 0, 0);
    const endTime = startZeroTime + TARGET_EVENT_DAYS * DAY_MS;
    Object.assign(QiriData, { tasks, shops, recharges, finalRews, startTime, startZeroTime, endTime });
    updateRed();
    if (isFirst) R.notifyView(EEvent.Activity_UpdateList);
  }

  /** A held task keeps its status until the next whole reply. */
  static updateTask({ tasks: pushed }: Reply<ProtoDef.QiriTargetTaskUpdate>): void {
    if (!QiriData.tasks) return;
    const held = QiriData.getTaskData(pushed.templateId);
    if (held) held.num = pushed.num;
    else QiriData.tasks.push(pushed);
    updateRed();
  }

  // --- Time --------------------------------------------------------------------------------

  /** From 1; 0 before the first reply. */
  static get day(): number {
    const { startZeroTime } = QiriData;
    return startZeroTime ? Math.ceil((TimeUtils.getServerTimeMill() - startZeroTime) / DAY_MS) : 0;
  }

  /** Requests the data while there is none. */
  static checkInTime(): boolean {
    const { day } = QiriData;
    const now = TimeUtils.getServerTimeMill();
    if (day < 1 && Math.abs(now - QiriData.lastAskedMs) >= ASK_INTERVAL_MS) {
      QiriData.lastAskedMs = now;
      ports.requests.sevenDayTargets();
    }
    return day >= 1 && day <= TARGET_EVENT_DAYS;
  }

  static nextDay(): void {
    QiriData.shopEnter = [];
    if (QiriData.checkInTime()) ports.requests.sevenDayTargets();
    else R.notifyView(EEvent.Activity_UpdateList);
  }

  // --- Rows and their records --------------------------------------------------------------

  /** The days that have tasks, ascending. */
  static getDays(): number[] {
    return [...new Set(rowsOf(C.SevenTargetTaskCfg).map(({ day }) => day))].sort((a, b) => a - b);
  }

  /** The ids of a day's task tabs, in their order. */
  static getTabs(day: number): number[] {
    const tabs = rowsOf(C.SevenTargetTaskCfg).flatMap(row => (row.day === day ? [row.tab] : []));
    const orderOf = (tab: number) => C.SevenTargetTabCfg[tab]?.order ?? 0;
    return [...new Set(tabs)].sort((a, b) => orderOf(a) - orderOf(b));
  }

  static getTaskIds(day: number, tab: number): number[] {
    return idsOfDay(rowsOf(C.SevenTargetTaskCfg), day).filter(id => C.SevenTargetTaskCfg[id]!.tab === tab);
  }

  static getShopIds(day: number): number[] {
    return idsOfDay(rowsOf(C.SevenTargetShopCfg), day);
  }

  static getChargeIds(day: number): number[] {
    return idsOfDay(rowsOf(C.SevenTargetChargeCfg), day);
  }

  static getTaskData(id: number): SevenTarget | undefined {
    return find(QiriData.tasks, id);
  }

  static getShopData(id: number): SevenTarget | undefined {
    return find(QiriData.shops, id);
  }

  static getRechargeData(id: number): SevenTarget | undefined {
    return find(QiriData.recharges, id);
  }

  /** How often a shop row, or a pack, can still be bought. */
  static getLeftNum(id: number, isCharge: boolean): number {
    const limit = isCharge ? C.SevenTargetChargeCfg[id]?.exchageTimes : C.SevenTargetShopCfg[id]?.numLimit;
    const bought = isCharge ? QiriData.getRechargeData(id) : QiriData.getShopData(id);
    return Math.max(0, (limit ?? 0) - (bought?.num ?? 0));
  }

  static getFinalRewStatus(id: number): boolean {
    return QiriData.finalRews.includes(id);
  }

  /** The finished tasks, and the rows that were bought at least once. */
  static getFinalNum(): number {
    const bought = [...QiriData.shops, ...QiriData.recharges].filter(({ num }) => num > 0);
    return bought.length + unlockedTasks().filter(({ status }) => status !== TargetStatus.Open).length;
  }

  static setShopEnter(day: number): void {
    if (!QiriData.shopEnter.includes(day)) QiriData.shopEnter.push(day);
    updateRed();
  }

  // --- Red points --------------------------------------------------------------------------

  static checkTaskRed(day?: number, tab?: number): boolean {
    return unlockedTasks().some(
      ({ status, row }) =>
        status === TargetStatus.Claimable && row.day === (day ?? row.day) && row.tab === (tab ?? row.tab),
    );
  }

  /** A shop is red while it has goods and has not been visited today. */
  static checkShopRed(day?: number): boolean {
    const hasNews = (isCharge: boolean) => (row: { id: number; day: number }) =>
      row.day <= QiriData.day &&
      row.day === (day ?? row.day) &&
      !QiriData.shopEnter.includes(row.day) &&
      QiriData.getLeftNum(row.id, isCharge) > 0;
    return rowsOf(C.SevenTargetShopCfg).some(hasNews(false)) || rowsOf(C.SevenTargetChargeCfg).some(hasNews(true));
  }

  static checkFinalRed(): boolean {
    const count = QiriData.getFinalNum();
    return rowsOf(C.SevenTargetFinalRCfg).some(({ id, con }) => con <= count && !QiriData.getFinalRewStatus(id));
  }

  static checkRed(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.QiriTarget)) return false;
    if (!QiriData.startTime) return RedPointData.getLoginRedDot(EFuncType.QiriTarget);
    QiriData.isUsePush = false;
    if (QiriData.day > TARGET_EVENT_DAYS) return false;
    return QiriData.checkTaskRed() || QiriData.checkShopRed() || QiriData.checkFinalRed();
  }
}
