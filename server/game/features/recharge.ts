import { EFuncType } from '#enums/EFuncType';
import { FIRST_CHARGE_DAYS } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { confirmPurchases, type Sale, showUnseenPurchases, totalPaid } from '../sales';
import { startOfDay } from '../time/calendar';
import { keepWeekly } from '../time/periodic';

/** The ids of the tiers bought this week. */
const boughtOf = keepWeekly('rechargeTiers', (): number[] => []);

const tierOf = (player: Player, tid: number) => ({ tid, isFirst: !boughtOf(player).includes(tid) });

const diamondSale: Sale = {
  offer(player, { menuId }) {
    const row = tables.RechargeCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    const { isFirst } = tierOf(player, row.id);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: [diamonds(row.dia + (isFirst ? row.exDia : 0))],
      vipExp: row.vipExp,
      record() {
        if (isFirst) boughtOf(player).push(row.id);
      },
    };
  },
  pushState: (player, { menuId }) => player.push(ProtoDef.UpdRechargeResp, { list: [tierOf(player, menuId)] }),
};

interface FirstChargeTier {
  charge: number;
  reward: number[];
  day: number;
  /** The start of the last day that was counted. */
  countedDay: number;
}

const firstChargeOf = keep('firstCharge', (): FirstChargeTier[] => []);

/** The tiers reached. A day counts when the client requests the tiers on it, as it does at each login. */
function reachedTiers(player: Player): FirstChargeTier[] {
  const tiers = firstChargeOf(player);
  const today = startOfDay(player.game.now);
  for (const { charge } of tables.TotalChargeCfg.values()) {
    const isNew = totalPaid(player) >= charge && !tiers.some(tier => tier.charge === charge);
    if (isNew) tiers.push({ charge, reward: [], day: 0, countedDay: 0 });
  }
  for (const tier of tiers) {
    if (tier.countedDay !== today) tier.day++;
    tier.countedDay = today;
  }
  return tiers;
}

function claim(player: Player, { charge, day }: RequestOf<ProtoDef.RechargeFirstRewardResp>): void {
  const row = [...tables.TotalChargeCfg.values()].find(one => one.charge === charge);
  if (!row || day < 1 || day > FIRST_CHARGE_DAYS) refuse(Refusal.BadRequest);
  const tier = reachedTiers(player).find(one => one.charge === charge);
  if (!tier || tier.day < day) refuse(Refusal.NotReached);
  if (tier.reward.includes(day)) refuse(Refusal.Received);
  tier.reward.push(day);
  reward(player, RewardType.RECHARGE_FIRST, [row.oneReward, row.twoReward, row.thirdReward][day - 1]);
}

export default {
  answers: {
    [ProtoDef.RechargeInfoResp]: player => ({
      list: [...tables.RechargeCfg.values()].map(({ id }) => tierOf(player, id)),
    }),
    [ProtoDef.FirstChargeInfoResp]: player => {
      confirmPurchases(player);
      return { list: reachedTiers(player), chargeSum: totalPaid(player) };
    },
    [ProtoDef.RechargeFirstRewardResp]: (player, request) => {
      claim(player, request);
      return {};
    },
  },
  sales: { [EFuncType.Charge]: diamondSale },
  enter: showUnseenPurchases,
} satisfies Feature;
