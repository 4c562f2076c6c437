import { EFuncType } from '#enums/EFuncType';
import { OfferSetting } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import { groupOf } from '../chat';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { type Sale, totalPaid } from '../sales';
import { setting } from '../setting';
import { DAY, daysBetween, startOfDay } from '../time/calendar';
import { openDay } from '../time/openDay';

interface BoughtTier {
  type: number;
  /** In seconds. */
  boughtAt: number;
  dayReward: number[];
}

/** The sale begins on the day on which the client first requests it. */
const fundsOf = keep('limitedFunds', player => ({ startTime: startOfDay(player.game.now), tiers: [] as BoughtTier[] }));

const findTier = (player: Player, type: number) => fundsOf(player).tiers.find(tier => tier.type === type);

/** The day of the purchase is day 1. */
const dayOf = (player: Player, { boughtAt }: BoughtTier): number => daysBetween(boughtAt, player.game.now) + 1;

function stateOf(player: Player) {
  const { startTime, tiers } = fundsOf(player);
  return { infos: tiers.map(tier => ({ ...tier, day: dayOf(player, tier) })), startTime, rmb: totalPaid(player) };
}

const pushState = (player: Player): void => player.push(ProtoDef.LimitedFundsInfoReq, stateOf(player));

type Condition = Partial<Record<'lv' | 'vip' | 'server' | 'guild' | 'power' | 'team' | 'recharge', number>>;

/** One condition is enough, and it needs all of its fields. */
function meets(player: Player, conditions: readonly Condition[] | null): boolean {
  const { level, vipLevel, power } = roleOf(player);
  const reached: Required<Condition> = {
    lv: level,
    vip: vipLevel,
    server: openDay(player),
    guild: groupOf(player, 'guild') ? Infinity : 0,
    power,
    team: groupOf(player, 'dungeonTeam') ? Infinity : 0,
    recharge: totalPaid(player),
  };
  const holds = (condition: Condition) =>
    Object.entries(reached).every(([field, value]) => value >= (condition[field as keyof Condition] ?? 0));
  return !conditions?.length || conditions.some(holds);
}

const sale: Sale = {
  offer(player, { menuId }) {
    const row = tables.LimitedRechargeCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    const { startTime, tiers } = fundsOf(player);
    const { now } = player.game;
    if (findTier(player, row.type)) refuse(Refusal.SoldOut);
    if (now >= startTime + setting(OfferSetting.FundSaleDays) * DAY) refuse(refusals.codes.Ended);
    if (!meets(player, row.con)) refuse(Refusal.NotReached);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: row.reward,
      vipExp: row.vipExp,
      record: () => void tiers.push({ type: row.type, boughtAt: now, dayReward: [] }),
    };
  },
  pushState,
};

function claim(player: Player, { type, day }: RequestOf<ProtoDef.LimitedFundsRewardReq>) {
  const row = [...tables.LimitedRewardCfg.values()].find(one => one.type === type && one.days === day);
  if (!row) refuse(Refusal.BadRequest);
  const tier = findTier(player, type);
  if (!tier || dayOf(player, tier) < day) refuse(Refusal.NotReached);
  if (tier.dayReward.includes(day)) refuse(Refusal.Received);
  tier.dayReward.push(day);
  reward(player, RewardType.GET_ITEM, row.reward);
  return { type, day };
}

export default {
  answers: { [ProtoDef.LimitedFundsInfoReq]: stateOf, [ProtoDef.LimitedFundsRewardReq]: claim },
  sales: { [EFuncType.Fund]: sale },
} satisfies Feature;
