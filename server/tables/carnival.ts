import { EActivityType, EActTimeType } from '#enums/activity';
import {
  CarnivalPrivilege,
  CarnivalTab,
  CarnivalGoodsCondition as Condition,
  CarnivalTaskGroup as Group,
  CarnivalLimit as Limit,
} from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import { CARNIVAL_BUTTON } from './buttons';
import { COUPONS, couponColumns } from './coupons';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { goodsAt } from './payments';
import { CARNIVAL_DAYS } from './rules';
import type { Seed, Seeds } from './seeds';

export const CARNIVAL = 6206001;
export const DAILY_PACK = [prop(Item.CarnivalExp, 150)];

/** The `typeId` of a task: what it counts. */
export enum CarnivalGoal {
  Login = 1,
  CollectIdle = 2,
  QuickExplore = 3,
  Summon = 4,
  HeroLevelUp = 5,
  Win = 6,
  Bounty = 7,
  Wish = 8,
  Purchase = 9,
  SpendDiamonds = 10,
}

const LEVELS = 50;
const EXP_PER_LEVEL = 500;
/** They take turns, so that a client can tell one month from the next. */
const PERIODS = [1, 2];

const coins = (num: number): GItem => prop(Item.CarnivalCoin, num);

/** The free and the advanced rewards of five levels in a row. Every tenth level has its own. */
const CYCLE: [GItem, GItem[]][] = [
  [gold(30_000), [diamonds(80), coins(20)]],
  [coins(10), [prop(Item.CommonTicket, 2), gold(100_000)]],
  [prop(Item.Spirit, 10_000), [prop(Item.BreakStone, 150), coins(20)]],
  [diamonds(20), [prop(Item.LuckCoin, 2), prop(Item.Spirit, 40_000)]],
  [prop(Item.CommonTicket), [prop(Item.HighTicket), coins(30)]],
];

const levels = Array.from({ length: LEVELS }, (_, i): Seed<'BusActMonthRewardCfg'> => {
  const level = i + 1;
  const [free, advanced] = CYCLE[i % CYCLE.length];
  const isMilestone = level % 10 === 0;
  return {
    level,
    exp: level === 1 ? 0 : EXP_PER_LEVEL,
    reward: [isMilestone ? prop(Item.HighTicket, Math.ceil(level / 20)) : free],
    otherReward: isMilestone ? [prop(Item.HighTicket, 3 + level / 10), prop(Item.VoidCrystal)] : advanced,
    box: Number(isMilestone),
  };
});

const GOALS: Record<CarnivalGoal, [name: string, text: string, jump: EEvent]> = {
  [CarnivalGoal.Login]: ['天天报到', '登录%s天', EEvent.SignMain],
  [CarnivalGoal.CollectIdle]: ['满载而归', '领取%s次挂机奖励', EEvent.HangUpView],
  [CarnivalGoal.QuickExplore]: ['快马加鞭', '快速探索%s次', EEvent.HangUpFastView],
  [CarnivalGoal.Summon]: ['呼朋引伴', '召唤%s次英雄', EEvent.MatrixView],
  [CarnivalGoal.HeroLevelUp]: ['勤学苦练', '升级英雄%s次', EEvent.HeroBag],
  [CarnivalGoal.Win]: ['百战百胜', '赢得%s场战斗', EEvent.HangUpView],
  [CarnivalGoal.Bounty]: ['有求必应', '完成%s个悬赏', EEvent.XSTaskView],
  [CarnivalGoal.Wish]: ['心想事成', '许愿%s次', EEvent.Fountain_FountainView],
  [CarnivalGoal.Purchase]: ['赶集去', '在商店购买%s次', EEvent.ShopMain],
  [CarnivalGoal.SpendDiamonds]: ['一掷千金', '花费%s钻石', EEvent.ShopMain],
};

const TASK_REWARDS: Record<Group, GItem[]> = {
  [Group.Daily]: [prop(Item.CarnivalExp, 100)],
  [Group.Weekly]: [prop(Item.CarnivalExp, 400), coins(10)],
  [Group.Period]: [prop(Item.CarnivalExp, 1000), coins(30)],
};

function task(type: Group, typeId: CarnivalGoal, value: number): Seed<'BusActMonthTaskCfg'> {
  const [nameDesc, contentDesc, jump] = GOALS[typeId];
  return { type, typeId, value, nameDesc, contentDesc, getPath: [Number(jump)], reward: TASK_REWARDS[type] };
}

const tasks = [
  task(Group.Daily, CarnivalGoal.Login, 1),
  task(Group.Daily, CarnivalGoal.CollectIdle, 2),
  task(Group.Daily, CarnivalGoal.QuickExplore, 1),
  task(Group.Daily, CarnivalGoal.Summon, 2),
  task(Group.Daily, CarnivalGoal.Win, 5),
  task(Group.Daily, CarnivalGoal.Purchase, 1),
  task(Group.Weekly, CarnivalGoal.Login, 5),
  task(Group.Weekly, CarnivalGoal.Bounty, 15),
  task(Group.Weekly, CarnivalGoal.Wish, 8),
  task(Group.Weekly, CarnivalGoal.HeroLevelUp, 20),
  task(Group.Period, CarnivalGoal.Login, 20),
  task(Group.Period, CarnivalGoal.Summon, 100),
  task(Group.Period, CarnivalGoal.Win, 300),
  task(Group.Period, CarnivalGoal.SpendDiamonds, 5000),
];

type Goods = Seed<'BusActMonthShopCfg'>;

const sells = (content: GItem, cost: GItem, limit: Limit, numLimit: number, more: Goods = {}): Goods => ({
  content,
  cost,
  limit,
  numLimit,
  dis: '10',
  ...more,
});
const fromLevel = (level: number): Goods => ({ con: Condition.Level, conValue: level, des: `狂欢${level}级解锁` });

const goods = [
  sells(prop(Item.HighTicket), coins(50), Limit.Week, 3),
  sells(prop(Item.BreakStone, 100), coins(15), Limit.Day, 2),
  sells(prop(Item.LuckCoin), coins(10), Limit.Week, 5),
  sells(prop(Item.BountySeal), coins(40), Limit.Month, 4),
  sells(gold(20_000), coins(5), Limit.None, 0),
  sells(prop(Item.HighLuckCoin), coins(60), Limit.Period, 5, fromLevel(15)),
  sells(prop(Item.VoidCrystal), coins(150), Limit.Period, 2, { proBox: 1, ...fromLevel(30) }),
  // The red point counts closed goods too, so they cost nothing that players hold without the pass.
  sells(prop(Item.HighTicket, 5), coins(200), Limit.Period, 2, {
    dis: '8',
    proBox: 1,
    con: Condition.Privilege,
    des: '解锁进阶后开放',
  }),
  sells(prop(Item.VoidCrystal, 2), coins(180), Limit.Period, 1, {
    dis: '6',
    proBox: 1,
    con: Condition.Privilege,
    conValue: CarnivalPrivilege.High,
    des: '典藏版专享',
  }),
  sells(prop(COUPONS.carnival.id), coins(20), Limit.Period, 1, { proBox: 1 }),
].map((row, order) => ({ ...row, order }));

const privileges = [
  {
    type: CarnivalPrivilege.Normal,
    shopId: goodsAt(68),
    reward: [diamonds(680), coins(100), prop(Item.HighTicket, 2), prop(Item.LuckCoin, 3)],
    ...couponColumns(EFuncType.CrazyMoon, COUPONS.carnival.row),
  },
  {
    type: CarnivalPrivilege.High,
    shopId: goodsAt(128),
    reward: [diamonds(1280), coins(300), prop(Item.HighTicket, 5), prop(Item.VoidCrystal, 2)],
  },
];

const inEachPeriod = <Row>(rows: readonly Row[]) =>
  PERIODS.flatMap(num => rows.map((row, i) => ({ id: num * 100 + i + 1, busActId: CARNIVAL, num, ...row })));

const carnival: Seeds = {
  BusActCfg: [
    {
      id: CARNIVAL,
      name: '狂欢月',
      type: EActivityType.CrazyMoon,
      time: { type: EActTimeType.Repeating, days: CARNIVAL_DAYS, periods: PERIODS.length },
      value: [],
      funType: CARNIVAL_BUTTON,
    },
  ],
  BusActMonthRewardCfg: inEachPeriod(levels),
  BusActMonthTaskCfg: inEachPeriod(tasks),
  BusActMonthShopCfg: inEachPeriod(goods),
  BusActMonthBuyCfg: inEachPeriod(privileges),
  InterfaceIdCfg: [
    {
      id: Number(EEvent.CrazyMoonView),
      interfaceId: Number(EEvent.CrazyMoonView),
      // Whoever lacks coins comes from the shop's tab.
      parameter: { tabIndex: CarnivalTab.Rewards },
      functionId: EFuncType.CrazyMoon,
      desId: '狂欢月',
    },
  ],
};

export default carnival;
