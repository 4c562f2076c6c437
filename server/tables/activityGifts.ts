import { EActRedType, EActRowType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import type { GItem } from '#formats/records';
import { activity } from './activityCalendar';
import {
  fiveStar,
  luckCoins,
  powder,
  spirit,
  starCoins,
  stones,
  tickets,
  totemPieces,
  voidCrystals,
} from './activityGoods';
import { COUPONS, couponColumns } from './coupons';
import { diamonds, gold, prop } from './give';
import { numbered } from './lines';
import { goodsAt, VIP_EXP_PER_YUAN } from './payments';
import { amend, type Seed } from './seeds';

const FOR_MONEY = { needsPayments: true };
const SEEN_DAILY = { ...FOR_MONEY, red: EActRedType.LogicAndLogin };
const EVERY_TURN = { turnMin: 0, turnMax: 999 };

/** A price of 0 makes a free pack. */
const shopIdAt = (rmb: number): number => rmb && goodsAt(rmb);

const weekPack = (rmb: number, exchageTimes: number, reward: GItem[]): Seed<'WeekGiftCfg'> => ({
  shopId: shopIdAt(rmb),
  exp: rmb * VIP_EXP_PER_YUAN,
  exchageTimes,
  reward,
});

const dailyPack = (rmb: number, buy: GItem[]): Seed<'DailyGiftCfg'> => ({
  type: EActRowType.Single,
  shopId: shopIdAt(rmb),
  vipExp: rmb * VIP_EXP_PER_YUAN,
  exTimes: 1,
  buy,
  ...EVERY_TURN,
});

/** `slotsAt` gives the candidates of the three slots, for a pack worth so many of the smallest. */
const optionalPacks = (prices: number[], slotsAt: (size: number) => GItem[][]): Seed<'OptionalCfg'>[] =>
  prices.map((rmb, order) => {
    const [reward2, reward3, reward4] = slotsAt(Math.round(rmb / 15));
    const reward1 = [diamonds(rmb * 10)];
    return { shopId: goodsAt(rmb), exp: rmb * VIP_EXP_PER_YUAN, limit: 2, order, reward1, reward2, reward3, reward4 };
  });

export default [
  activity(6207001, { text: '礼包每天零点补货。', ...FOR_MONEY }, 'DailyGiftCfg', [
    dailyPack(0, [diamonds(10), gold(10_000)]),
    dailyPack(1, [diamonds(10), luckCoins(1), gold(30_000), spirit(2000)]),
    dailyPack(6, [diamonds(60), tickets(1), gold(100_000), stones(100)]),
    dailyPack(18, [diamonds(180), tickets(3), starCoins(1), stones(300)]),
    { type: EActRowType.Overall, turnMin: 0, turnMax: 0, buy: [fiveStar('曦冠'), tickets(5), diamonds(300)] },
    { type: EActRowType.Overall, ...EVERY_TURN, turnMin: 1, buy: [voidCrystals(1), tickets(5), diamonds(300)] },
  ]),
  activity(6101001, { text: '每七天补货一次。', ...FOR_MONEY }, 'WeekGiftCfg', [
    weekPack(0, 1, [diamonds(50), gold(50_000)]),
    weekPack(12, 3, [diamonds(120), stones(400), gold(300_000)]),
    { ...weekPack(30, 2, [diamonds(300), tickets(3), spirit(30_000)]), ...couponColumns(EFuncType.WeekGift, 103) },
    weekPack(68, 2, [diamonds(680), tickets(6), starCoins(3), powder(300)]),
    weekPack(128, 1, [diamonds(1280), tickets(12), voidCrystals(1), totemPieces(200)]),
  ]),
  activity(6101002, { text: '为召唤准备的礼包。', ...FOR_MONEY }, 'WeekGiftCfg', [
    weekPack(0, 1, [tickets(1)]),
    weekPack(25, 3, [diamonds(250), tickets(4)]),
    weekPack(98, 2, [diamonds(980), tickets(12), voidCrystals(1)]),
    weekPack(328, 1, [fiveStar('昼王'), diamonds(3280), tickets(30), voidCrystals(3)]),
  ]),
  activity(6003001, { text: '潮音带着整船补给靠岸，\n只停留七天。', ...SEEN_DAILY }, 'BusActRecGiftCfg', [
    {
      shopId: goodsAt(68),
      lim: 1,
      reward: [fiveStar('潮音'), diamonds(680), tickets(5), prop(COUPONS.weekGift.id)],
    },
  ]),
  activity(6003002, { text: '月镰守护的宝匣，只在月圆的这几夜开启。', layout: 3, ...SEEN_DAILY }, 'BusActRecGiftCfg', [
    { shopId: goodsAt(128), lim: 1, reward: [fiveStar('月镰'), diamonds(1280), voidCrystals(2)] },
  ]),
  activity(
    6254001,
    { text: '自由搭配召唤与许愿的道具。', header: 'act_front_6254_1.png', ...SEEN_DAILY },
    'OptionalCfg',
    optionalPacks([30, 68, 128, 328], size => [
      [tickets(size), starCoins(size), luckCoins(6 * size), voidCrystals(Math.ceil(size / 4))],
      [tickets(size), starCoins(size), luckCoins(6 * size)],
      [gold(200_000 * size), spirit(20_000 * size), stones(200 * size)],
    ]),
  ),
  activity(
    6254002,
    { text: '自由搭配养成材料。', header: 'act_front_6254_2.png', ...SEEN_DAILY },
    'OptionalCfg',
    optionalPacks([18, 45, 98], size => [
      [stones(400 * size), powder(100 * size), totemPieces(60 * size)],
      [spirit(30_000 * size), powder(100 * size), totemPieces(60 * size)],
      [gold(300_000 * size), spirit(30_000 * size)],
    ]),
  ),
  amend({
    FunctionOpenCfg: [
      {
        functionId: EFuncType.Act6254,
        desBar: '定制规则',
        desCon: numbered('每个礼包有一份固定奖励和三个自选格。', '三个格子都选好后才能购买。', '购买前可以随时更换。'),
      },
    ],
  }),
];
