import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { TargetGoal as Goal } from '#enums/tasks';
import type { GItem } from '#formats/records';
import { stageId, stageName } from '#formats/stage';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { DIAMONDS_PER_YUAN, goodsAt } from './payments';
import { discountOf, usualPrice, worthOf } from './prices';
import type { Seed, Seeds } from './seeds';

/** "%" stands for the target. */
type Kind = [des: string, goal: Goal, detail: number[], gift: GItem, jump: EEvent];

const LOGIN: Kind = ['累计登录%天', Goal.Login, [], prop(Item.CommonTicket, 2), EEvent.SignMain];
const LEVEL: Kind = ['角色达到%级', Goal.RoleLevel, [], gold(20_000), EEvent.HangUpView];
const STAGE: Kind = ['通关战役%', Goal.Stage, [], prop(Item.Spirit, 3000), EEvent.HangUpView];
const POWER: Kind = ['战力达到%', Goal.Power, [], prop(Item.BreakStone, 40), EEvent.StrongerView];

/** One task of each on every day, with these targets. */
const DAILY: [Kind, number[]][] = [
  [LOGIN, [1, 2, 3, 4, 5, 6, 7]],
  [LEVEL, [6, 10, 14, 17, 20, 23, 26]],
  [STAGE, [stageId(1, 5), stageId(1, 10), stageId(2, 2), stageId(2, 4), stageId(2, 6), stageId(2, 8), stageId(2, 10)]],
  [POWER, [2500, 4000, 6000, 9000, 12_000, 16_000, 20_000]],
];

/** Each day's own tab. */
const THEMES: [name: string, Kind, targets: number[]][] = [
  ['广纳英才', ['累计召唤%次', Goal.Summon, [], prop(Item.CommonTicket, 2), EEvent.MatrixView], [3, 10, 20]],
  ['快马加鞭', ['快速探索%次', Goal.QuickExplore, [], prop(Item.Spirit, 4000), EEvent.HangUpFastView], [1, 3, 5]],
  ['勇攀高塔', ['通关无尽之塔%层', Goal.TowerFloor, [], prop(Item.BreakStone, 50), EEvent.TowerMain], [5, 10, 20]],
  ['千锤百炼', ['合成%件装备', Goal.Forge, [], gold(30_000), EEvent.Equip_ComposeMain], [3, 10, 20]],
  [
    '竞技争锋',
    ['天梯赛获胜%次', Goal.Wins, [BattleType.ARENA_DEFENCE1], prop(Item.ArenaTicket, 2), EEvent.jjc_arena_main],
    [1, 5, 10],
  ],
  ['心想事成', ['许愿%次', Goal.Wish, [], prop(Item.LuckCoin, 2), EEvent.Fountain_FountainView], [2, 5, 10]],
  ['群星闪耀', ['拥有%名五星英雄', Goal.HeroesOfStar, [5], prop(Item.HighTicket), EEvent.MatrixView], [3, 4, 6]],
];

const DAILY_TAB = 1;
const themeTab = (day: number): number => DAILY_TAB + day;

function task(day: number, tab: number, place: number, kind: Kind, target: number): Seed<'SevenTargetTaskCfg'> {
  const [des, type, detail, gift, jump] = kind;
  return {
    id: day * 1000 + tab * 10 + place,
    day,
    tab,
    type,
    con: [...detail, target],
    des: des.replace('%', type === Goal.Stage ? stageName(target) : String(target)),
    reward: [diamonds(20 + 5 * day + 10 * place), gift],
    goTo: [Number(jump)],
  };
}

const tasksOf = (day: number): Seed<'SevenTargetTaskCfg'>[] => {
  const [, theme, targets] = THEMES[day - 1];
  return [
    ...DAILY.map(([kind, byDay], i) => task(day, DAILY_TAB, i, kind, byDay[day - 1])),
    ...targets.map((target, i) => task(day, themeTab(day), i, theme, target)),
  ];
};

/** Each day's bargain, with its price in diamonds. */
const BARGAINS: [name: string, GItem, price: number][] = [
  ['高级召唤券', prop(Item.HighTicket), 100],
  ['灵焰', prop(Item.Spirit, 30_000), 75],
  ['突破石', prop(Item.BreakStone, 300), 150],
  ['金币', gold(500_000), 125],
  ['竞技场门票', prop(Item.ArenaTicket, 10), 100],
  ['幸运币', prop(Item.LuckCoin, 10), 200],
  ['虚空水晶', prop(Item.VoidCrystal), 280],
];

/** Goods with their usual price and the discount. */
const sells = (content: GItem, cost: GItem): Seed<'SevenTargetShopCfg'> => ({
  content,
  cost,
  oPrice: usualPrice(content, cost),
  dis: discountOf(content, cost),
});

function shopOf(day: number): Seed<'SevenTargetShopCfg'>[] {
  const [name, content, price] = BARGAINS[day - 1];
  const vip = Math.ceil(day / 3);
  return [
    {
      name: '普通召唤券',
      ...sells(prop(Item.CommonTicket, 2), gold(10_000)),
      numLimit: 3,
    },
    { name, ...sells(content, diamonds(price)), proBox: 1, numLimit: 2 },
    {
      name: 'VIP专享召唤券',
      ...sells(prop(Item.HighTicket, 3), diamonds(450)),
      proBox: 1,
      numLimit: 1,
      buyCon: [{ vip }],
      des: `VIP${vip}级才能购买`,
    },
  ].map((row, i) => ({ id: day * 10 + i, day, ...row }));
}

const PACK_PRICES = [6, 12, 18, 30, 30, 68, 98];

function packOf(day: number): Seed<'SevenTargetChargeCfg'> {
  const rmb = PACK_PRICES[day - 1];
  const reward = [prop(Item.HighTicket, Math.round(rmb / 3))];
  const price = diamonds(rmb * DIAMONDS_PER_YUAN);
  return {
    id: day,
    day,
    name: `${THEMES[day - 1][0]}礼包`,
    shopId: goodsAt(rmb),
    showShopId: Math.floor(worthOf(reward) / DIAMONDS_PER_YUAN),
    dis: discountOf(reward[0], price),
    reward,
    exchageTimes: 1,
  };
}

const DAYS = THEMES.map((_, i) => i + 1);

/** The last needs 55 of the 49 tasks and 28 goods: no payment. */
const FINAL_REWARDS: [count: number, GItem][] = [
  [10, diamonds(200)],
  [20, prop(Item.BreakStone, 300)],
  [32, prop(Item.HighTicket, 5)],
  [44, diamonds(800)],
  [55, prop(Item.VoidCrystal, 3)],
];

export default {
  SevenTargetTabCfg: [
    { id: DAILY_TAB, name: '每日成长', order: 1 },
    ...THEMES.map(([name], i) => ({ id: themeTab(i + 1), day: i + 1, name, order: 2 })),
  ],
  SevenTargetTaskCfg: DAYS.flatMap(tasksOf),
  SevenTargetShopCfg: DAYS.flatMap(shopOf),
  SevenTargetChargeCfg: DAYS.map(packOf),
  SevenTargetFinalRCfg: FINAL_REWARDS.map(([con, reward], i) => ({ id: i + 1, con, reward })),
} satisfies Seeds;
