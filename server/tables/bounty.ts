import { BountyConditionType as Needs } from '#enums/bounty';
import type { GItem } from '#formats/records';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { type Outcome, oddsText } from './odds';
import type { Seeds } from './seeds';

export const refusals = defineRefusals('bounties', {
  NoTask: '这个悬赏已经不在了',
  Started: '悬赏已经开始',
  TooManyLocked: '锁定的悬赏已达上限',
  TooManyOffered: '悬赏栏已经贴满了',
  Unfit: '条件不满足',
  HeroBusy: '英雄正在执行别的悬赏',
  NoneRunning: '没有任务正在进行',
  NoneFinished: '没有已完成的悬赏',
});

/** The chances of stars 1 to 7: for the daily tasks and refreshes, and for the two items by their use type. */
export const STAR_WEIGHTS = [
  [22, 30, 26, 14, 6, 1.6, 0.4],
  [0, 0, 45, 36, 15, 3, 1],
  [0, 0, 0, 0, 62, 28, 10],
];

const STARS = '一二三四五六七';
/** The stars of the bounties that a refresh brings, or an item by its use type. */
export const starOdds = (useType = 0): string =>
  oddsText(STAR_WEIGHTS[useType].flatMap((weight, i): Outcome[] => (weight ? [[`${STARS[i]}星`, weight]] : [])));

interface Rank {
  minutes: number;
  /** The star that one of the heroes needs. */
  heroStar: number;
  tasks: [name: string, reward: GItem][];
}

const RANKS: Rank[] = [
  {
    minutes: 30,
    heroStar: 2,
    tasks: [
      ['寻找走失的山羊', gold(8000)],
      ['替磨坊送面粉', diamonds(8)],
      ['采一篮蓝铃花', prop(Item.Spirit, 2000)],
    ],
  },
  {
    minutes: 60,
    heroStar: 3,
    tasks: [
      ['修补渡口的栈桥', gold(16_000)],
      ['赶走谷仓的巨鼠', diamonds(15)],
      ['点亮沼地的路灯', prop(Item.Spirit, 5000)],
      ['给守林人捎信', prop(Item.BreakStone, 20)],
    ],
  },
  {
    minutes: 120,
    heroStar: 3,
    tasks: [
      ['护送草药商队', diamonds(25)],
      ['打捞沉船的货箱', gold(36_000)],
      ['清理废弃的矿道', prop(Item.BreakStone, 45)],
      ['追查夜半的钟声', prop(Item.CommonTicket)],
      ['看守丰收的果园', prop(Item.ArenaTicket)],
    ],
  },
  {
    minutes: 240,
    heroStar: 4,
    tasks: [
      ['剿灭芦苇荡的水匪', diamonds(45)],
      ['绘制迷雾谷的地图', prop(Item.LuckCoin)],
      ['夺回被劫的税银', gold(90_000)],
      ['营救被困的学徒', prop(Item.CommonTicket, 2)],
      ['猎捕铁背野猪', prop(Item.BreakStone, 100)],
    ],
  },
  {
    minutes: 360,
    heroStar: 5,
    tasks: [
      ['讨伐泥潭巨魔', diamonds(90)],
      ['寻回失窃的圣杯', prop(Item.HighTicket)],
      ['镇压古墓的亡灵', prop(Item.LuckCoin, 3)],
      ['破解女巫的诅咒', prop(Item.BreakStone, 240)],
    ],
  },
  {
    minutes: 480,
    heroStar: 6,
    tasks: [
      ['封印虚空的裂隙', prop(Item.VoidCrystal)],
      ['攻破黑鸦要塞', diamonds(200)],
      ['迎回流亡的王储', prop(Item.HighTicket, 2)],
    ],
  },
  {
    minutes: 720,
    heroStar: 7,
    tasks: [
      ['屠灭霜脊巨龙', diamonds(400)],
      ['寻访初代的羽笔', prop(Item.HighTicket, 4)],
    ],
  },
];

/** Higher stars take more heroes. The rare camps are required only from five stars on. */
function conditionsOf(star: number, heroStar: number, serial: number) {
  const all = [
    { type: Needs.Star, value: heroStar },
    { type: Needs.Camp, value: 1 + ((star + serial) % (star < 5 ? 3 : 5)) },
    { type: Needs.Job, value: 1 + ((star + 2 * serial) % 5) },
  ];
  return all.slice(0, star === 1 ? 1 : star < 4 ? 2 : 3);
}

/** Up to so many minutes left, a speed-up costs so many diamonds. */
const SPEED_UPS = [
  [5, 0],
  [30, 10],
  [60, 20],
  [120, 35],
  [240, 60],
  [480, 110],
  [720, 160],
];

const bounty: Seeds = {
  BouMisStarCfg: RANKS.map(({ minutes }, i) => ({ star: i + 1, time: minutes })),
  BouMisCfg: RANKS.flatMap(({ heroStar, tasks }, i) =>
    tasks.map(([name, reward], serial) => ({
      id: (i + 1) * 100 + serial + 1,
      name,
      star: i + 1,
      con: conditionsOf(i + 1, heroStar, serial),
      reward,
    })),
  ),
  BouMisAccCfg: SPEED_UPS.map(([MaxTime, cost], i) => ({
    id: i + 1,
    minTime: SPEED_UPS[i - 1]?.[0] ?? 0,
    MaxTime,
    cost,
  })),
};

export default [bounty, refusals.seeds];
