import { BattleType } from '#enums/battle';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PeriodGoal as Goal, TaskPeriod } from '#enums/tasks';
import type { GItem } from '#formats/records';
import { levelOfFunction } from './functions';
import { diamonds, gold, prop } from './give';
import { afterStage, guideRows, point, talk, toCity } from './guideRows';
import { FRAME_ITEMS } from './heads';
import { Item } from './items';
import { TO_NORMAL_SUMMON } from './jumps';
import { inWords } from './lines';
import { DAILY_TASKS, HONOURS } from './rules';
import type { Seed } from './seeds';

/** The name's `%` is the last of `num`. `func` is the function that the task needs; it appears at that one's level. */
type Task = [name: string, goal: Goal, num: number[], reward: GItem[], func: F, jump?: EEvent | number];

const spirit = (num: number) => prop(Item.Spirit, num);
const { HangUpView: CAMPAIGN, MatrixView: SUMMON } = EEvent;

const DAILY: Task[] = [
  ['完成%个日常任务', Goal.AllDone, [DAILY_TASKS], [diamonds(100), prop(Item.HighTicket)], F.DailyTasks],
  ['登录游戏', Goal.Login, [1], [diamonds(10), gold(10_000)], F.DailyTasks],
  ['完成今日签到', Goal.SignIn, [1], [gold(10_000), spirit(1000)], F.Sign, EEvent.SignMain],
  ['领取%次挂机奖励', Goal.CollectIdle, [2], [diamonds(10), spirit(2000)], F.ThresHold, CAMPAIGN],
  ['进行%次普通召唤', Goal.Summon, [0, 1], [gold(10_000), prop(Item.CommonTicket)], F.NormalMatrix, TO_NORMAL_SUMMON],
  ['参加%场战斗', Goal.Fight, [0, 3], [diamonds(10), prop(Item.BreakStone, 20)], F.ThresHold, CAMPAIGN],
  ['使用%次点金手', Goal.GoldTouch, [1], [diamonds(10), gold(10_000)], F.MidaTouch, EEvent.MidaOpen],
  ['在商店购买%次', Goal.Purchase, [1], [diamonds(10), spirit(1000)], F.Shop, EEvent.ShopMain],
  ['快速探索%次', Goal.QuickExplore, [1], [diamonds(20), spirit(2000)], F.FastExp, EEvent.HangUpFastView],
  ['赠送%次爱心', Goal.SendHeart, [1], [gold(10_000), prop(Item.Heart, 5)], F.Friend_Parent, EEvent.Friend_Main],
  ['挑战%次无尽之塔', Goal.TowerFight, [1], [diamonds(10), prop(Item.BreakStone, 30)], F.Tower, EEvent.TowerMain],
  [
    '挑战%次天梯赛',
    Goal.Fight,
    [BattleType.ARENA_DEFENCE1, 2],
    [diamonds(20), prop(Item.ArenaTicket)],
    F.JJC,
    EEvent.jjc_arena_main,
  ],
  [
    '挑战%次金币副本',
    Goal.Fight,
    [BattleType.DAILY_GOLD_COPY, 1],
    [gold(20_000), prop(Item.LuckCoin)],
    F.Daily,
    EEvent.Daily_Main,
  ],
  ['普通许愿%次', Goal.Wish, [1], [diamonds(10), gold(20_000)], F.CommonFountain, EEvent.Fountain_FountainView],
];

const WEEKLY: Task[] = [
  [
    '完成%个周常任务',
    Goal.AllDone,
    [HONOURS.weeklyTasks],
    [diamonds(300), prop(Item.HighTicket, 3), prop(FRAME_ITEMS.weeklyTasks)],
    F.WeekTasks,
  ],
  ['本周登录%天', Goal.Login, [5], [diamonds(100), gold(50_000)], F.WeekTasks, EEvent.SignMain],
  [
    '领取%次日常奖励',
    Goal.DailyTasks,
    [30],
    [diamonds(100), prop(Item.HighTicket)],
    F.WeekTasks,
    EEvent.DailyTasksMain,
  ],
  ['进行%次高级召唤', Goal.Summon, [1, 5], [diamonds(100), spirit(10_000)], F.ClassMatrix, SUMMON],
  ['参加%场战斗', Goal.Fight, [0, 40], [gold(100_000), prop(Item.BreakStone, 100)], F.ThresHold, CAMPAIGN],
  [
    '分解%名英雄',
    Goal.HeroResolve,
    [10],
    [diamonds(50), prop(Item.CommonTicket, 5)],
    F.FZ_FenJie,
    EEvent.HeroResolveView,
  ],
  ['合成%件装备', Goal.Forge, [10], [diamonds(50), gold(100_000)], F.EquipCompose, EEvent.Equip_ComposeMain],
  [
    '挑战%次天梯赛',
    Goal.Fight,
    [BattleType.ARENA_DEFENCE1, 15],
    [diamonds(80), prop(Item.ArenaTicket, 3)],
    F.JJC,
    EEvent.jjc_arena_main,
  ],
  [
    '向公会捐献%次',
    Goal.GuildDonation,
    [3],
    [diamonds(50), prop(Item.GuildCoin, 300)],
    F.GuildDonate,
    EEvent.GuildDonateViewOpen,
  ],
  [
    '挑战%次虚空远征',
    Goal.Fight,
    [BattleType.FAR_WAR, 3],
    [diamonds(80), prop(Item.LuckCoin, 2)],
    F.YuanZheng,
    EEvent.EYuanZhengMain,
  ],
];

const rows = (type: TaskPeriod, tasks: Task[]) =>
  tasks.map(
    ([name, typeId, num, reward, func, jump], i): Seed<'ActiveTaskCfg'> => ({
      id: type * 100 + i,
      name: name.replace('%', String(num.at(-1))),
      type,
      typeId,
      num,
      reward,
      minLevel: levelOfFunction(func),
      getPath: jump ? [Number(jump)] : [],
      showTips: Number(typeId !== Goal.Login),
    }),
  );

export default [
  { ActiveTaskCfg: [...rows(TaskPeriod.Daily, DAILY), ...rows(TaskPeriod.Weekly, WEEKLY)] },
  guideRows('DailyTask', { sort: 204, ...afterStage(2, 2), end: 20, funType: F.DailyTasks }, [
    toCity,
    talk(5, '不知道接下来做什么？主城的任务板每天都会贴出新的任务。'),
    point(10),
    talk(15, `做完任务记得来领奖。每天完成${inWords(DAILY_TASKS)}个，还有一张高级召唤券！`),
  ]),
];
