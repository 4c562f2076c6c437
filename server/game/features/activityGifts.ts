import { DAILY_GIFT_STEPS, EActRowType, EActivityType as Kind } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { MsgOptionalPack } from '#formats/messages/activityRewards';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import { activityKind } from '../activityKind';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import type { Sale } from '../sales';
import { startOfDay } from '../time/calendar';

/** How often each pack was bought, by row id. */
type Bought = Record<number, number | undefined>;

const addOne = (bought: Bought, id: number): void => {
  bought[id] = (bought[id] ?? 0) + 1;
};

// --- One pack for a limited time -------------------------------------------------------------

const limited = activityKind(Kind.LimitGift, 'BusActRecGiftCfg', () => ({ buyNum: 0 }));

const limitedSale: Sale = {
  offer(player, { actId, menuId }) {
    const activity = limited.get(player, actId);
    const row = activity.row(menuId);
    if (activity.state.buyNum >= row.lim) refuse(Refusal.SoldOut);
    return { shopIds: [row.shopId], coupons: row, goods: row.reward, record: () => void activity.state.buyNum++ };
  },
  // The purchase may arrive after a reconnect, when the activity is over.
  pushState(player, { actId }) {
    const activity = limited.running(player).find(({ activityId }) => activityId === actId);
    if (activity) player.push(ProtoDef.onLimitGiftActiDataReq_1324000, activity.state);
  },
};

// --- Weekly packs ----------------------------------------------------------------------------

const weekly = activityKind(Kind.WonderfulAct, 'WeekGiftCfg', (): Bought => ({}));

const weeklyLeft = (bought: Bought, { id, exchageTimes }: Cfg<'WeekGiftCfg'>): number =>
  exchageTimes - (bought[id] ?? 0);

function weeklyInfo(player: Player, activityId: number) {
  const { rows, state } = weekly.get(player, activityId);
  return { activityId, cells: rows.map(row => ({ configId: row.id, leftTimes: weeklyLeft(state, row) })) };
}

function weeklyPack(player: Player, activityId: number, id: number, isFree: boolean) {
  const activity = weekly.get(player, activityId);
  const row = activity.row(id);
  if (isFree !== !row.shopId) refuse(refusals.codes.NoGoods);
  if (weeklyLeft(activity.state, row) <= 0) refuse(Refusal.SoldOut);
  return { row, bought: activity.state };
}

const weeklySale: Sale = {
  // Its orders name no activity.
  offer(player, { menuId }) {
    const { busActId } = tables.WeekGiftCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    const { row, bought } = weeklyPack(player, busActId, menuId, false);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: row.reward,
      vipExp: row.exp,
      rewardType: RewardType.WEEKGIFT,
      soldBy: busActId,
      record: () => addOne(bought, menuId),
    };
  },
};

// --- Daily packs -----------------------------------------------------------------------------

const daily = activityKind(Kind.DailyGift, 'DailyGiftCfg', () => ({}));

/**
 * The first paid pack of each day is a step on the track: `purNum`. The day after the last, the next turn begins.
 * The page shows no end, so the paid steps outlast the activity's periods.
 */
const dailyStateOf = keep('dailyGifts', () => ({ day: 0, bought: {} as Bought, purNum: 0, turn: 0 }));

function dailyToday(player: Player, aid: number) {
  const { rows } = daily.get(player, aid);
  const state = dailyStateOf(player);
  const day = startOfDay(player.game.now);
  if (state.day !== day) {
    Object.assign(state, { day, bought: {} });
    if (state.purNum >= DAILY_GIFT_STEPS) Object.assign(state, { purNum: 0, turn: state.turn + 1 });
  }
  const ofType = (wanted: EActRowType) =>
    rows.filter(({ type, turnMin, turnMax }) => type === wanted && turnMin <= state.turn && state.turn <= turnMax);
  const packs = ofType(EActRowType.Single);
  const onSale = packs.filter(({ id, exTimes }) => (state.bought[id] ?? 0) < exTimes);
  return { state, packs, onSale, prize: ofType(EActRowType.Overall).flatMap(({ buy }) => buy) };
}

function dailyInfo(player: Player, aid: number) {
  const { state, packs } = dailyToday(player, aid);
  const { bought, purNum, turn } = state;
  const buys = packs.map(({ id, shopId }) => ({ shopId, num: bought[id] ?? 0 }));
  return { buys, purNum, turn, isReward: purNum >= DAILY_GIFT_STEPS };
}

const dailySale: Sale = {
  offer(player, { actId, menuId }) {
    const { state, packs, onSale, prize } = dailyToday(player, actId);
    const row = onSale.find(({ id, shopId }) => id === menuId && shopId) ?? refuse(Refusal.SoldOut);
    const isStep = !packs.some(({ id, shopId }) => shopId && state.bought[id]);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: [...row.buy, ...(isStep && state.purNum + 1 === DAILY_GIFT_STEPS ? prize : [])],
      vipExp: row.vipExp,
      rewardType: RewardType.DailyGift,
      record() {
        addOne(state.bought, menuId);
        if (isStep) state.purNum++;
      },
    };
  },
};

// --- Packs whose contents the player chooses -------------------------------------------------

const optional = activityKind(Kind.Act6254, 'OptionalCfg', (): Record<number, MsgOptionalPack> => ({}));

function packOf(packs: Record<number, MsgOptionalPack>, id: number): MsgOptionalPack {
  packs[id] ??= { id, subscript: [], buyNum: 0 };
  return packs[id];
}

/** Refuses a pack that is sold out, and a choice that does not fill its three slots. */
function chosenGoods(row: Cfg<'OptionalCfg'>, { buyNum, subscript }: MsgOptionalPack): GItem[] {
  const slots = [row.reward2, row.reward3, row.reward4];
  if (buyNum >= row.limit) refuse(Refusal.SoldOut);
  if (subscript.length !== slots.length) refuse(Refusal.BadRequest);
  return slots.map((candidates, slot) => candidates[subscript[slot]] ?? refuse(Refusal.BadRequest));
}

const optionalSale: Sale = {
  offer(player, { actId, menuId }) {
    const activity = optional.get(player, actId);
    const row = activity.row(menuId);
    const pack = packOf(activity.state, menuId);
    const goods = [...row.reward1, ...chosenGoods(row, pack)];
    return { shopIds: [row.shopId], goods, vipExp: row.exp, record: () => void pack.buyNum++ };
  },
  pushState(player, { actId, menuId }) {
    const activity = optional.running(player).find(({ activityId }) => activityId === actId);
    if (!activity) return;
    player.push(ProtoDef.onUpdatePackActiResp_1331050, {
      activityId: actId,
      msgOptionalPack: packOf(activity.state, menuId),
    });
  },
};

export default {
  answers: {
    [ProtoDef.onLimitGiftActiDataReq_1324000]: (player, { activityId }) => limited.get(player, activityId).state,
    [ProtoDef.WeekGiftDataResp]: (player, { activityId }) => weeklyInfo(player, activityId),
    [ProtoDef.GetWeekRechargeAwardResp]: (player, { activityId, configId }) => {
      const { row, bought } = weeklyPack(player, activityId, configId, true);
      addOne(bought, configId);
      reward(player, RewardType.WEEKGIFT, row.reward);
      return { activityId, configId, leftTimes: weeklyLeft(bought, row) };
    },
    [ProtoDef.DailyInfoResp]: (player, { aid }) => dailyInfo(player, aid),
    [ProtoDef.RewardResp]: (player, { aid }) => {
      const { state, onSale } = dailyToday(player, aid);
      const row = onSale.find(({ shopId }) => !shopId) ?? refuse(Refusal.Received);
      addOne(state.bought, row.id);
      reward(player, RewardType.DailyGift, row.buy);
      return {};
    },
    [ProtoDef.onOptionalActiDataReq_1331000]: (player, { activityId }) => {
      const { rows, state } = optional.get(player, activityId);
      return { msgOptionalPacks: rows.map(({ id }) => packOf(state, id)) };
    },
    [ProtoDef.onFitPackActiReq_1331001]: (player, { activityId, id, subscript }) => {
      const activity = optional.get(player, activityId);
      const row = activity.row(id);
      const pack = packOf(activity.state, id);
      chosenGoods(row, { ...pack, subscript });
      pack.subscript = subscript;
      return { activityId, id, subscript };
    },
  },
  sales: {
    [EFuncType.LimitGift]: limitedSale,
    [EFuncType.WeekGift]: weeklySale,
    // It has no function: its orders name the kind.
    [Kind.DailyGift as number]: dailySale,
    [EFuncType.Act6254]: optionalSale,
  },
  activityFlags: {
    [Kind.WonderfulAct](player, { activityId }) {
      const { rows, state } = weekly.get(player, activityId);
      return rows.some(row => !row.shopId && weeklyLeft(state, row) > 0);
    },
    [Kind.DailyGift]: (player, { activityId }) => dailyToday(player, activityId).onSale.some(({ shopId }) => !shopId),
  },
} satisfies Feature;
