import { EActRedType, EActRowType, EComposeGoal, EExpedRowType, EIntegralType, EStarUpGoal } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import { activity, periodRows } from './activityCalendar';
import {
  arenaTickets,
  fiveStar,
  fiveStarCard,
  luckCoins,
  powder,
  spirit,
  starCoins,
  stones,
  tickets,
  totemPieces,
  voidCrystals,
} from './activityGoods';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { numbered } from './lines';
import { mailRow } from './mail';
import { LUCKY_HERO_PERCENT } from './summon';

/** Its placeholders are the activity's name and the rank. */
export const RANK_MAIL = idsOf('activities')(2);

/** These pay by mail, so their red point only invites a look. */
const SEEN_DAILY = { red: EActRedType.LogicAndLogin };
const ROUNDS = [1, 2, 3];

/** The camp that each round gathers, and the hero who rewards it. */
const GATHERINGS = [
  { camp: 1, hero: '焚语' },
  { camp: 5, hero: '墨隐' },
  { camp: 3, hero: '夜枭' },
];
const GATHERED: [star: number, heroNum: number, reward: GItem[]][] = [
  [3, 5, [diamonds(100), spirit(10_000)]],
  [4, 3, [diamonds(200), stones(300)]],
  [5, 2, [diamonds(300), tickets(3), stones(500)]],
  [6, 1, [diamonds(500), tickets(5), powder(200)]],
];

const summonRounds = (counts: number[], rewardAt: (step: number) => GItem[]) =>
  ROUNDS.flatMap(round => counts.map((summonNum, i) => ({ round, summonNum, reward: rewardAt(i + 1) })));

const points = (type: EIntegralType, langId: string, targets: number[], prize: (step: number) => GItem) =>
  targets.map((integ, i) => ({
    type,
    langId,
    integ,
    order: type * 10 + i,
    reward: [diamonds(100 * (i + 1)), prize(i + 1)],
  }));

const POINT_TIERS = [
  ...points(EIntegralType.BRAIntegral, '天梯赛积分%s', [10, 30, 60], step => arenaTickets(3 * step)),
  ...points(EIntegralType.DLDIntegral, '限时赛积分%s', [6, 20], step => tickets(2 * step)),
  ...points(EIntegralType.MINEIntegral, '矿区积分%s', [2, 6], step => powder(150 * step)),
];

const RANKS = [
  [1, 1, 50],
  [2, 2, 40],
  [3, 3, 40],
  [4, 10, 30],
  [11, 30, 15],
  [31, 100, 5],
];

const heroes = [
  activity(
    6007001,
    {
      text: '召集同一阵营的英雄，\n达成星级目标即可获得集结奖励。',
      values: { turn: GATHERINGS.length },
      ...SEEN_DAILY,
    },
    'HeroSignCfg',
    GATHERINGS.flatMap(({ camp, hero }, turn) => [
      ...GATHERED.map(([star, heroNum, reward]) => ({
        turn,
        type: EActRowType.Single,
        days: camp,
        star,
        heroNum,
        reward,
      })),
      {
        turn,
        type: EActRowType.Overall,
        heroNum: GATHERED.length,
        reward: [fiveStar(hero), tickets(10), diamonds(1000)],
      },
    ]),
  ),
  activity(
    6004001,
    { text: '高级召唤达到指定次数，\n奖励通过邮件送达。', ...SEEN_DAILY },
    'BusActSummonCfg',
    summonRounds([10, 30, 60, 100, 150], step => [
      ...(step === 5 ? [fiveStar('烬羽')] : []),
      tickets(step),
      stones(200 * step),
    ]),
  ),
  activity(
    6006001,
    { text: '在虚空法阵召唤英雄，虚空会回赠它的珍藏。', ...SEEN_DAILY },
    'BusActEmptyCfg',
    summonRounds([3, 8, 15, 25, 40], step => [
      ...(step > 2 ? [voidCrystals(step - 2)] : []),
      prop(Item.VoidDust, 20 * step),
      diamonds(100 * step),
    ]),
  ),
  activity(
    6005001,
    { text: '每获得一名%s、%s、%s或%s，都有额外奖励。', ...SEEN_DAILY },
    'BusActAssignCfg',
    ['烬羽', '潮音', '石楠', '晴翼'].map(name => ({
      cardId: fiveStarCard(name),
      limitTime: 2,
      reward: [tickets(3), diamonds(200), stones(500)],
    })),
  ),
  activity(
    6017001,
    { text: `高级召唤抽到五星英雄时，有${LUCKY_HERO_PERCENT}%的概率变为本期的幸运英雄。`, ...SEEN_DAILY },
    'LuckyCfg',
    [{ cardId: ['烬羽', '潮音', '石楠', '曦冠'].map(fiveStarCard) }],
  ),
  activity(
    6204001,
    { text: '合成或觉醒英雄，每完成一次都能获得奖励。', ...SEEN_DAILY },
    'BusActComposeHeroCfg',
    [5, 6, 7, 8, 9, 10].map((need, order) => ({
      type: need <= 6 ? EComposeGoal.Compose : EComposeGoal.Awaken,
      need,
      order,
      limit: need <= 6 ? 3 : 1,
      reward: [tickets(need - 4), stones(300 * (need - 4)), gold(100_000 * (need - 4))],
    })),
  ),
  activity(6220001, { text: '提升英雄的星级，领取升星好礼。' }, 'StarUpRewardCfg', [
    ...[1, 3, 6].map(value => ({
      type: EStarUpGoal.Copies,
      value,
      languageId: '获得<color=d86601>%s</color>名五星英雄',
      reward: [diamonds(100 * value), spirit(10_000 * value)],
    })),
    ...[5, 6, 8, 10].map(value => ({
      type: EStarUpGoal.HighestStar,
      value,
      languageId: '将一名英雄升至<color=d86601>%s</color>星',
      reward: [tickets(2 * (value - 4)), stones(400 * (value - 4)), gold(200_000 * (value - 4))],
    })),
  ]),
];

const counts = [
  activity(
    6009001,
    { text: '在许愿池许下愿望，次数越多，回礼越丰厚。', ...SEEN_DAILY },
    'RotaryActCfg',
    ROUNDS.flatMap(turn =>
      [10, 25, 50, 75, 100].map((wishes, order) => ({
        turn,
        order,
        vowNum: (turn - 1) * 100 + wishes,
        reward: [...(order > 2 ? [starCoins(order)] : []), luckCoins(2 + order), gold(100_000 * (order + 1))],
      })),
    ),
  ),
  activity(6203001, { text: '完成悬赏栏的委托，赏金之外另有酬谢。', ...SEEN_DAILY }, 'BusActOfferCfg', [
    ...[
      [2, 8],
      [3, 6],
      [4, 4],
      [5, 2],
    ].map(([star, count]) => ({
      type: EActRowType.Single,
      need: [star, count],
      reward: [diamonds(50 * star), prop(Item.BountyScroll, star)],
    })),
    { type: EActRowType.Overall, reward: [prop(Item.BountySeal, 2), tickets(5), diamonds(500)] },
  ]),
  activity(6208001, { text: '深入虚空远征，攻克指定关卡即可获得先锋补给。', ...SEEN_DAILY }, 'ExpedActCfg', [
    { type: EExpedRowType.Overall, reward: [voidCrystals(2), tickets(5), diamonds(500)] },
    // A week has three expeditions, each of one difficulty.
    ...[
      [1, 5, 1],
      [1, 15, 1],
      [2, 5, 1],
      [2, 10, 1],
      [3, 5, 1],
    ].map(([diffi, cpNum, CusNum]) => ({
      type: EExpedRowType.Stage,
      diffi,
      cpNum,
      CusNum,
      reward: [prop(Item.ExpeditionCoin, 40 * diffi * cpNum), totemPieces(30 * diffi)],
    })),
  ]),
  activity(6201001, { text: '天梯赛、限时赛和矿区的战斗，每场得1分，获胜再得1分。', ...SEEN_DAILY }, 'BraManIntelCfg', [
    ...POINT_TIERS,
    {
      type: EIntegralType.CompleteAll,
      langId: '完成所有任务',
      integ: POINT_TIERS.length,
      reward: [fiveStar('听风'), tickets(5), diamonds(500)],
    },
  ]),
  activity(
    6230001,
    {
      text: '竞技之星',
      values: {
        lan1: numbered(
          '活动结束时按天梯赛的挑战次数排名，奖励通过邮件发放。',
          '次数不足本档要求时，获得次数达标的下一档奖励。',
        ),
      },
    },
    'BusCumulativeTaskCfg',
    [1, 5, 15, 30, 50].map((count, i) => ({
      count,
      des: `在天梯赛挑战<color=d86601>${count}</color>次`,
      getPath: [Number(EEvent.jjc_arena_main)],
      reward: [arenaTickets(i + 1), diamonds(50 * (i + 1)), prop(Item.ArenaCoin, 200 * (i + 1))],
    })),
  ),
  periodRows(
    6230001,
    'BusActCumulativeRankCfg',
    RANKS.map(([min, max, times], i) => ({
      count: { min, max },
      times,
      reward: [diamonds(1500 - 250 * i), tickets(12 - 2 * i)],
    })),
  ),
  { MailCfg: [mailRow(RANK_MAIL, '活动排名奖励', '你在{key:%s}中位列{key:第%s名}，奖励随信附上。')] },
];

export default [...heroes, ...counts];
