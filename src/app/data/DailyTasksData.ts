import { MsgTips } from '#app/components/pop/MsgTips';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { TaskPeriod, TaskState } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { MsgActiveData, MsgActiveTask } from '#formats/messages/tasks';
import type { Cfg, GItem } from '#formats/records';
import { RedPointData } from './RedPointData';
import { isClaimable, updateHeld } from './taskLists';

/** The positions of the two lists. */
export enum TaskList {
  Daily = 0,
  Weekly = 1,
}

/** The daily and weekly tasks. Until the task window has been opened, it holds only the tasks that were pushed. */
export class DailyTasksData {
  static activeData: MsgActiveData[] | null = null;
  /** The list that the task page shows. */
  static curType = TaskList.Daily;
  /** The server's red flag. */
  static showRed = false;
  static readonly clear = fresh(DailyTasksData);

  static init(): void {
    const { getTypeRedPoint, isRedPoint } = DailyTasksData;
    // A check of the whole function asks only its tabs, so the first of them also answers for the server's flag.
    const isDailyRed = () => getTypeRedPoint(TaskList.Daily) || DailyTasksData.showRed;
    RedPointData.register(EFuncType.DailyTasks, DailyTasksData, isRedPoint);
    RedPointData.register(EFuncType.DailyTasks_tab, DailyTasksData, isDailyRed);
    RedPointData.register(EFuncType.WeekTasks, DailyTasksData, getTypeRedPoint, [TaskList.Weekly]);
  }

  static setData({ msgActiveData }: Reply<ProtoDef.ActiveDataResp>): void {
    DailyTasksData.activeData = msgActiveData;
  }

  static updataData({ msgActiveTask }: Reply<ProtoDef.SendActiveTaskResp>): void {
    DailyTasksData.activeData ??= [TaskPeriod.Daily, TaskPeriod.Weekly].map(type => ({ type, msgActiveTask: [] }));
    for (const task of msgActiveTask)
      if (DailyTasksData.setTaskData(task)) DailyTasksData.checkIsPop(task, C.ActiveTaskCfg[task.id]!);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.DailyTasks, isAll: true });
  }

  /** Returns whether the task has a row and a list. */
  static setTaskData(task: MsgActiveTask): boolean {
    const row = C.ActiveTaskCfg[task.id];
    const tasks = row && DailyTasksData.activeData?.[row.type - 1]?.msgActiveTask;
    if (tasks && !updateHeld(tasks, task)) tasks.push(task);
    return Boolean(tasks);
  }

  static checkIsPop({ state }: MsgActiveTask, { id, showTips }: Cfg<'ActiveTaskCfg'>): void {
    if (showTips) R.notifyView(EEvent.TaskFinishTips, { id, func: EFuncType.DailyTasks, state });
  }

  static getCurData(): MsgActiveData | undefined {
    return DailyTasksData.activeData?.[DailyTasksData.curType];
  }

  static getTask(id: number): MsgActiveTask | undefined {
    return DailyTasksData.activeData?.flatMap(list => list.msgActiveTask).find(task => task.id === id);
  }

  static getTaskInfoById(id: number): Cfg<'ActiveTaskCfg'> | undefined {
    const row = C.ActiveTaskCfg[id];
    if (!row) MsgTips.tipsError(`任务id：${id}配置不存在`);
    return row;
  }

  /** The extra reward of the first open activity: one entry, or none. */
  static getActRew({ actRew }: Cfg<'ActiveTaskCfg'>): GItem[] {
    const extra = actRew.find(({ actId }) => ports.activities.isOpen(actId));
    return extra ? [{ attr: extra.attr, id: extra.id, num: extra.num }] : [];
  }

  // --- Red points --------------------------------------------------------------------------

  static setRedPoint(isRed: boolean): void {
    DailyTasksData.showRed = isRed;
  }

  static isRedPoint(): boolean {
    return [TaskList.Daily, TaskList.Weekly].some(DailyTasksData.getTypeRedPoint) || DailyTasksData.showRed;
  }

  /** The daily list is also red for tasks that are not finished. */
  static getTypeRedPoint(list: TaskList): boolean {
    const tasks = DailyTasksData.activeData?.[list]?.msgActiveTask ?? [];
    return list === TaskList.Daily ? tasks.some(({ state }) => state !== TaskState.Claimed) : tasks.some(isClaimable);
  }
}
