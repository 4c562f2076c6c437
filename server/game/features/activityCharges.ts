import { EActRowType, EActivityType as Kind } from '#enums/activity';
import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../../tables/errors';
import { activityKind } from '../activityKind';
import { claimedTiers, mailOnce, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import { take } from '../goods';
import type { Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { totalPaid } from '../sales';
import { daysBetween, startOfDay } from '../time/calendar';

// --- A target for each day, paid by mail -----------------------------------------------------

/** `rmb` holds the amounts by the activity's day, from 1. */
const daily = activityKind(Kind.DayCharge, 'BusActDayChargeCfg', () => ({
  ...nonePaid(),
  rmb: {} as Record<number, number>,
}));
type Daily = ReturnType<typeof daily.get>;

const dayOf = ({ game }: Player, { startTime }: Daily): number => daysBetween(startTime, game.now) + 1;

const metDays = ({ rows, state }: Daily) =>
  rows.filter(({ type, day, charge }) => type === EActRowType.Single && state.rmb[day] >= charge);

function dailyInfo(player: Player, aid: number) {
  const activity = daily.get(player, aid);
  const day = Object.entries(activity.state.rmb).map(([day, rmb]) => ({ day: Number(day), rmb }));
  return { day, totalDay: metDays(activity).length, toDay: dayOf(player, activity) };
}

function addToDay(player: Player, activity: Daily, amount: number): void {
  const { rmb } = activity.state;
  const day = dayOf(player, activity);
  rmb[day] = (rmb[day] ?? 0) + amount;
  const met = metDays(activity);
  const overall = activity.rows.filter(({ type, dayNum }) => type === EActRowType.Overall && met.length >= dayNum);
  mailOnce(player, activity, [...met, ...overall]);
}

// --- The total, and the number of days -------------------------------------------------------

const total = activityKind(Kind.AccumulativeCharge, 'BusActTotalChargeCfg', () => ({ ...nonePaid(), rmb: 0 }));
const totalTiers = claimedTiers(total, ({ charge }, { rmb }) => rmb >= charge);
total.onEnd(totalTiers.mailRest);

function totalInfo(player: Player, aid: number) {
  const { rmb, paid } = total.get(player, aid).state;
  return { aid, rmb, sumRmb: totalPaid(player), reward: paid };
}

const days = activityKind(Kind.CumulateDayRecharge, 'CumulativeRewardCfg', () => ({
  ...nonePaid(),
  days: 0,
  lastDay: 0,
}));
const dayTiers = claimedTiers(days, ({ dayNum }, state) => state.days >= dayNum);
days.onEnd(dayTiers.mailRest);

function daysInfo(player: Player, activityId: number) {
  const { rows, state } = days.get(player, activityId);
  return {
    activityId,
    days: state.days,
    dayRecharges: rows.map(({ id }) => ({ id, isAward: state.paid.includes(id) })),
  };
}

function countRecharge(player: Player, amount: number): void {
  const today = startOfDay(player.game.now);
  for (const activity of daily.running(player)) addToDay(player, activity, amount);
  for (const { state } of total.running(player)) state.rmb += amount;
  for (const { state } of days.running(player)) {
    if (state.lastDay !== today) state.days++;
    state.lastDay = today;
  }
}

// --- The deposit -----------------------------------------------------------------------------

const deposit = activityKind(Kind.Deposit, 'DepositCfg', () => ({ ...nonePaid(), isMade: false }));
const returns = claimedTiers(deposit, ({ vip }, { isMade }, player) => isMade && roleOf(player).vipLevel >= vip);
deposit.onEnd(returns.mailRest);

function depositInfo(player: Player, activityId: number) {
  const { isMade, paid } = deposit.get(player, activityId).state;
  return { activityId, isRec: isMade, recs: paid };
}

export default {
  answers: {
    [ProtoDef.DayChargeInfoReq]: (player, { aid }) => dailyInfo(player, aid),
    [ProtoDef.InfoResp]: (player, { aid }) => totalInfo(player, aid),
    [ProtoDef.BATotalChargeRewardResp]: (player, { aid, tid }) => {
      totalTiers.claim(player, aid, tid);
      return { aid, tid, fiag: true };
    },
    [ProtoDef.CumuDayChargeDataReq]: (player, { activityId }) => daysInfo(player, activityId),
    [ProtoDef.CumuDayChargeReward]: (player, { activityId, id }) => {
      dayTiers.claim(player, activityId, id);
      return { activityId, id };
    },
    [ProtoDef.onDepositData]: (player, { activityId }) => depositInfo(player, activityId),
    [ProtoDef.onDeposit]: (player, { activityId }) => {
      const { rows, state } = deposit.get(player, activityId);
      if (state.isMade) refuse(Refusal.Times);
      // It comes back, so it does not count as spending.
      take(player, rows[0].capital.slice(0, 1));
      state.isMade = true;
      return { activityId, isRec: true };
    },
    [ProtoDef.onDepositRew]: (player, { activityId, temId }) => {
      returns.claim(player, activityId, temId);
      return { activityId, recs: depositInfo(player, activityId).recs };
    },
  },
  activityFlags: {
    [Kind.AccumulativeCharge]: totalTiers.isAnyReady,
    [Kind.CumulateDayRecharge]: dayTiers.isAnyReady,
    [Kind.Deposit]: returns.isAnyReady,
  },
  onAction(player, { kind, amount }) {
    if (kind === PlayerAction.Recharge) countRecharge(player, amount);
  },
} satisfies Feature;
