import { EGoodsCondition } from '#enums/activityGames';
import { EFuncType } from '#enums/EFuncType';
import type { GItem } from '#formats/records';
import { activity, periodRows } from './activityCalendar';
import { Act, ActProp } from './activityProps';
import { loneBoss, modelOf } from './battle/bosses';
import { HERO_PIECES, TREASURE } from './chests';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { numbered } from './lines';
import { ACTIVITY_BOSS } from './rules';
import { amend } from './seeds';

export const BOSS_GROUP = idsOf('activityBosses')(1);

/** The least damage of each row of `BusActBossDamageCfg`, and the points that such a fight gives. */
export const DAMAGE_BANDS = [
  { damage: 0, points: 10, words: '2000以下' },
  { damage: 2000, points: 14, words: '2000～1万' },
  { damage: 10_000, points: 18, words: '1万～4万' },
  { damage: 40_000, points: 22, words: '4万～10万' },
  { damage: 100_000, points: 26, words: '10万～25万' },
  { damage: 250_000, points: 30, words: '25万以上' },
];

const monsters = loneBoss(BOSS_GROUP, 'demon', 190_000);

const horns = (count: number) => prop(ActProp.Horn, count);

const boss = activity(
  Act.Boss,
  {
    text: '魔王闯入了沼地！伤害越高，奖励和积分越多。',
    values: { param: ACTIVITY_BOSS.freeFights, mail1: modelOf('demon'), mail2: ACTIVITY_BOSS.purchases },
    coins: [horns(0), diamonds(0)],
  },
  'BusActBossDamageCfg',
  DAMAGE_BANDS.map(({ words }, i) => ({
    damageDes: words,
    reward: [horns(10 + 4 * i), gold(20_000 * (i + 1)), ...(i > 2 ? [prop(Item.BreakStone, 10 * i)] : [])],
  })),
);

const TIERS: [points: number, reward: GItem[]][] = [
  [10, [gold(100_000)]],
  [60, [diamonds(100), horns(20)]],
  [120, [prop(Item.HighTicket, 2), horns(30)]],
  [200, [prop(TREASURE), prop(Item.BreakStone, 200)]],
  [350, [diamonds(300), prop(Item.HighTicket, 3), horns(50)]],
  [550, [prop(HERO_PIECES, 50), diamonds(500), horns(80)]],
];

const tiers = periodRows(
  Act.Boss,
  'BusActPointsRewardCfg',
  TIERS.map(([points, reward], i) => ({
    points: { min: points, max: (TIERS[i + 1]?.[0] ?? 100_000) - 1 },
    pointsShow: points,
    reward,
  })),
);

const attempts = periodRows(Act.Boss, 'BusActBossChallengeCfg', [
  { times: { min: 1, max: 1 }, cost: diamonds(30) },
  { times: { min: 2, max: ACTIVITY_BOSS.purchases }, cost: diamonds(60) },
]);

const shop = periodRows(Act.Boss, 'BusActBonusExchangeCfg', [
  { content: prop(5160205, 25), cost: horns(240), numLimit: 2, con: EGoodsCondition.Level, conValue: 30 },
  { content: prop(Item.VoidCrystal), cost: horns(90), numLimit: 2, con: EGoodsCondition.Vip, conValue: 2 },
  { content: prop(Item.HighTicket), cost: horns(35), numLimit: 10 },
  { content: prop(Item.TotemBlood, 200), cost: horns(25), numLimit: 5 },
  { content: prop(Item.BreakStone, 100), cost: horns(20), numLimit: 10 },
  { content: gold(30_000), cost: horns(10), numLimit: 0 },
]);

const rules = amend({
  FunctionOpenCfg: [
    {
      functionId: EFuncType.Act6210,
      desBar: '魔王来袭',
      desCon: numbered(
        `每天可以免费挑战魔王${ACTIVITY_BOSS.freeFights}次，还可以再购买${ACTIVITY_BOSS.purchases}次，零点重置。`,
        '每次挑战按伤害发放奖励和积分，无论胜负。',
        '积分达到要求可以领取奖励，魔王之角可以在兑换商店使用。',
      ),
    },
  ],
});

export default [boss, tiers, attempts, shop, monsters, rules];
