import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { HOUR } from '#enums/time';
import { BOSS_PREVIEWS, FREE_ATTACKS } from '#enums/worldBoss';
import type { GItem } from '#formats/records';
import { loneBoss } from './battle/bosses';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { FRAME_ITEMS, HEAD_ITEMS } from './heads';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import { mailRow } from './mail';
import type { Seeds } from './seeds';

const id = idsOf('worldBoss');

export const RANK_MAIL = id(1);
/** From midnight on, in seconds. Short, so that nobody waits long on the local server. */
export const BOSS_RHYTHM = { every: 4 * HOUR, open: 2 * HOUR };
/** The local server has one schedule, so one set of ranking rewards. */
export const OPEN_TIME_TYPE = 1;

export const bossRefusals = defineRefusals('worldBoss', {
  Closed: '首领已经离开',
  OtherBoss: '本次已经选定了别的首领',
  NotChosen: '请先选定首领',
});

export const BOSSES = [
  { commend: 20_000, power: 4000, boss: 'colossus_moss' as const },
  { commend: 150_000, power: 28_000, boss: 'colossus_lava' as const },
  { commend: 300_000, power: 64_000, boss: 'colossus_void' as const },
].map((boss, i) => ({ ...boss, ...BOSS_PREVIEWS[i], difficulty: i + 1, group: id(i + 1) }));

const monsters = BOSSES.map(({ group, boss, power }) => loneBoss(group, boss, power));

/** The last place of each band, and its diamonds at the first difficulty. */
const BANDS = [
  [1, 200],
  [2, 150],
  [3, 120],
  [10, 80],
  [20, 50],
  [50, 30],
];

/** `honour` is a head or a frame, which takes the place of the stones. */
const rankReward = (amount: number, difficulty: number, honour?: number): GItem[] => [
  diamonds(amount * difficulty),
  gold(500 * amount * difficulty),
  honour ? prop(honour) : prop(Item.BreakStone, amount * difficulty),
];

const worldBoss: Seeds = {
  BossCfg: BOSSES.map(({ bossId, group, difficulty, commend }) => ({
    id: bossId,
    bossId: group,
    difficulty,
    commend,
    rewardShow: [
      diamonds(10 * difficulty),
      gold(30_000 * difficulty ** 2),
      prop(Item.Spirit, 3000 * difficulty ** 2),
      prop(Item.BreakStone, 30 * difficulty),
    ],
  })),
  BossRewardCfg: BANDS.map(([rankingMax, amount], i) => ({
    id: i + 1,
    openTimeType: OPEN_TIME_TYPE,
    rankingMin: i ? BANDS[i - 1][0] + 1 : 1,
    rankingMax,
    reward1: rankReward(amount, 1),
    reward2: rankReward(amount, 2, i ? undefined : HEAD_ITEMS.worldBoss),
    reward3: rankReward(amount, 3, i ? undefined : FRAME_ITEMS.worldBoss),
  })),
  GlobalCfg: BOSSES.map(({ monsterSetting }, i) => ({
    id: monsterSetting,
    intValue: Number(monsters[i].MonsterCfg![0].id),
  })),
  MailCfg: [mailRow(RANK_MAIL, '世界首领排名奖励', '在这次讨伐中，你的伤害位列{key:第%s名}，奖励随信附上。')],
};

export default [
  worldBoss,
  ...monsters,
  bossRefusals.seeds,
  guideRows('WorldBoss', { sort: 234, start: 34, funType: EFuncType.WorldBoss }, [
    toCity,
    talk(5, '大地在震动，世界首领苏醒了！全服的旅人都赶去讨伐了。'),
    point(10),
    talk(
      15,
      `按推荐战力选一个首领，每次开放可以免费挑战${inWords(FREE_ATTACKS)}次。伤害越高，奖励越好！`,
      GuideModelShow.Right,
    ),
  ]),
];
