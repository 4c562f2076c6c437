import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { VipGoal, VipTaskState } from '#enums/vip';
import type { ResponseOf } from '#formats/messages';
import type { MsgVipTask } from '#formats/messages/vip';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { measureGoal, measures } from '../measures';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { taskRoadOf } from '../taskRoad';
import { levelRewardsOf } from './vip';

type Row = Cfg<'VIPTaskCfg'>;

/** A finished task stays finished, also if the player gives away the heroes that it counted. */
function taskOf(player: Player, { id, type, value, type2, value2 }: Row): MsgVipTask {
  const { states } = taskRoadOf(player);
  const goals = [[type, value], ...(type2 ? [[type2, value2]] : [])] as [VipGoal, number[]][];
  const progress = goals.map(([type, numbers]) => {
    const target = numbers.at(-1)!;
    const measure = measures[VipGoal[type] as keyof typeof VipGoal];
    return { type, target, schedule: states[id] ? target : measureGoal(player, numbers, measure) };
  });
  if (progress.every(({ schedule, target }) => schedule === target)) states[id] ??= VipTaskState.Get;
  const msgContainTask = progress.map(({ type, schedule }) => ({ type, schedule }));
  return { taskId: id, msgContainTask, state: states[id] ?? VipTaskState.Go };
}

const heldRows = (player: Player): Row[] =>
  [...tables.VIPTaskCfg.values()].filter(({ group }) => group === taskRoadOf(player).group);

/** The state of each task as last sent to each client, as JSON. */
const sentTasks = new WeakMap<Player, Map<number, string>>();

/** The held tasks, for a message that carries them all. */
function tasksToSend(player: Player): MsgVipTask[] {
  const tasks = heldRows(player).map(row => taskOf(player, row));
  sentTasks.set(player, new Map(tasks.map(task => [task.taskId, JSON.stringify(task)])));
  return tasks;
}

function pushProgress(player: Player): void {
  const sent = sentTasks.get(player);
  if (!sent || !player.connection) return;
  for (const msgVipTask of tasksToSend(player))
    if (sent.get(msgVipTask.taskId) !== JSON.stringify(msgVipTask)) player.push(ProtoDef.VipTaskUpdate, { msgVipTask });
}

function stateOf(player: Player): ResponseOf<ProtoDef.VipData> {
  const { group, isGroupClaimed } = taskRoadOf(player);
  return {
    msgRewardState: levelRewardsOf(player),
    msgVipTask: tasksToSend(player),
    ...(isGroupClaimed && { msgTaskGroupRewState: { group, state: VipTaskState.Got } }),
  };
}

function claimTask(player: Player, taskId: number): MsgVipTask {
  const row = heldRows(player).find(({ id }) => id === taskId) ?? refuse(Refusal.BadRequest);
  const { state } = taskOf(player, row);
  if (state !== VipTaskState.Get) refuse(state === VipTaskState.Got ? Refusal.Received : Refusal.NotReached);
  taskRoadOf(player).states[taskId] = VipTaskState.Got;
  reward(player, RewardType.VIP_TASK, row.reward);
  return taskOf(player, row);
}

/** Task rewards that were not claimed yet come with the group's: the next group replaces their tasks. */
function claimGroup(player: Player): ResponseOf<ProtoDef.RecTaskGroupRewResp> {
  const road = taskRoadOf(player);
  const { group, num, reward: prize } = tables.VIPTaskGroupCfg.get(road.group)!;
  if (road.isGroupClaimed) refuse(Refusal.Received);
  const finished = heldRows(player).filter(row => taskOf(player, row).state !== VipTaskState.Go);
  if (finished.length < num) refuse(Refusal.NotReached);

  const hasNext = tables.VIPTaskGroupCfg.has(group + 1);
  const unclaimed = hasNext ? finished.filter(({ id }) => road.states[id] === VipTaskState.Get) : [];
  if (hasNext) startGroup(player, group + 1);
  else road.isGroupClaimed = true;
  const newVipTask = hasNext ? tasksToSend(player) : [];
  reward(player, RewardType.VIP_TASK, [...prize, ...unclaimed.flatMap(row => row.reward)]);
  return { msgTaskGroupRewState: { group, state: VipTaskState.Got }, newVipTask };
}

function startGroup(player: Player, group: number): void {
  if (!tables.VIPTaskGroupCfg.has(group)) refuse(Refusal.BadRequest);
  Object.assign(taskRoadOf(player), { group, states: {}, isGroupClaimed: false });
}

export default {
  answers: {
    [ProtoDef.VipData]: stateOf,
    [ProtoDef.DrawVipTaskRew]: (player, { taskId }) => ({ msgVipTask: claimTask(player, taskId), newVipTask: [] }),
    [ProtoDef.RecTaskGroupRewResp]: claimGroup,
  },
  commands: {
    jumpVipTaskGroup: withNumbers((player, group) => {
      startGroup(player, group);
      player.push(ProtoDef.VipData, stateOf(player));
    }),
  },
  onAction: pushProgress,
  // Goals such as power change without an action.
  tick: game => game.everybody().forEach(pushProgress),
} satisfies Feature;
