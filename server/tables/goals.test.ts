import { expect, test } from 'vitest';
import { EActRowType, EExpedRowType, EStarUpGoal } from '#enums/activity';
import { CarnivalTaskGroup } from '#enums/carnival';
import { FriendSetting } from '#enums/friends';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { RankFuncType } from '#enums/rank';
import { EShareTaskType } from '#enums/ShareEnums';
import { Setting } from '#enums/settings';
import { SummonSetting } from '#enums/summon';
import { AchieveGoal, CampGoal, PeriodGoal, TARGET_TASK_DAYS, TargetGoal, TaskPeriod } from '#enums/tasks';
import { DAY, HOUR } from '#enums/time';
import { VipGoal } from '#enums/vip';
import type { Cfg } from '#formats/records';
import type { Condition, HeroNeed } from '#formats/records/forms';
import { PlayerAction } from '../game/playerActions';
import { tables } from '.';
import { DAMAGE_BANDS } from './activityBoss';
import type { KindTable } from './activityCalendar';
import { CarnivalGoal } from './carnival';
import { levelOfFunction } from './functions';
import { ACTIVITY_BOSS, CARNIVAL_DAYS, EXPLORED_HOURS } from './rules';

/** Void expeditions in a week. */
const EXPEDITIONS = 3;

const highest = (table: ReadonlyMap<number | string, unknown>): number => Math.max(...[...table.keys()].map(Number));
const setting = (id: number): number => tables.GlobalCfg.get(id)!.intValue!;

const TOP_LEVEL = highest(tables.RoleUpCfg);
const TOP_VIP = highest(tables.VIPCfg);
const TOP_FLOOR = highest(tables.TowInfCfg);
const TOP_HERO_LEVEL = Math.max(...[...tables.HeroStarCfg.values()].map(({ maxLel }) => maxLel));

/** Whether players can own a hero of exactly this star; without a camp or job, of any. */
const hasHero = ({ star, team, job }: Partial<HeroNeed>): boolean =>
  [...tables.HeroCfg.values()].some(card => {
    const hero = tables.HeroBaseCfg.get(card.heroId)!;
    return !card.isPup && card.star === star && (!team || hero.team === team) && (!job || hero.job === job);
  });

/** The level that so much experience reaches. A row tells what leads to the next level. */
function levelWith(exp: number, rows: readonly { level: number; exp: number }[]): number {
  let needed = 0;
  for (const row of rows) {
    needed += row.exp;
    if (needed > exp) return row.level;
  }
  return rows.at(-1)!.level;
}

/** The role level after so many days on the last stage with every bonus and exploration. Nobody is faster. */
function topLevelAfter(days: number): number {
  const { num } = [...tables.MainLineCfg.values()].at(-1)!.dropExp.find(({ attr }) => attr === RoleAttrEnum.Exp)!;
  const seconds = days * (DAY + tables.FastExpCfg.size * EXPLORED_HOURS * HOUR);
  const rate = (num * (1 + tables.VIPCfg.get(TOP_VIP)!.dropExp / 100)) / setting(Setting.IdleUnitSeconds);
  return levelWith(rate * seconds, [...tables.RoleUpCfg.values()]);
}

// --- Tasks -----------------------------------------------------------------------------------

const heroesOf = (star: number): number => (hasHero({ star }) ? Number.POSITIVE_INFINITY : 0);

/** The most of what a goal measures, by its name. All others have no end. */
const MOST: Record<string, ((detail: number, days: number) => number) | undefined> = {
  RoleLevel: (_, days) => topLevelAfter(days),
  Stage: () => highest(tables.MainLineCfg),
  TowerFloor: () => TOP_FLOOR,
  HeroLevel: () => TOP_HERO_LEVEL,
  HeroesOfLevel: level => (level <= TOP_HERO_LEVEL ? Number.POSITIVE_INFINITY : 0),
  HeroesOfStar: heroesOf,
  StarUps: heroesOf,
  Login: (_, days) => days,
  SignIn: (_, days) => days,
  GuildDonation: (_, days) => days,
  Friends: () => setting(FriendSetting.MaxFriends),
  // Those of invited friends.
  Level: () => TOP_LEVEL,
  Vip: () => TOP_VIP,
  StarHero: heroesOf,
};

/** The days in which a daily or weekly task must be done. */
const PERIOD_DAYS: Record<number, number> = { [TaskPeriod.Daily]: 1, [TaskPeriod.Weekly]: 7 };

type Goal = [row: string, goal: string, numbers: readonly number[], days?: number];

const GOALS: Goal[] = [
  ...[...tables.ActiveTaskCfg.values()].map(
    ({ id, type, typeId, num }): Goal => [`ActiveTaskCfg ${id}`, PeriodGoal[typeId], num, PERIOD_DAYS[type]],
  ),
  ...[...tables.AchieveCfg.values()].map(({ id, typeId, num }): Goal => [`AchieveCfg ${id}`, AchieveGoal[typeId], num]),
  ...[...tables.TrainingCampCfg.values()].map(
    ({ id, type, con }): Goal => [`TrainingCampCfg ${id}`, CampGoal[type], con],
  ),
  ...[...tables.SevenTargetTaskCfg.values()].map(
    ({ id, type, con }): Goal => [`SevenTargetTaskCfg ${id}`, TargetGoal[type], con, TARGET_TASK_DAYS],
  ),
  ...[...tables.ShareRewardCfg.values()].map(
    ({ id, typeId, num }): Goal => [`ShareRewardCfg ${id}`, EShareTaskType[typeId], num],
  ),
  ...[...tables.VIPTaskCfg.values()].flatMap(({ id, type, value, type2, value2 }): Goal[] => [
    [`VIPTaskCfg ${id}`, VipGoal[type], value],
    ...(type2 ? [[`VIPTaskCfg ${id}`, VipGoal[type2], value2] satisfies Goal] : []),
  ]),
];

test('every achievement, target and task can be reached', () => {
  for (const { id, type, typeId, num, minLevel } of tables.ActiveTaskCfg.values()) {
    if (typeId !== PeriodGoal.AllDone) continue;
    const others = [...tables.ActiveTaskCfg.values()].filter(task => task.type === type && task.id !== id);
    expect(others.filter(task => task.minLevel <= minLevel).length).toBeGreaterThanOrEqual(num[0]);
  }
  const lost = GOALS.filter(([, goal, numbers, days = Number.POSITIVE_INFINITY]) => {
    const most = MOST[goal]?.(numbers[0], days);
    return most !== undefined && numbers.at(-1)! > most;
  });
  expect(lost).toEqual([]);
});

test('the way to a task or an achievement is open as soon as that is listed', () => {
  const opensAt = (jump: number) => levelOfFunction(tables.InterfaceIdCfg.get(jump)!.functionId);
  const early = [
    ...[...tables.ActiveTaskCfg.values()].filter(row => row.getPath.some(jump => opensAt(jump) > row.minLevel)),
    ...[...tables.AchieveCfg.values()].filter(row => opensAt(row.getPath) > row.request),
  ];
  expect(early).toEqual([]);
});

// --- Activities ------------------------------------------------------------------------------

/** What these ask for has no end: goods, money, luck, fights. */
type Endless =
  | 'ActivityDropCfg'
  | 'ActivityStoresCfg'
  | 'BraManIntelCfg'
  | 'BusActBonusExchangeCfg'
  | 'BusActBossChallengeCfg'
  | 'BusActBossDamageCfg'
  | 'BusActCumulativeRankCfg'
  | 'BusActDrawCfg'
  | 'BusActEquipCfg'
  | 'BusActMonthBuyCfg'
  | 'BusActMonthShopCfg'
  | 'BusActRecGiftCfg'
  | 'BusActTotalChargeCfg'
  | 'BusCumulativeTaskCfg'
  | 'DailyGiftCfg'
  | 'FishRiskRewardCfg'
  | 'HolidayForCfg'
  | 'LoadRewardsCfg'
  | 'LuckTreasureRewardCfg'
  | 'OptionalCfg'
  | 'WeekGiftCfg';

/** The days in which a carnival task of each group must be done. */
const TASK_DAYS: Record<number, number> = {
  [CarnivalTaskGroup.Daily]: 1,
  [CarnivalTaskGroup.Weekly]: 7,
  [CarnivalTaskGroup.Period]: CARNIVAL_DAYS,
};

/** The carnival level of a player who does every task. */
function topCarnivalLevel(period: number): number {
  const exp = [...tables.BusActMonthTaskCfg.values()]
    .filter(({ num }) => num === period)
    .reduce((sum, { type, reward }) => sum + (reward[0].num * CARNIVAL_DAYS) / TASK_DAYS[type], 0);
  const levels = [...tables.BusActMonthRewardCfg.values()].filter(({ num }) => num === period);
  return levelWith(exp, levels);
}

type Judges = { [T in Exclude<KindTable, Endless>]: (row: Cfg<T>, days: number) => boolean };

const isInTime = ({ showNum, value, progress: [repeats] }: Cfg<'FishRiskTaskCfg'>, days: number): boolean =>
  value.action !== PlayerAction.Login || repeats * showNum[0] <= days;
const canDraw = (draws: number, days: number): boolean => draws <= days * setting(SummonSetting.DailyCap);

/** Whether a row's goal can be reached in an activity of so many days. */
const JUDGES: Judges = {
  BluntClassActivitCfg: ({ level }, days) => level <= topLevelAfter(days),
  BusActAssignCfg: ({ cardId }) => tables.HeroCfg.has(cardId),
  BusActComposeHeroCfg: ({ need: star }) => hasHero({ star }),
  BusActDayChargeCfg: ({ day, dayNum }, days) => Math.max(day, dayNum) <= days,
  BusActEmptyCfg: ({ round, summonNum }, days) => canDraw(round * summonNum, days),
  BusActMonthRewardCfg: ({ num, level }) => level <= topCarnivalLevel(num),
  BusActMonthTaskCfg: ({ type, typeId, value }, days) =>
    typeId !== CarnivalGoal.Login || value <= Math.min(days, TASK_DAYS[type]),
  BusActOfferCfg: ({ type, need: [star] }) =>
    type === EActRowType.Overall || [...tables.BouMisCfg.values()].some(task => task.star === star),
  BusActPointsRewardCfg: ({ points: { min } }, days) =>
    min <= days * ACTIVITY_BOSS.freeFights * DAMAGE_BANDS.at(-1)!.points,
  BusActSanctuaryCfg: ({ need }) => Object.values(need).every(one => !('star' in one) || hasHero(one)),
  BusActSummonCfg: ({ round, summonNum }, days) => canDraw(round * summonNum, days),
  ContinuousLoginCfg: (row, days) => row.days <= days,
  CumulativeRewardCfg: ({ dayNum }, days) => dayNum <= days,
  DepositCfg: ({ vip }) => vip <= TOP_VIP,
  ExpedActCfg: ({ type, diffi, cpNum, CusNum }) =>
    type === EExpedRowType.Overall ||
    (CusNum <= EXPEDITIONS &&
      [...tables.ExploreCfg.values()].some(({ degree, floor }) => degree === diffi && floor === cpNum)),
  FishRiskTaskCfg: isInTime,
  HeroSignCfg: ({ type, days: team, star }) => type === EActRowType.Overall || hasHero({ star, team }),
  LuckTreasureTaskCfg: isInTime,
  LuckyCfg: ({ cardId }) => cardId.every(id => tables.HeroCfg.has(id)),
  RotaryActCfg: ({ vowNum }, days) => canDraw(vowNum, days),
  StarUpRewardCfg: ({ type, value: star }) => type !== EStarUpGoal.HighestStar || hasHero({ star }),
};

test('every goal of an activity can be reached while it runs', () => {
  const lost: string[] = [];
  for (const [table, isReachable] of Object.entries(JUDGES))
    for (const row of tables[table as KindTable].values()) {
      const { days } = tables.BusActCfg.get(row.busActId)!.time as { days: number };
      if (!(isReachable as (row: object, days: number) => boolean)(row, days)) lost.push(`${table} ${row.id}`);
    }
  expect(lost).toEqual([]);
});

// --- Conditions ------------------------------------------------------------------------------

const TOP: Required<Pick<Condition, 'lv' | 'vip' | 'tower' | 'towerStar' | 'supMar' | 'cardLv' | 'cardStar'>> = {
  lv: TOP_LEVEL,
  vip: TOP_VIP,
  tower: TOP_FLOOR,
  towerStar: 3 * highest(tables.TowSeniorInfCfg),
  supMar: highest(tables.SuperMarketCfg),
  cardLv: TOP_HERO_LEVEL,
  cardStar: highest(tables.HeroStarCfg),
};
const MILESTONES: Record<number, number> = {
  [RankFuncType.ThresHold]: highest(tables.MainLineCfg),
  [RankFuncType.Tower]: TOP_FLOOR,
  [RankFuncType.EMengDiGong]: highest(tables.TeamCfg),
  [RankFuncType.RoleLevel]: TOP_LEVEL,
};

test('every condition, milestone and bond can be met', () => {
  const lost: string[] = [];
  for (const [table, rows] of Object.entries(tables))
    for (const [id, row] of rows as ReadonlyMap<unknown, object>)
      for (const condition of Object.values(row).filter(Array.isArray).flat())
        for (const [key, most] of Object.entries(TOP))
          if (condition?.[key] > most) lost.push(`${table} ${id}: ${key} ${condition[key]}`);
  for (const { id, type, value } of tables.ListRewardCfg.values())
    if (value > (MILESTONES[type] ?? 0)) lost.push(`ListRewardCfg ${id}`);
  for (const { id, type, star } of tables.HeroFetterCfg.values()) {
    const able = new Set([...tables.HeroCfg.values()].filter(card => card.star >= star).map(({ heroId }) => heroId));
    if (!tables.HeroFetterTypeCfg.get(type)!.fetterHero.every(hero => able.has(hero))) lost.push(`HeroFetterCfg ${id}`);
  }
  expect(lost).toEqual([]);
});
