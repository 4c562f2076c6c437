import { EActTaskStatus } from '#enums/activityGames';
import { RewardType } from '#enums/RewardType';
import type { FishRiskTask } from '#formats/messages/activityGames';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import { rowsOfPeriod } from './activityKind';
import type { ActivityPeriod } from './activityPeriods';
import { canRepeat } from './goals';
import { reward } from './goods';
import type { Player } from './Player';
import { actionsToday, actionTotal, type PlayerAction } from './playerActions';
import { refuse } from './refuse';

type Task = Cfg<'FishRiskTaskCfg'>;

export interface TaskState {
  /** By task type: the player's total before the period. */
  before: Record<number, number>;
  claimed: number[];
}

type WithTasks = ActivityPeriod & { state: { tasks: TaskState } };

const goalOf = ({ showNum }: Task): number => showNum.at(-1) ?? 1;
const actionOf = ({ value }: Task): [PlayerAction, number] => [value.action, value.detail];

/** The tasks that earn dice or keys. The rows of one task type are its repeats, and only the next one is listed. */
export function activityTasks(table: 'FishRiskTaskCfg' | 'LuckTreasureTaskCfg') {
  /** A period's state is made on the player's first day in it, so all of today's actions belong to it. */
  function begin(player: Player): TaskState {
    const before = [...tables[table].values()].map(task => [
      task.typeId,
      actionTotal(player, ...actionOf(task)) - actionsToday(player, ...actionOf(task)),
    ]);
    return { before: Object.fromEntries(before), claimed: [] };
  }

  function list(player: Player, activity: WithTasks): FishRiskTask[] {
    const { before, claimed } = activity.state.tasks;
    const rows = rowsOfPeriod(table, activity);
    return [...new Set(rows.map(({ typeId }) => typeId))].flatMap(typeId => {
      const repeats = rows.filter(row => row.typeId === typeId);
      const next = repeats.find(({ id }) => !claimed.includes(id));
      const task = next ?? repeats.at(-1)!;
      const goal = goalOf(task);
      if (!next) return { templateId: task.id, num: goal, rewardStatus: EActTaskStatus.Claimed };
      const used = repeats.slice(0, repeats.indexOf(next)).reduce((total, row) => total + goalOf(row), 0);
      const num = Math.min(goal, actionTotal(player, ...actionOf(task)) - (before[typeId] ?? 0) - used);
      if (num >= goal) return { templateId: task.id, num, rewardStatus: EActTaskStatus.Done };
      return canRepeat(player, ...actionOf(task))
        ? { templateId: task.id, num, rewardStatus: EActTaskStatus.Open }
        : [];
    });
  }

  function claim(player: Player, activity: WithTasks, tid: number): void {
    const { claimed } = activity.state.tasks;
    if (claimed.includes(tid)) refuse(Refusal.Received);
    const task = list(player, activity).find(({ templateId }) => templateId === tid) ?? refuse(Refusal.BadRequest);
    if (task.rewardStatus !== EActTaskStatus.Done) refuse(Refusal.NotReached);
    claimed.push(tid);
    reward(player, RewardType.GET_ITEM, tables[table].get(tid)!.reward);
  }

  const isAnyDone = (player: Player, activity: WithTasks): boolean =>
    list(player, activity).some(({ rewardStatus }) => rewardStatus === EActTaskStatus.Done);

  return { begin, list, claim, isAnyDone };
}
