import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { C, rowsOf } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { VipGoal, VipTaskState } from '#enums/vip';
import type { Reply } from '#formats/messages';
import type { MsgRewardState, MsgTaskGroupRewState, MsgVipIntegral, MsgVipTask } from '#formats/messages/vip';
import type { Cfg } from '#formats/records';
import { HangUpData } from './HangUpData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

/** A task's row with the player's progress. */
export type ShownTask = Cfg<'VIPTaskCfg'> & MsgVipTask;

export interface VipLevelChange {
  oldLevel: number;
  newLevel: number;
}

/** On which platforms a row shows. */
enum PlaceMode {
  Everywhere = 1,
  OnlyListed = 2,
  ExceptListed = 3,
}

/** These goals count in ids of which only the last two digits are shown. */
const GOALS_BY_SERIAL: ReadonlySet<number> = new Set([28, 29, 30]);

/** VIP level rewards and the task road. The level and the experience stay in `RoleData`. */
export class VipData {
  static vipRewards: MsgRewardState[] = [];
  /** The tasks of the current group, in the server's order. */
  static vipTasks: MsgVipTask[] = [];
  static vipTaskRewardState: MsgTaskGroupRewState | null = null;
  /** The group of the held tasks, as last seen. */
  static vipTaskRound = 0;
  /** The experience log. */
  static msgVipIntegral: MsgVipIntegral[] = [];
  /** The last rise whose pop-up has not opened yet. */
  static levelUpData: VipLevelChange | null = null;

  static readonly clear = fresh(VipData);

  static init(): void {
    RedPointData.register(EFuncType.Vip, VipData, VipData.isRedPoint);
    RedPointData.register(EFuncType.VipTask, VipData, VipData.isTaskRedPoint);
    RedPointData.register(EFuncType.Vip_Act, VipData, VipData.isVipExpRedPoint);
  }

  // --- Levels ------------------------------------------------------------------------------

  /** The privileges of the player's level. */
  static get vipInfo(): Cfg<'VIPCfg'> | undefined {
    return C.VIPCfg[RoleData.vipLv];
  }

  static get maxVipLv(): number {
    return rowsOf(C.VIPCfg).at(-1)?.level ?? 0;
  }

  static getLevelReward(level: number): VipTaskState {
    return VipData.vipRewards.find(entry => entry.level === level)?.state ?? VipTaskState.Go;
  }

  /** A level that the store does not hold is not added. */
  static setRewardState({ level, state }: MsgRewardState): void {
    const entry = VipData.vipRewards.find(entry => entry.level === level);
    if (entry) entry.state = state;
  }

  static isRedPoint(): boolean {
    return VipData.vipRewards.some(({ state }) => state === VipTaskState.Get);
  }

  // --- Tasks -------------------------------------------------------------------------------

  /** New tasks replace all held ones; otherwise the claimed task is updated. */
  static setTasks({ msgVipTask, newVipTask }: Reply<ProtoDef.DrawVipTaskRew>): void {
    if (newVipTask.length) VipData.vipTasks = newVipTask;
    else VipData.updateTask(msgVipTask);
  }

  /** Returns whether the task is held. */
  static updateTask(task: MsgVipTask): boolean {
    const index = VipData.vipTasks.findIndex(({ taskId }) => taskId === task.taskId);
    if (index >= 0) VipData.vipTasks[index] = task;
    return index >= 0;
  }

  /** The held tasks that show on this platform, by their order. A task without a row is left out. */
  static getTasks(): ShownTask[] {
    if (!VipData.vipTasks.length) return [];
    const mode = FunctionOpen.checkFuncIsOpen(EFuncType.InvateShare) ? 'isShow' : 'trialShow';
    return VipData.vipTasks
      .flatMap(task => {
        const row = C.VIPTaskCfg[task.taskId];
        return row && VipData.checkPlace(row.place, row[mode]) ? [{ ...row, ...task }] : [];
      })
      .sort((a, b) => a.order - b.order);
  }

  static setExpLog({ msgVipIntegral }: Reply<ProtoDef.VipIntegralDataResp>): void {
    VipData.msgVipIntegral = msgVipIntegral;
  }

  /** Whether a row shows on this build's platform. `place` lists platforms, separated by commas. */
  static checkPlace(place: string, mode: number): boolean {
    if (mode === PlaceMode.Everywhere) return true;
    const isListed = place.split(',').includes(GameConst.platform);
    return mode === (isListed ? PlaceMode.OnlyListed : PlaceMode.ExceptListed);
  }

  static isTaskRedPoint(): boolean {
    return VipData.getTasks().some(({ state }) => state === VipTaskState.Get);
  }

  /** The tasks that are finished or claimed, and all shown tasks. */
  static finishCount(): [finished: number, all: number] {
    const tasks = VipData.getTasks();
    return [tasks.filter(({ state }) => state !== VipTaskState.Go).length, tasks.length];
  }

  static gotCount(): [claimed: number, all: number] {
    const tasks = VipData.getTasks();
    return [tasks.filter(({ state }) => state === VipTaskState.Got).length, tasks.length];
  }

  /** "progress/target" for each goal of a task. */
  static getTaskValue({ type, type2, value, value2, msgContainTask: goals }: ShownTask): string[] {
    const first = goals[0]?.type === type ? goals[0] : goals[1];
    const second = goals[1]?.type === type2 ? goals[1] : goals[0];
    const textOf = (progress: number, targets: number[]) => {
      const target = targets.at(-1);
      const isStageUnknown = type === VipGoal.Stage && !C.MainLineCfg[progress];
      return `${isStageUnknown ? '1-0' : formatGoal(type, progress)}/${target ? formatGoal(type, target) : ''}`;
    };
    const texts = goals.length ? [textOf(first?.schedule ?? 0, value)] : [];
    if (goals.length > 1 && type2) texts.push(textOf(second.schedule, value2));
    return texts;
  }

  // --- Task groups -------------------------------------------------------------------------

  static getCurTaskFinalCfg(): Cfg<'VIPTaskGroupCfg'> | undefined {
    const [first] = VipData.getTasks();
    return first && C.VIPTaskGroupCfg[first.group];
  }

  static getMaxTaskGroup(): number {
    return rowsOf(C.VIPTaskGroupCfg).at(-1)?.group ?? 0;
  }

  /** The group of the held tasks, or 0. */
  static taskGroupNum(): number {
    return C.VIPTaskCfg[VipData.vipTasks[0]?.taskId]?.group ?? 0;
  }

  /** The group of the held tasks, or the last one seen. */
  static getVipTaskRound(): number {
    VipData.vipTaskRound = VipData.taskGroupNum() || VipData.vipTaskRound;
    return VipData.vipTaskRound;
  }

  static isGroupClaimed(group: number): boolean {
    const claim = VipData.vipTaskRewardState;
    return claim?.group === group && claim.state === VipTaskState.Got;
  }

  /** Whether the task road still has something to do. */
  static isOpenTask(): boolean {
    const [first] = VipData.getTasks();
    if (!first || !FunctionOpen.checkFuncIsOpen(EFuncType.VipTask)) return false;
    const [claimed, all] = VipData.gotCount();
    return first.group !== VipData.getMaxTaskGroup() || claimed < all || !VipData.isGroupClaimed(first.group);
  }

  // --- The reward for time online ----------------------------------------------------------

  /** The server time, in seconds, at which the player will have been online long enough. */
  static get onlineGoalTime(): number {
    return RoleData.curLoginTime + 60 * (C.VipActCfg[1]?.doingtime ?? 0) - RoleData.onlineTime;
  }

  static isVipExpRedPoint(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.Vip_Act) || !FunctionOpen.checkFuncIsOpen(EFuncType.Vip_Act)) return false;
    return TimeUtils.getServerTime() >= VipData.onlineGoalTime;
  }
}

function formatGoal(type: number, number: number): string {
  if (type === VipGoal.Stage) return HangUpData.getString(number);
  return String(GOALS_BY_SERIAL.has(type) ? number % 100 : number);
}
