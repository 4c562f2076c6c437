import { EActivityType } from '#enums/activity';
import {
  CarnivalClaim,
  CarnivalLimit,
  CarnivalPrivilege,
  CarnivalSetting,
  CarnivalTaskGroup,
  CarnivalTaskStatus,
} from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { isGoodsOpen } from '#formats/carnival';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { CarnivalGoal, DAILY_PACK } from '../../tables/carnival';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/eventRefusals';
import { Item } from '../../tables/items';
import { activityKind, rowsOfPeriod } from '../activityKind';
import { mailUnclaimed } from '../activityPrizes';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { canPay, multiply, pay, receive, reward, showReward, sum } from '../goods';
import type { Player } from '../Player';
import { type ActionRecord, PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import type { Sale } from '../sales';
import { goodsOf, setting } from '../setting';
import { startOfDay, startOfMonth, startOfWeek } from '../time/calendar';

/** A count that starts anew with each day, week or month: `since` is the start of the one that it belongs to. */
interface Tally {
  since: number;
  count: number;
  isClaimed?: boolean;
}

const kind = activityKind(EActivityType.CrazyMoon, 'BusActMonthRewardCfg', () => ({
  level: 1,
  exp: 0,
  type: CarnivalPrivilege.None,
  /** Whether the player has bought the privilege or a level. */
  isPaidFor: false,
  /** By level. */
  marks: {} as Record<number, CarnivalClaim[]>,
  tasks: {} as Record<number, Tally>,
  bought: {} as Record<number, Tally>,
  packDay: 0,
}));
type Pass = ReturnType<typeof kind.get>;

const { codes } = refusals;

function passOf(player: Player, activityId: number): Pass {
  checkOpen(player, EFuncType.CrazyMoon);
  return kind.get(player, activityId);
}

const openPasses = (player: Player): Pass[] => (isOpen(player, EFuncType.CrazyMoon) ? kind.running(player) : []);

function tallyOf(tallies: Record<number, Tally>, id: number, since = 0): Tally {
  if (tallies[id]?.since !== since) tallies[id] = { since, count: 0 };
  return tallies[id];
}

// --- Levels --------------------------------------------------------------------------------

const reachedRows = ({ rows, state }: Pass) => rows.filter(({ level }) => level <= state.level);
const levelsLeft = ({ rows, state }: Pass): number => rows.length - state.level;

const levelsOf = (pass: Pass) => ({
  activityId: pass.activityId,
  lvAwards: reachedRows(pass).map(({ level }) => ({ lv: level, status: pass.state.marks[level] ?? [0] })),
});

function addExp({ rows, state }: Pass, exp: number): void {
  state.exp += exp;
  for (const row of rows.filter(({ level }) => level > state.level)) {
    if (state.exp < row.exp) return;
    state.exp -= row.exp;
    state.level = row.level;
  }
  state.exp = 0;
}

/** Pass experience shows among the rewards as a prop, but goes into the pass. */
function rewardWithExp(player: Player, pass: Pass, goods: readonly GItem[]): void {
  for (const entry of goods)
    if (entry.id === Item.CarnivalExp) addExp(pass, entry.num);
    else receive(player, [entry]);
  showReward(player, RewardType.GET_ITEM, goods);
}

function openClaims(pass: Pass) {
  const { marks, type: privilege } = pass.state;
  const offered = privilege ? [CarnivalClaim.Free, CarnivalClaim.Advanced] : [CarnivalClaim.Free];
  return reachedRows(pass)
    .flatMap(row => offered.map(mark => ({ row, mark })))
    .filter(({ row, mark }) => !marks[row.level]?.includes(mark))
    .map(claim => ({ ...claim, goods: claim.mark === CarnivalClaim.Free ? claim.row.reward : claim.row.otherReward }));
}

function claimLevels(player: Player, pass: Pass, lv: number, type: CarnivalClaim): void {
  const { marks } = pass.state;
  const claims = openClaims(pass).filter(
    ({ row, mark }) => type === CarnivalClaim.All || (row.level === lv && mark === type),
  );
  if (!claims.length) refuse(codes.NothingToClaim);
  for (const { row, mark } of claims) marks[row.level] = [...(marks[row.level] ?? []), mark];
  reward(player, RewardType.CrazyMoonRew, sum(claims.flatMap(({ goods }) => goods)));
}

kind.onEnd((player, pass) => {
  const goods = openClaims(pass).flatMap(claim => claim.goods);
  if (pass.state.isPaidFor) mailUnclaimed(player, pass, goods);
});

// --- Tasks ---------------------------------------------------------------------------------

type TaskRow = Cfg<'BusActMonthTaskCfg'>;

const GOAL_ACTIONS: Record<number, [kind: PlayerAction, detail?: number]> = {
  [CarnivalGoal.Login]: [PlayerAction.Login],
  [CarnivalGoal.CollectIdle]: [PlayerAction.CollectIdle],
  [CarnivalGoal.QuickExplore]: [PlayerAction.QuickExplore],
  [CarnivalGoal.Summon]: [PlayerAction.Summon],
  [CarnivalGoal.HeroLevelUp]: [PlayerAction.HeroLevelUp],
  [CarnivalGoal.Win]: [PlayerAction.Win],
  [CarnivalGoal.Bounty]: [PlayerAction.Bounty],
  [CarnivalGoal.Wish]: [PlayerAction.Wish],
  [CarnivalGoal.Purchase]: [PlayerAction.Purchase],
  [CarnivalGoal.SpendDiamonds]: [PlayerAction.Spend, RoleAttrEnum.Diamond],
};

const TASK_RESETS: Record<number, ((now: number) => number) | undefined> = {
  [CarnivalTaskGroup.Daily]: startOfDay,
  [CarnivalTaskGroup.Weekly]: startOfWeek,
};

const progressOf = ({ game }: Player, { state }: Pass, { id, type }: TaskRow): Tally =>
  tallyOf(state.tasks, id, TASK_RESETS[type]?.(game.now));

function taskOf(player: Player, pass: Pass, row: TaskRow) {
  const { count, isClaimed } = progressOf(player, pass, row);
  const unclaimed = count < row.value ? CarnivalTaskStatus.Unfinished : CarnivalTaskStatus.Claimable;
  return { taskId: row.id, num: count, status: isClaimed ? CarnivalTaskStatus.Claimed : unclaimed };
}

function countAction(player: Player, pass: Pass, action: ActionRecord): void {
  const taskAwards = [];
  for (const row of rowsOfPeriod('BusActMonthTaskCfg', pass)) {
    const [wanted, detail = action.detail] = GOAL_ACTIONS[row.typeId];
    const progress = progressOf(player, pass, row);
    if (wanted !== action.kind || detail !== action.detail || progress.count >= row.value) continue;
    progress.count = Math.min(row.value, progress.count + action.amount);
    if (progress.count === row.value) taskAwards.push(taskOf(player, pass, row));
  }
  if (taskAwards.length) player.push(ProtoDef.updateTaskProgressResp, { activityId: pass.activityId, taskAwards });
}

/** Whether the go button leads to an open function. Until then the task is not listed. */
const isPossible = (player: Player, { getPath: [jump] }: TaskRow): boolean =>
  isOpen(player, tables.InterfaceIdCfg.get(jump)!.functionId);

function dataOf(player: Player, pass: Pass) {
  const { level, exp, type, packDay } = pass.state;
  const tasks = rowsOfPeriod('BusActMonthTaskCfg', pass).filter(row => isPossible(player, row));
  const taskAwards = tasks.map(row => taskOf(player, pass, row));
  const isDayGift = packDay === startOfDay(player.game.now);
  return { ...levelsOf(pass), level, exp, type, isAdvance: type !== CarnivalPrivilege.None, taskAwards, isDayGift };
}

// --- Shop and privileges ---------------------------------------------------------------------

type GoodsRow = Cfg<'BusActMonthShopCfg'>;

const LIMIT_RESETS: Record<number, ((now: number) => number) | undefined> = {
  [CarnivalLimit.Day]: startOfDay,
  [CarnivalLimit.Week]: startOfWeek,
  [CarnivalLimit.Month]: startOfMonth,
};

const goodsRows = (pass: Pass): GoodsRow[] => rowsOfPeriod('BusActMonthShopCfg', pass);

const boughtOf = ({ game }: Player, { state }: Pass, { id, limit }: GoodsRow): Tally =>
  tallyOf(state.bought, id, LIMIT_RESETS[limit]?.(game.now));

const shopOf = (player: Player, pass: Pass) => ({
  activityId: pass.activityId,
  goods: goodsRows(pass).map(row => ({ goodsId: row.id, hasBuyTimes: boughtOf(player, pass, row).count })),
});

function buyGoods(player: Player, pass: Pass, goodsId: number, count: number): void {
  const row = goodsRows(pass).find(({ id }) => id === goodsId);
  if (!row || count < 1) refuse(Refusal.BadRequest);
  if (!isGoodsOpen(row, pass.state)) refuse(Refusal.NotReached);
  const bought = boughtOf(player, pass, row);
  if (row.numLimit && bought.count + count > row.numLimit) refuse(Refusal.SoldOut);
  pay(player, multiply([row.cost], count));
  bought.count += count;
  reward(player, RewardType.GET_ITEM, multiply([row.content], count));
  recordAction(player, PlayerAction.Purchase, { amount: count, detail: EFuncType.CrazyMoon, id: goodsId });
}

const sale: Sale = {
  offer(player, { actId, menuId }) {
    const pass = passOf(player, actId);
    const row = rowsOfPeriod('BusActMonthBuyCfg', pass).find(({ id }) => id === menuId) ?? refuse(Refusal.BadRequest);
    if (pass.state.type) refuse(codes.HasPrivilege);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: row.reward,
      rewardType: RewardType.CrazyMoon,
      record() {
        Object.assign(pass.state, { type: row.type, isPaidFor: true });
        if (row.type === CarnivalPrivilege.High) addExp(pass, setting(CarnivalSetting.HighPrivilegeExp));
      },
    };
  },
  pushState(player) {
    for (const pass of kind.running(player)) {
      player.push(ProtoDef.LevelAwardResp, levelsOf(pass));
      // A coupon opens the offer without the pass's window, which would ask for this.
      player.push(ProtoDef.CarnivalMonthResp, dataOf(player, pass));
    }
  },
};

export default {
  answers: {
    [ProtoDef.CarnivalMonthResp]: (player, { activityId }) => dataOf(player, passOf(player, activityId)),
    [ProtoDef.TaskAwardResp]: (player, { activityId, taskId }) => {
      const pass = passOf(player, activityId);
      const row =
        rowsOfPeriod('BusActMonthTaskCfg', pass).find(({ id }) => id === taskId) ?? refuse(Refusal.BadRequest);
      if (taskOf(player, pass, row).status !== CarnivalTaskStatus.Claimable) refuse(codes.NothingToClaim);
      progressOf(player, pass, row).isClaimed = true;
      rewardWithExp(player, pass, row.reward);
      return { ...levelsOf(pass), taskId, status: CarnivalTaskStatus.Claimed };
    },
    [ProtoDef.LevelAwardResp]: (player, { activityId, lv, type }) => {
      const pass = passOf(player, activityId);
      claimLevels(player, pass, lv, type);
      return levelsOf(pass);
    },
    [ProtoDef.BuyLevelResp]: (player, { activityId, lvNum }) => {
      const pass = passOf(player, activityId);
      if (lvNum < 1) refuse(Refusal.BadRequest);
      if (lvNum > levelsLeft(pass)) refuse(Refusal.MaxLevel);
      pay(player, multiply(goodsOf(CarnivalSetting.LevelPrice), lvNum));
      pass.state.level += lvNum;
      pass.state.isPaidFor = true;
      return { ...levelsOf(pass), level: pass.state.level };
    },
    [ProtoDef.GetAdvanceDayGiftResp]: (player, { activityId }) => {
      const pass = passOf(player, activityId);
      const today = startOfDay(player.game.now);
      if (!pass.state.type) refuse(codes.NoPrivilege);
      if (pass.state.packDay === today) refuse(Refusal.Received);
      pass.state.packDay = today;
      rewardWithExp(player, pass, DAILY_PACK);
      return { activityId };
    },
    [ProtoDef.onGetMonthShopData]: (player, { activityId }) => shopOf(player, passOf(player, activityId)),
    [ProtoDef.onBuyMonthGood]: (player, { activityId, goodsId, buyNum }) => {
      const pass = passOf(player, activityId);
      buyGoods(player, pass, goodsId, buyNum);
      player.push(ProtoDef.onGetMonthShopData, shopOf(player, pass));
      return null;
    },
  },
  sales: { [EFuncType.CrazyMoon]: sale },
  redPoints: {
    [EFuncType.CrazyMoonTab3]: player =>
      openPasses(player).some(pass =>
        goodsRows(pass).some(row => boughtOf(player, pass, row).count < row.numLimit && canPay(player, [row.cost])),
      ),
  },
  onAction(player, action) {
    for (const pass of kind.running(player)) countAction(player, pass, action);
    // The new level may have opened the pass, whose state marks its button.
    if (action.kind === PlayerAction.LevelUp)
      for (const pass of openPasses(player)) player.push(ProtoDef.CarnivalMonthResp, dataOf(player, pass));
  },
} satisfies Feature;
