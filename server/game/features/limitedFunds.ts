import { EFuncType } from '#enums/EFuncType';
import { OfferSetting } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { type Sale, totalPaid } from '../sales';
import { setting } from '../setting';
import { DAY, daysBetween, startOfDay } from '../time/calendar';

interface BoughtTier {
  type: number;
  /** In seconds. */
  boughtAt: number;
  dayReward: number[];
}

/** The sale begins on the day on which the client first asks for it. */
const fundsOf = keep('limitedFunds', player => ({ startTime: startOfDay(player.game.now), tiers: [] as BoughtTier[] }));

const findTier = (player: Player, type: number) => fundsOf(player).tiers.find(tier => tier.type === type);

/** The day of the purchase is day 1. */
const dayOf = (player: Player, { boughtAt }: BoughtTier): number => daysBetween(boughtAt, player.game.now) + 1;

function stateOf(player: Player) {
  const { startTime, tiers } = fundsOf(player);
  return { infos: tiers.map(tier => ({ ...tier, day: dayOf(player, tier) })), startTime, rmb: totalPaid(player) };
}

const pushState = (player: Player): void => player.push(ProtoDef.LimitedFundsInfoReq, stateOf(player));

/** The sample rows ask for nothing else. */
type Condition = Partial<Record<'lv' | 'vip' | 'recharge', number>>;

function meets(player: Player, conditions: readonly Condition[] | null): boolean {
  const { level, vipLevel } = roleOf(player);
  const holds = ({ lv = 0, vip = 0, recharge = 0 }: Condition) =>
    level >= lv && vipLevel >= vip && totalPaid(player) >= recharge;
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
  tick(game, now, before) {
    if (startOfDay(now) === startOfDay(before)) return;
    for (const player of game.everybody()) if (player.connection && fundsOf(player).tiers.length) pushState(player);
  },
} satisfies Feature;
