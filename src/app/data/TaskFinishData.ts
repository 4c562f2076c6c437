import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { EActivityID } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { CampGoal, PeriodGoal, TaskPeriod } from '#enums/tasks';
import { VipGoal } from '#enums/vip';
import type { Cfg, GItem } from '#formats/records';
import { BootCampData, campProgressText } from './BootCampData';
import { DailyTasksData } from './DailyTasksData';
import { VipData } from './VipData';

/** Progress of a task, for the task-finished banner. */
export interface TaskNotice {
  id: number;
  /** The function to which the task belongs. */
  func: number;
  /** 0 in progress, 1 finished, 2 claimed. */
  state: number;
}

/** A task's notice with what its banner shows. */
export interface TaskTip extends TaskNotice {
  desc?: string;
  icon?: string;
  reward?: GItem[];
  /** The language id of the function's name. */
  fName?: number;
  /** Stands for several tasks; `desc` has a line for each. */
  isCombie?: boolean;
}

/** A family of tasks. Only those with a `mergeKey` need `progress`. */
interface TaskSource {
  describe(id: number, state: number): Pick<TaskTip, 'desc' | 'icon' | 'reward' | 'fName'>;
  mergeKey?(id: number): number;
  progress?(id: number): string;
}

const TEXT_VIP_LEVEL = 3400001;
const TEXT_ONE_GOAL = 3400002;
const TEXT_TWO_GOALS = 3400003;
const TEXT_LEVEL = 3400004;
const TEXT_LEVEL_ACTIVITY = 3400007;
const TEXT_ACHIEVEMENT = 3400051;

const FINISHED = 1;

function vipTaskLine({ type2, des, des1 }: Cfg<'VIPTaskCfg'>): string {
  return type2 ? L.getLanFM(TEXT_TWO_GOALS, L.getLan(des), L.getLan(des1)) : L.getLanFM(TEXT_ONE_GOAL, L.getLan(des));
}

function vipTaskProgress(id: number): string {
  const task = VipData.vipTasks.find(({ taskId }) => taskId === id);
  return (task && VipData.getTaskValue({ ...C.VIPTaskCfg[id]!, ...task })[0]) ?? '';
}

const ticked = (line: string, state: number): string => (state ? `${line}  √` : line);

function describePeriodTask(id: number, state: number): ReturnType<TaskSource['describe']> {
  const row = C.ActiveTaskCfg[id];
  return {
    desc: ticked(L.getLanFM(TEXT_ONE_GOAL, row?.name ?? ''), state),
    icon: PathMgr.getActivityIcon('icon_mainUi_1_1.png'),
    fName: C.FunctionOpenCfg[row?.type === TaskPeriod.Weekly ? EFuncType.WeekTasks : EFuncType.DailyTasks]?.name,
  };
}

function periodTaskProgress(id: number): string {
  const [first, second = first] = C.ActiveTaskCfg[id]?.num ?? [0];
  return `${DailyTasksData.getTask(id)?.num ?? 0}/${second}`;
}

/** Before the camp's list has arrived, a task counts as not begun. */
function campTaskProgress(id: number): string {
  const row = C.TrainingCampCfg[id];
  return row ? campProgressText(row, BootCampData.getAllTasks().find(task => task.id === id)?.num ?? 0) : '';
}

/** By the first number of a boot camp task. */
const CAMP_SUMMONS: Record<number, EFuncType | undefined> = {
  1: EFuncType.NormalMatrix,
  2: EFuncType.ClassMatrix,
  4: EFuncType.FZ_XKSummon,
};

/** By function id, or by the id of the activity. */
const SOURCES: Record<number, TaskSource | undefined> = {
  [EFuncType.Vip]: {
    describe: level => ({
      desc: L.getLanFM(TEXT_VIP_LEVEL, level),
      reward: C.VIPCfg[level]?.reward,
      icon: PathMgr.getFuncTabIcon('fac_tabIcon_1810.png'),
    }),
  },
  [EFuncType.VipTask]: {
    describe: id => ({ desc: vipTaskLine(C.VIPTaskCfg[id]!), icon: PathMgr.getFuncTabIcon('fac_tabIcon_1812.png') }),
    mergeKey: id => TaskFinishData.checkVipTask(C.VIPTaskCfg[id]!),
    progress: vipTaskProgress,
  },
  [EFuncType.DailyTasks]: {
    describe: describePeriodTask,
    mergeKey: id => TaskFinishData.checkDailyTasks(C.ActiveTaskCfg[id]),
    progress: periodTaskProgress,
  },
  [EFuncType.BootCamp]: {
    describe: (id, state) => ({
      desc: ticked(L.getLan(C.TrainingCampCfg[id]?.des ?? 0), state),
      icon: PathMgr.getActivityIcon('icon_mainUi_5_1.png'),
    }),
    mergeKey: id => TaskFinishData.checkBootCamp(C.TrainingCampCfg[id]),
    progress: campTaskProgress,
  },
  [EActivityID.LevelAct]: {
    describe: id => ({
      desc: L.getLanFM(TEXT_LEVEL, C.BluntClassActivitCfg[id]?.level ?? 0),
      reward: C.BluntClassActivitCfg[id]?.reward,
      icon: PathMgr.getActivityTabIcon('act_btn_6002.png'),
      fName: TEXT_LEVEL_ACTIVITY,
    }),
  },
  [EFuncType.Achievement]: {
    describe: id => ({
      desc: L.getLanFM(TEXT_ACHIEVEMENT, L.getLan(C.AchieveCfg[id]?.desc ?? 0)),
      icon: PathMgr.getActivityIcon('hangUp_achievementBtn.png'),
    }),
  },
};

const span = (colour: string, text: string): string => `<span color='${colour}'>${text}</span>`;

function mergedLine({ id, func, state, fName = 0, desc }: TaskTip): string {
  const line = `【${L.getLan(fName)}】${desc}`;
  if (state === FINISHED) return span('#008409', line);
  return line + span('#e7011d', `(${TaskFinishData.getProsByFunAids(id, func)})`);
}

/** The texts of the task-finished banner, and which tasks share one. */
export class TaskFinishData {
  static getTaskData(notice: TaskNotice): TaskTip {
    return {
      ...notice,
      fName: C.FunctionOpenCfg[notice.func]?.name,
      ...SOURCES[notice.func]?.describe(notice.id, notice.state),
    };
  }

  /** The function whose use advances the task, or 0 for a task that is announced alone. */
  static mergeKeyOf({ id, func }: TaskNotice): number {
    return SOURCES[func]?.mergeKey?.(id) ?? 0;
  }

  static checkVipTask({ type, value }: Cfg<'VIPTaskCfg'>): number {
    const first = value[0];
    switch (type) {
      case 25:
        return EFuncType.Tower;
      case VipGoal.Stage:
        return EFuncType.ThresHold;
      case 18:
        return first === 1 ? EFuncType.CommonFountain : EFuncType.RareFountain;
      case 13:
        return first === 1 ? EFuncType.NormalMatrix : EFuncType.ClassMatrix;
      case 14:
        return first === 0 ? EFuncType.FZ_XKSummon : 0;
      case 10:
        return first >= 6 ? EFuncType.HeroHeCheng : 0;
      default:
        return 0;
    }
  }

  static checkDailyTasks(row?: Cfg<'ActiveTaskCfg'>): number {
    switch (row?.typeId) {
      case PeriodGoal.TowerFight:
        return EFuncType.Tower;
      case PeriodGoal.Wish:
        return EFuncType.CommonFountain;
      case PeriodGoal.Summon:
        return row.num[0] === 0 ? EFuncType.NormalMatrix : EFuncType.ClassMatrix;
      default:
        return 0;
    }
  }

  static checkBootCamp(row?: Cfg<'TrainingCampCfg'>): number {
    switch (row?.type) {
      case CampGoal.TowerFloor:
        return EFuncType.Tower;
      case CampGoal.Stage:
        return EFuncType.ThresHold;
      case CampGoal.Wish:
        return row.con[0] === 1 ? EFuncType.CommonFountain : EFuncType.RareFountain;
      case CampGoal.Summon:
        return CAMP_SUMMONS[row.con[0]] ?? 0;
      case CampGoal.HeroesOfStar:
        return row.con[0] >= 6 ? EFuncType.HeroHeCheng : 0;
      default:
        return 0;
    }
  }

  static getProsByFunAids(id: number, func: number): string {
    return SOURCES[func]?.progress?.(id) ?? '';
  }

  /** One tip for a group, finished tasks first. Null when none is finished. */
  static parseCollect(group: readonly TaskNotice[]): TaskTip | null {
    const tips = group.map(TaskFinishData.getTaskData).sort((a, b) => b.state - a.state);
    if (tips[0].state !== FINISHED) return null;
    return { ...tips[0], isCombie: true, desc: tips.map(mergedLine).join('<br>') };
  }
}
