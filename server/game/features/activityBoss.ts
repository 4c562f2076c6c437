import { EActivityType, EActValueType } from '#enums/activity';
import { EGoodsCondition } from '#enums/activityGames';
import { BattleType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { unmetCondition } from '#formats/bossGoods';
import type { Cfg } from '#formats/records';
import { BOSS_GROUP, DAMAGE_BANDS } from '../../tables/activityBoss';
import { Refusal } from '../../tables/errors';
import { give } from '../../tables/give';
import { activityKind, rowsOfPeriod } from '../activityKind';
import { activitySetting } from '../activitySetting';
import { type Bought, type Offer, sell, unitsLeft } from '../activityTrade';
import type { Feature } from '../feature';
import { fight, monstersOf, sendFight, setOutcome } from '../fight';
import { canPay, pay, reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { keepDaily } from '../time/periodic';

const bosses = activityKind(EActivityType.BusActBossDamage, 'BusActBossDamageCfg', () => ({
  points: 0,
  claimed: [] as number[],
  goods: {} as Bought,
}));
const todayOf = keepDaily('activityBossAttempts', () => ({ used: 0, bought: 0 }));

function attemptsLeft(player: Player, activityId: number): number {
  const { used, bought } = todayOf(player);
  return activitySetting(activityId, EActValueType.Param) + bought - used;
}

function infoOf(player: Player, activityId: number) {
  const { points, claimed, goods } = bosses.get(player, activityId).state;
  return {
    activityId,
    times: attemptsLeft(player, activityId),
    points,
    pointsAward: claimed,
    goods: Object.entries(goods).map(([id, hasBuyTimes]) => ({ goodsId: Number(id), hasBuyTimes })),
    hasBuyTimes: todayOf(player).bought,
  };
}

const offerOf = ({ id, cost, content, numLimit }: Cfg<'BusActBonusExchangeCfg'>): Offer => ({
  id,
  costs: [cost],
  rewards: [content],
  limit: numLimit,
});

export default {
  answers: {
    [ProtoDef.onBossChallengeInfoReq_1213001]: (player, { activityId }) => infoOf(player, activityId),
    [ProtoDef.onBossChallengeReq_1213002]: (player, { activityId }) => {
      const { rows, state } = bosses.get(player, activityId);
      if (attemptsLeft(player, activityId) < 1) refuse(Refusal.Times);
      const battle = fight(player, {
        type: BattleType.ACTIVITY_BOSS,
        formation: FormationType.ACT_BOSS_6210,
        enemy: monstersOf(BOSS_GROUP),
      });
      // Every fight pays by its damage, and the boss outlasts every team.
      setOutcome(battle, true);
      const band = DAMAGE_BANDS.filter(({ damage }) => damage <= battle.damage).length - 1;
      const { points } = DAMAGE_BANDS[band];
      todayOf(player).used++;
      state.points += points;
      sendFight(player, battle, [RewardType.Act6210, [...rows[band].reward, give(RoleAttrEnum.Act6210, points)]]);
      return { activityId, times: attemptsLeft(player, activityId), points: state.points };
    },
    [ProtoDef.onPointsAwardReq_1213003]: (player, { activityId, id }) => {
      const boss = bosses.get(player, activityId);
      const tier = rowsOfPeriod('BusActPointsRewardCfg', boss).find(row => row.id === id) ?? refuse(Refusal.BadRequest);
      if (boss.state.claimed.includes(id)) refuse(Refusal.Received);
      if (boss.state.points < tier.points.min) refuse(Refusal.NotReached);
      boss.state.claimed.push(id);
      reward(player, RewardType.GET_ITEM, tier.reward);
      return { activityId, id };
    },
    [ProtoDef.onBuyGoodsReq_1213004]: (player, { activityId, id, buyNum }) => {
      const boss = bosses.get(player, activityId);
      const goods =
        rowsOfPeriod('BusActBonusExchangeCfg', boss).find(row => row.id === id) ?? refuse(Refusal.BadRequest);
      const unmet = unmetCondition(goods, roleOf(player));
      if (unmet) refuse(unmet === EGoodsCondition.Vip ? Refusal.Vip : Refusal.Level);
      sell(player, boss.state.goods, offerOf(goods), buyNum);
      return { activityId, id, buyNum };
    },
    [ProtoDef.onBuyBossTimesReq_1213005]: (player, { activityId }) => {
      const prices = rowsOfPeriod('BusActBossChallengeCfg', bosses.get(player, activityId));
      const next = todayOf(player).bought + 1;
      if (next > activitySetting(activityId, EActValueType.Mail2)) refuse(Refusal.Times);
      const price = prices.find(({ times }) => times.min <= next && next <= times.max) ?? refuse(Refusal.Times);
      pay(player, [price.cost]);
      todayOf(player).bought = next;
      return { activityId, times: attemptsLeft(player, activityId), hasBuyTimes: next };
    },
  },
  activityFlags: {
    [EActivityType.BusActBossDamage]: (player, period) => {
      const { points, claimed, goods } = bosses.get(player, period.activityId).state;
      return (
        attemptsLeft(player, period.activityId) > 0 ||
        rowsOfPeriod('BusActPointsRewardCfg', period).some(
          row => row.points.min <= points && !claimed.includes(row.id),
        ) ||
        rowsOfPeriod('BusActBonusExchangeCfg', period)
          .map(offerOf)
          .some(offer => unitsLeft(goods, offer) !== 0 && canPay(player, offer.costs))
      );
    },
  },
} satisfies Feature;
