import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { C, rowsOf, type Table } from '#core/config/C';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EActivityID, EActivityType, EGetActListType } from '#enums/activity';
import { CarnivalPrivilege, CarnivalTaskGroup, CarnivalTaskStatus } from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { isGoodsOpen } from '#formats/carnival';
import type { Reply } from '#formats/messages';
import type { BusinessActivity } from '#formats/messages/activities';
import type { LvAward, MonthGoods, TaskAward } from '#formats/messages/carnival';
import type { Cfg } from '#formats/records';
import { ActivityData } from './ActivityData';
import { RedPointData } from './RedPointData';

/** Counts in the day-limit store how often today's experience pack was taken. */
export const DAILY_PACK_KEY = `${EFuncType.CrazyMoon}extExp`;

/** A push with changed tasks, or the reply to the claim of one. */
interface TaskNews {
  taskAwards?: TaskAward[];
  lvAwards?: LvAward[];
  taskId?: number;
  status?: number;
}

/** The carnival pass: levels, claims, tasks and shop, as the server last reported them. */
export class CrazyMoonData {
  static rewardData: LvAward[] = [];
  static taskData: TaskAward[] | null = null;
  static level = 0;
  /** Within the current level. */
  static exp = 0;
  /** The level to which the reward list scrolls when it opens. */
  static getLevel = 0;
  static isAdvance = false;
  static type = CarnivalPrivilege.None;
  static maxLevel = 0;
  /** Purchase counts, by activity id. */
  static goods: Map<number, MonthGoods[]> | null = null;
  /** The offer of the advanced rewards is to follow the next claim's reply. */
  static showRewTips = false;
  /** The task group in the window, from 0. */
  static taskIndex = 0;
  /** The activity and period to which `rewardData` belongs. */
  private static period = '';

  static readonly clear = fresh(CrazyMoonData);

  static init(): void {
    RedPointData.register(EFuncType.CrazyMoon, CrazyMoonData, CrazyMoonData.isRedPoint);
    RedPointData.register(EFuncType.CrazyMoonTab1, CrazyMoonData, CrazyMoonData.isRewardRedPoint);
    RedPointData.register(EFuncType.CrazyMoonTab2, CrazyMoonData, CrazyMoonData.isTaskRedPoint);
    RedPointData.register(EFuncType.CrazyMoonTab3, CrazyMoonData, CrazyMoonData.isShopRedPoint);
  }

  /** The running pass. The server may already list the next one. */
  static get activity(): BusinessActivity | undefined {
    return ActivityData.getActivitysByType(EActivityType.CrazyMoon, EGetActListType.ByActType).at(-1);
  }

  static get activityId(): number {
    return CrazyMoonData.activity?.activityId ?? EActivityID.CrazyMoon;
  }

  // --- Messages ----------------------------------------------------------------------------

  static setData(data: Reply<ProtoDef.CarnivalMonthResp>): void {
    const { activityId, level, exp, isAdvance, type, taskAwards, lvAwards } = data;
    const period = `${activityId}:${ActivityData.getActivityData(activityId)?.num}`;
    if (period !== CrazyMoonData.period) CrazyMoonData.rewardData = [];
    Object.assign(CrazyMoonData, { period, taskData: taskAwards, level, getLevel: 0 });
    CrazyMoonData.updataReward(lvAwards);
    const maxLevel = Math.max(0, ...CrazyMoonData.getRewardCfg().map(row => row.level));
    Object.assign(CrazyMoonData, { exp, isAdvance, type, maxLevel });
    checkRedPoints();
  }

  /** Merges claim marks by level. */
  static updataReward(awards?: readonly LvAward[]): void {
    if (!awards) return;
    const held = CrazyMoonData.rewardData;
    const open = held.length ? [...held, ...awards].filter(hasOpenReward) : [];
    CrazyMoonData.getLevel = Math.max(0, ...open.map(({ lv }) => lv));
    for (const award of awards) {
      const entry = held.find(({ lv }) => lv === award.lv);
      if (entry) entry.status = award.status;
      else held.push(award);
    }
    checkRedPoints();
  }

  static updataTask({ taskAwards = [], lvAwards, taskId, status = 0 }: TaskNews): void {
    if (!CrazyMoonData.taskData) return;
    for (const task of CrazyMoonData.taskData) {
      Object.assign(
        task,
        taskAwards.find(each => each.taskId === task.taskId),
      );
      if (task.taskId === taskId) task.status = status;
    }
    CrazyMoonData.updataReward(lvAwards);
    checkRedPoints();
  }

  static setGoodsData(activityId: number, goods: MonthGoods[]): void {
    CrazyMoonData.goods ??= new Map();
    CrazyMoonData.goods.set(activityId, goods);
    checkRedPoints();
  }

  // --- Levels ------------------------------------------------------------------------------

  static getRewardCfg(): Cfg<'BusActMonthRewardCfg'>[] {
    return rowsOfPeriod(C.BusActMonthRewardCfg);
  }

  static getRewardByLevel(level: number): Cfg<'BusActMonthRewardCfg'> | undefined {
    return CrazyMoonData.getRewardCfg().findLast(row => row.level === level);
  }

  static getRewardDataByLevel(level: number): LvAward | undefined {
    return CrazyMoonData.rewardData.find(({ lv }) => lv === level);
  }

  /** The length of the experience bar. */
  static getCurExpMax(): number {
    return CrazyMoonData.getRewardByLevel(Math.min(CrazyMoonData.level + 1, CrazyMoonData.maxLevel))?.exp ?? 0;
  }

  static get isMaxLevel(): boolean {
    return CrazyMoonData.maxLevel > 0 && CrazyMoonData.level >= CrazyMoonData.maxLevel;
  }

  static getUnlock(type = CarnivalPrivilege.Normal): Cfg<'BusActMonthBuyCfg'> | undefined {
    return rowsOfPeriod(C.BusActMonthBuyCfg).find(row => row.type === type);
  }

  // --- Tasks and shop ------------------------------------------------------------------------

  static getTaskInfoById(id: number): Cfg<'BusActMonthTaskCfg'> | undefined {
    const row = C.BusActMonthTaskCfg[id];
    if (!row) MsgTips.tipsError(`任务id：${id}配置不存在`);
    return row;
  }

  /** The visible tasks of the group in the window. */
  static getCurTaskData(): TaskAward[] {
    return (CrazyMoonData.taskData ?? []).filter(({ taskId }) => {
      const row = CrazyMoonData.getTaskInfoById(taskId);
      return row?.type === CrazyMoonData.taskIndex + 1 && row.hide !== 1;
    });
  }

  /** For each group, whether it has a claimable task. */
  static taskRedPointIndex(): boolean[] {
    const rows = claimableTasks();
    const { Daily, Weekly, Period } = CarnivalTaskGroup;
    return [Daily, Weekly, Period].map(group => rows.some(({ type }) => type === group));
  }

  static getShopCfg(): Cfg<'BusActMonthShopCfg'>[] {
    return rowsOfPeriod(C.BusActMonthShopCfg);
  }

  static getHasBuyTimes(activityId: number, id: number): number {
    return CrazyMoonData.goods?.get(activityId)?.find(({ goodsId }) => goodsId === id)?.hasBuyTimes ?? 0;
  }

  static getGoodOpen(id: number): boolean {
    const row = C.BusActMonthShopCfg[id];
    return row !== undefined && isGoodsOpen(row, CrazyMoonData);
  }

  // --- Red points --------------------------------------------------------------------------

  static isRedPoint(): boolean {
    const { isRewardRedPoint, isTaskRedPoint, isExtRed, isShopRedPoint } = CrazyMoonData;
    return isRewardRedPoint() || isTaskRedPoint() || isExtRed() || isShopRedPoint();
  }

  static isRewardRedPoint(): boolean {
    return CrazyMoonData.rewardData.some(award => award.lv <= CrazyMoonData.level && hasOpenReward(award));
  }

  static isTaskRedPoint(): boolean {
    return !CrazyMoonData.isMaxLevel && claimableTasks().some(({ hide }) => hide !== 1);
  }

  /** The daily experience pack. */
  static isExtRed(): boolean {
    return !CrazyMoonData.isMaxLevel && CrazyMoonData.isAdvance && !LocalSaveData.getDayLimit(DAILY_PACK_KEY);
  }

  static isShopRedPoint(): boolean {
    if (!CrazyMoonData.goods) return RedPointData.getLoginRedDot(EFuncType.CrazyMoonTab3);
    return CrazyMoonData.getShopCfg().some(
      ({ id, busActId, numLimit, cost }) =>
        numLimit > CrazyMoonData.getHasBuyTimes(busActId, id) && MoneyMgr.checkMoneyJSON(cost),
    );
  }
}

function rowsOfPeriod<Row extends { busActId: number; num: number }>(table: Table<Row>): Row[] {
  const { activity } = CrazyMoonData;
  return rowsOf(table).filter(({ busActId, num }) => busActId === activity?.activityId && num === activity.num);
}

/** Whether a level has an unclaimed reward, reached or not. */
const hasOpenReward = ({ status }: LvAward): boolean =>
  status[0] === 0 || (CrazyMoonData.isAdvance && status.length < 2);

const claimableTasks = (): Cfg<'BusActMonthTaskCfg'>[] =>
  (CrazyMoonData.taskData ?? [])
    .filter(({ status }) => status === CarnivalTaskStatus.Claimable)
    .flatMap(({ taskId }) => CrazyMoonData.getTaskInfoById(taskId) ?? []);

function checkRedPoints(): void {
  R.notifyView(EEvent.RedCheck, { key: EFuncType.CrazyMoon, isAll: false });
  R.notifyView(EEvent.Activity_UpdateList);
}
