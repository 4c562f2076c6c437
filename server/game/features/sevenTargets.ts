import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { TARGET_EVENT_DAYS, TARGET_TASK_DAYS, TargetGoal, TargetStatus, TaskState } from '#enums/tasks';
import type { SevenTarget } from '#formats/messages/tasks';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { isClaimable, markClaimed, type Progress, ProgressWatch, progressOf, type TaskStates } from '../goals';
import { pay, reward } from '../goods';
import { measures } from '../measures';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import type { Sale } from '../sales';
import { daysBetween } from '../time/calendar';

type Counts = Record<number, number>;

const STATUS = {
  [TaskState.Open]: TargetStatus.Open,
  [TaskState.Claimable]: TargetStatus.Claimable,
  [TaskState.Claimed]: TargetStatus.Claimed,
};

const eventOf = keep('sevenTargets', () => ({
  states: {} as TaskStates,
  /** The progress as last measured: it stands still on the last day. */
  nums: {} as Counts,
  shops: {} as Counts,
  recharges: {} as Counts,
  finalRewards: [] as number[],
}));

/** The day of the role's creation is day 1. */
const dayOf = ({ record, game }: Player): number => daysBetween(record.created, game.now) + 1;

const isRunning = (player: Player): boolean =>
  isOpen(player, EFuncType.QiriTarget) && dayOf(player) <= TARGET_EVENT_DAYS;

/** Refuses outside the event, and a row that is unknown or whose day has not come. */
function checkRow<Row extends { id: number; day?: number }>(player: Player, row: Row | undefined): Row {
  checkOpen(player, EFuncType.QiriTarget);
  if (!isRunning(player)) refuse(refusals.codes.Ended);
  if (!row) refuse(Refusal.BadRequest);
  if ((row.day ?? 0) > dayOf(player)) refuse(Refusal.NotOpen);
  return row;
}

// --- Tasks ---------------------------------------------------------------------------------------

function taskOf(player: Player, { id, type, con }: Cfg<'SevenTargetTaskCfg'>): Progress {
  const { states, nums } = eventOf(player);
  // Whoever missed the task's day is measured once, on the last day.
  const isOver = dayOf(player) > TARGET_TASK_DAYS && id in nums;
  const measure = isOver ? () => nums[id] : measures[TargetGoal[type] as keyof typeof TargetGoal];
  const task = progressOf(player, states, id, con, measure);
  nums[id] = task.num;
  return task;
}

/** Those of the days that have come. */
function tasksOf(player: Player): Progress[] {
  const today = dayOf(player);
  return [...tables.SevenTargetTaskCfg.values()].filter(({ day }) => day <= today).map(row => taskOf(player, row));
}

const targetOf = ({ id, num, state }: Progress): SevenTarget => ({ templateId: id, num, status: STATUS[state] });

const purchases = (counts: Counts): SevenTarget[] =>
  Object.entries(counts).map(([id, num]) => ({ templateId: Number(id), num, status: 0 }));

function infoOf(player: Player) {
  const { shops, recharges, finalRewards } = eventOf(player);
  return {
    tasks: tasksOf(player).map(targetOf),
    shops: purchases(shops),
    recharges: purchases(recharges),
    finalRewards,
    startTime: player.record.created,
  };
}

const pushInfo = (player: Player): void => player.push(ProtoDef.QiriTargetInfoReq, infoOf(player));

/** The push of a task changes only its progress on the client, so a finished one is followed by the whole state. */
const watch = new ProgressWatch(
  player => (isRunning(player) ? tasksOf(player) : []),
  (player, changed) => {
    for (const task of changed) player.push(ProtoDef.QiriTargetTaskUpdate, { tasks: targetOf(task) });
    if (changed.some(isClaimable)) pushInfo(player);
  },
);

type Claim = ProtoDef.QiriTargetTaskRew | ProtoDef.QiriTargetFinalRew | ProtoDef.QiriTargetShopBuy;

function grant(player: Player, request: Claim, goods: readonly GItem[]): null {
  reward(player, RewardType.GET_ITEM, goods);
  player.push(request, {});
  pushInfo(player);
  return null;
}

function claimTask(player: Player, id: number): null {
  const row = checkRow(player, tables.SevenTargetTaskCfg.get(id));
  watch.markSent(player, markClaimed(eventOf(player).states, taskOf(player, row)));
  return grant(player, ProtoDef.QiriTargetTaskRew, row.reward);
}

/** Each finished task counts, and each row that was bought at least once. */
function claimFinal(player: Player, id: number): null {
  const row = checkRow(player, tables.SevenTargetFinalRCfg.get(id));
  const { shops, recharges, finalRewards } = eventOf(player);
  const finished = tasksOf(player).filter(({ state }) => state !== TaskState.Open);
  if (finalRewards.includes(id)) refuse(Refusal.Received);
  if (finished.length + Object.keys(shops).length + Object.keys(recharges).length < row.con) refuse(Refusal.NotReached);
  finalRewards.push(id);
  return grant(player, ProtoDef.QiriTargetFinalRew, [row.reward]);
}

// --- The shop ------------------------------------------------------------------------------------

function buy(player: Player, id: number): null {
  const { numLimit, buyCon, cost, content } = checkRow(player, tables.SevenTargetShopCfg.get(id));
  const { shops } = eventOf(player);
  const { level, vipLevel } = roleOf(player);
  if ((shops[id] ?? 0) >= numLimit) refuse(Refusal.SoldOut);
  if (buyCon.length && !buyCon.some(({ lv = 0, vip = 0 }) => level >= lv && vipLevel >= vip))
    refuse(Refusal.NotReached);
  pay(player, [cost]);
  shops[id] = (shops[id] ?? 0) + 1;
  recordAction(player, PlayerAction.Purchase, { detail: EFuncType.QiriTarget, id });
  return grant(player, ProtoDef.QiriTargetShopBuy, [content]);
}

const sale: Sale = {
  offer(player, { menuId }) {
    const row = checkRow(player, tables.SevenTargetChargeCfg.get(menuId));
    const { recharges } = eventOf(player);
    const bought = recharges[menuId] ?? 0;
    if (bought >= row.exchageTimes) refuse(Refusal.SoldOut);
    const record = () => {
      recharges[menuId] = bought + 1;
    };
    return { shopIds: [row.shopId], goods: row.reward, record };
  },
  pushState: pushInfo,
};

export default {
  answers: {
    [ProtoDef.QiriTargetInfoReq]: infoOf,
    [ProtoDef.QiriTargetTaskRew]: (player, { templateId }) => claimTask(player, templateId),
    [ProtoDef.QiriTargetFinalRew]: (player, { templateId }) => claimFinal(player, templateId),
    [ProtoDef.QiriTargetShopBuy]: (player, { templateId }) => buy(player, templateId),
  },
  sales: { [EFuncType.QiriTarget]: sale },
  redPoints: { [EFuncType.QiriTarget]: player => isRunning(player) && tasksOf(player).some(isClaimable) },
  enter: player => watch.check(player),
  ...watch.hooks,
} satisfies Feature;
