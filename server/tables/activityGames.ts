import { EActRedType } from '#enums/activity';
import { BIG_PRIZE, CARD_COUNT } from '#enums/activityGames';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { activity, periodRows } from './activityCalendar';
import { Act, ActProp } from './activityProps';
import { monsterGroups } from './battle/monsters';
import { CHOICE, HERO_PIECES, SUPPLIES, TREASURE } from './chests';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { numbered } from './lines';
import { amend, type Seeds } from './seeds';

const id = idsOf('activityGames');

// --- Tasks -----------------------------------------------------------------------------------

/** `action` is a value of `PlayerAction`. */
const TASKS = [
  { name: '登录游戏%s天', action: 'login', goal: 1, repeats: 7, gives: 3, way: EEvent.HangUpView },
  { name: '领取挂机奖励%s次', action: 'collectIdle', goal: 2, repeats: 7, gives: 1, way: EEvent.HangUpView },
  { name: '召唤英雄%s次', action: 'summon', goal: 10, repeats: 5, gives: 2, way: EEvent.MatrixView },
  {
    name: '挑战无尽之塔%s次',
    action: 'fight',
    detail: BattleType.Tower,
    goal: 3,
    repeats: 5,
    gives: 1,
    way: EEvent.TowerMain,
  },
  {
    name: '花费%s钻石',
    action: 'spend',
    detail: RoleAttrEnum.Diamond,
    goal: 500,
    repeats: 10,
    gives: 2,
    way: EEvent.ShopMain,
  },
];

const taskTypes: Seeds = { TaskTypeCfg: TASKS.map(({ name }, i) => ({ id: id(i + 1), name })) };

/** A row for each repeat of each task. `progress` is the number of repeats, then the row's place among them. */
const taskRows = (propId: number) =>
  TASKS.flatMap(({ action, detail = 0, goal, repeats, gives, way }, i) =>
    Array.from({ length: repeats }, (_, step) => ({
      typeId: id(i + 1),
      value: { action, detail },
      showNum: [goal],
      getPath: Number(way),
      reward: [prop(propId, gives)],
      progress: [repeats, step + 1],
    })),
  );

// --- The dice board --------------------------------------------------------------------------

const BOARD: GItem[] = [
  gold(50_000),
  prop(Item.Spirit, 5000),
  diamonds(30),
  prop(Item.BreakStone, 40),
  prop(Item.HighTicket),
  prop(Item.CommonTicket, 3),
  prop(Item.CrystalPowder, 40),
  prop(HERO_PIECES, 5),
  gold(80_000),
  prop(Item.LuckCoin, 2),
  prop(ActProp.Dice),
  prop(SUPPLIES),
  prop(2260105, 10),
  prop(Item.TotemBlood, 100),
  diamonds(50),
  prop(TREASURE),
  prop(Item.Spirit, 8000),
  prop(Item.BreakStone, 60),
  gold(120_000),
  prop(Item.VoidCrystal),
];

const WALKER_MODEL = 8;

const dice = [
  activity(
    Act.Dice,
    { text: '掷出骰子，潜入深海，停在哪里就得到哪里的宝物。', values: { param: ActProp.Dice, mail1: WALKER_MODEL } },
    'FishRiskRewardCfg',
    BOARD.map((reward, i) => ({ local: i + 1, reward: [reward] })),
  ),
  periodRows(Act.Dice, 'FishRiskTaskCfg', taskRows(ActProp.Dice)),
];

// --- The flip cards --------------------------------------------------------------------------

/** Each prize, and the first turn in which it can be chosen. */
const BIG_PRIZES: [GItem, number][] = [
  [prop(Item.HighTicket, 10), 1],
  [prop(HERO_PIECES, 50), 1],
  [diamonds(1500), 1],
  [prop(Item.VoidCrystal, 5), 2],
  [prop(CHOICE, 6), 2],
  [prop(4160105, 50), 3],
  [prop(5160205, 50), 4],
];
const TURNS = [1, 2, 3, 4];

/** With the big prize they fill the thirty cards. */
const SMALL_PRIZES: [GItem, cards: number][] = [
  [prop(Item.HighTicket), 2],
  [diamonds(50), 3],
  [prop(Item.LuckCoin, 2), 4],
  [prop(Item.BreakStone, 50), 5],
  [prop(Item.CrystalPowder, 40), 4],
  [prop(Item.Spirit, 6000), 5],
  [gold(60_000), 6],
];

export const refusals = defineRefusals('activityGames', { NoKey: '幸运钥匙不足，完成任务可以获得' });

const cards = [
  refusals.seeds,
  activity(
    Act.Cards,
    { text: '选定大奖，翻开卡牌把它找出来。', values: { param: ActProp.Key, turn: TURNS.length } },
    'LuckTreasureRewardCfg',
    [
      ...BIG_PRIZES.map(([prize, first]) => ({ type: BIG_PRIZE, reward: [prize], appearTurn: TURNS.slice(first - 1) })),
      ...SMALL_PRIZES.flatMap(([prize, count]) => Array.from({ length: count }, () => ({ type: 1, reward: [prize] }))),
    ],
  ),
  periodRows(Act.Cards, 'LuckTreasureTaskCfg', taskRows(ActProp.Key)),
];

// --- The lottery -----------------------------------------------------------------------------

/** The first prize is pieces of this hero, whose battle the preview shows. */
const LOTTERY_HERO = 4460105;
export const LOTTERY_PREVIEW = { cardId: LOTTERY_HERO + 5, level: 200, enemy: id(1) };

/** Each prize, its chance in percent, and its rank: 1 is the highest, 0 none. */
const LOTTERY: [GItem, number, number][] = [
  [prop(LOTTERY_HERO, 50), 0.5, 1],
  [gold(150_000), 22, 0],
  [prop(Item.HighTicket, 2), 6, 2],
  [prop(Item.BreakStone, 100), 16, 0],
  [prop(LOTTERY_HERO, 5), 8, 2],
  [prop(Item.Spirit, 15_000), 18, 0],
  [prop(Item.VoidCrystal), 2.5, 2],
  [prop(Item.CrystalPowder, 80), 12, 0],
  [prop(TREASURE), 5, 0],
  [prop(Item.LuckCoin, 3), 10, 0],
];

const lottery = [
  activity(
    6209001,
    {
      text: '转动星盘，赢取昼王的碎片。',
      red: EActRedType.LogicAndLogin,
      coins: [prop(Item.LotteryTicket, 0), diamonds(0)],
    },
    'BusActDrawCfg',
    LOTTERY.map(([con, chance, rank]) => ({
      con,
      showWt: `${chance}%`,
      effect: rank ? 1 : 0,
      tag: rank,
      table: rank,
    })),
  ),
  monsterGroups([{ id: LOTTERY_PREVIEW.enemy, power: 20_000, count: 5 }]),
];

const help = amend({
  FunctionOpenCfg: [
    {
      functionId: EFuncType.Act6222,
      desBar: '深海寻宝',
      desCon: numbered(
        '每次投掷消耗一枚珊瑚骰子，停在哪一格就获得哪一格的奖励。',
        '走过终点后，从起点继续前进。',
        '完成活动任务可以获得骰子。',
        '骰子的每个点数机会均等，只是不会正好停在终点。',
      ),
    },
    {
      functionId: EFuncType.Act6223,
      desBar: '幸运寻宝',
      desCon: numbered(
        `每轮先选择一个大奖，它藏在${CARD_COUNT}张牌中。`,
        '每翻一张牌消耗一把幸运钥匙，完成活动任务可以获得钥匙。',
        '获得大奖后可以进入下一轮，每个大奖只能获得一次。',
        '切换大奖会重置所有的格子。',
        '每次翻牌，得到每一份剩余奖励的机会均等。',
      ),
    },
  ],
});

export default [taskTypes, ...dice, ...cards, ...lottery, help];
