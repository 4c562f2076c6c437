import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { PeriodGoal, TaskPeriod, TaskState } from '#enums/tasks';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { runningPeriod } from '../activityPeriods';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import {
  canRepeat,
  isClaimable,
  markClaimed,
  type Progress,
  ProgressWatch,
  progressOf,
  type TaskStates,
} from '../goals';
import { reward } from '../goods';
import type { Player } from '../Player';
import { actionsThisWeek, actionsToday, PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { keepDaily, keepWeekly } from '../time/periodic';
import { campaignOf } from './campaign';
import { countLoginDay } from './logins';

type Row = Cfg<'ActiveTaskCfg'>;

const PERIODS = {
  [TaskPeriod.Daily]: {
    func: EFuncType.DailyTasks_tab,
    count: actionsToday,
    statesOf: keepDaily('dailyTasks', (): TaskStates => ({})),
  },
  [TaskPeriod.Weekly]: {
    func: EFuncType.WeekTasks,
    count: actionsThisWeek,
    statesOf: keepWeekly('weeklyTasks', (): TaskStates => ({})),
  },
};

/** The actions that each goal counts, from the first number of its row. */
const ACTIONS: Record<
  Exclude<PeriodGoal, PeriodGoal.AllDone>,
  (detail: number) => [kind: PlayerAction, detail?: number]
> = {
  [PeriodGoal.Login]: () => [PlayerAction.Login],
  [PeriodGoal.SignIn]: () => [PlayerAction.SignIn],
  [PeriodGoal.CollectIdle]: () => [PlayerAction.CollectIdle],
  [PeriodGoal.Summon]: isHigh => [PlayerAction.Summon, isHigh ? EFuncType.ClassMatrix : EFuncType.NormalMatrix],
  [PeriodGoal.GoldTouch]: () => [PlayerAction.GoldTouch],
  [PeriodGoal.QuickExplore]: () => [PlayerAction.QuickExplore],
  [PeriodGoal.Purchase]: () => [PlayerAction.Purchase],
  [PeriodGoal.SendHeart]: () => [PlayerAction.SendHeart],
  [PeriodGoal.Fight]: battleType => [PlayerAction.Fight, battleType],
  [PeriodGoal.Forge]: () => [PlayerAction.ForgeEquipment],
  [PeriodGoal.GuildDonation]: () => [PlayerAction.GuildDonation],
  [PeriodGoal.Wish]: () => [PlayerAction.Wish, EFuncType.CommonFountain],
  [PeriodGoal.HeroResolve]: () => [PlayerAction.HeroResolve],
  [PeriodGoal.TowerFight]: () => [PlayerAction.Fight, BattleType.Tower],
  [PeriodGoal.DailyTasks]: () => [PlayerAction.TaskClaim, TaskPeriod.Daily],
};

function rowsOf(player: Player): Row[] {
  const { level } = roleOf(player);
  return [...tables.ActiveTaskCfg.values()].filter(
    ({ type, minLevel }) => level >= minLevel && isOpen(player, PERIODS[type as TaskPeriod].func),
  );
}

function taskOf(player: Player, { id, type, typeId, num }: Row): Progress {
  const { count, statesOf } = PERIODS[type as TaskPeriod];
  const states = statesOf(player);
  return progressOf(player, states, id, num, (_, detail) =>
    typeId === PeriodGoal.AllDone
      ? Object.values(states).filter(state => state === TaskState.Claimed).length
      : count(player, ...ACTIONS[typeId as keyof typeof ACTIONS](detail)),
  );
}

/**
 * The task for fights of any kind leads to the campaign, which has none after its last stage. The fights of the other
 * daily tasks count for it, too.
 */
const leadsNowhere = (player: Player, { type, typeId, num }: Row): boolean =>
  type === TaskPeriod.Daily && typeId === PeriodGoal.Fight && !num[0] && campaignOf(player).isPass;

const isPossible = (player: Player, row: Row): boolean =>
  row.typeId === PeriodGoal.AllDone ||
  (canRepeat(player, ...ACTIONS[row.typeId as keyof typeof ACTIONS](row.num[0])) && !leadsNowhere(player, row));

const tasksOf = (player: Player, period?: TaskPeriod): Progress[] =>
  rowsOf(player)
    .filter(({ type }) => !period || type === period)
    .map(row => ({ row, task: taskOf(player, row) }))
    .filter(({ row, task }) => task.state !== TaskState.Open || isPossible(player, row))
    .map(({ task }) => task);

const watch = new ProgressWatch(tasksOf, (player, msgActiveTask) =>
  player.push(ProtoDef.SendActiveTaskResp, { msgActiveTask }),
);

function claim(player: Player, id: number): null {
  const row = rowsOf(player).find(row => row.id === id) ?? refuse(Refusal.BadRequest);
  const msgActiveTask = markClaimed(PERIODS[row.type as TaskPeriod].statesOf(player), taskOf(player, row));
  watch.markSent(player, msgActiveTask);
  // As in the client, only the first activity that runs adds its extra reward.
  const extra = row.actRew.find(({ actId }) => runningPeriod(player, actId));
  reward(player, RewardType.GET_ITEM, extra ? [...row.reward, extra] : row.reward);
  player.push(ProtoDef.RecActiveTaskRewResp, { msgActiveTask });
  // The all-done task moves on through this action.
  recordAction(player, PlayerAction.TaskClaim, { detail: row.type });
  return null;
}

/** Daily and weekly tasks. They count the actions of the whole day or week, also those before they were unlocked. */
export default {
  answers: {
    [ProtoDef.ActiveDataResp]: player => ({
      msgActiveData: [TaskPeriod.Daily, TaskPeriod.Weekly].map(type => ({
        type,
        msgActiveTask: tasksOf(player, type),
      })),
    }),
    [ProtoDef.RecActiveTaskRewResp]: (player, { id }) => claim(player, id),
  },
  enter(player) {
    countLoginDay(player);
    watch.check(player);
    if (tasksOf(player).some(isClaimable)) player.push(ProtoDef.SendActiveTaskRedResp, {});
  },
  ...watch.hooks,
} satisfies Feature;
