import { upTo } from './upTo';
/** The bosses that guilds fight together: adventure, treasure hunt and mission. */

import { LAST_BAND_RANK, RiskBoxKind, STAGES_PER_CHAPTER } from '#enums/guildModes';
import type { Boss } from '#formats/bosses';
import type { GItem } from '#formats/records';
import { bossWithYoung } from './battle/bosses';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import { MISSION_STAGE } from './rules';
import type { Seeds } from './seeds';

const id = idsOf('guildBoss');

export const BossMail = {
  /** Parameters: the stage and the rank. */
  RiskRank: id(1),
  /** Parameter: the stage. */
  RiskKiller: id(2),
  HuntFinder: id(3),
  /** Parameter: the finder's name. */
  HuntHelper: id(4),
  /** Parameter: the rank. */
  HuntRank: id(5),
  MissionRank: id(6),
};

export const bossRefusals = defineRefusals('guildBoss', {
  Dead: '首领已被击败',
  NoFatigue: '体力不足',
  OwnBossAlive: '请先击败自己发现的首领',
  NoMission: `击败冒险第${MISSION_STAGE}关的首领后，公会任务才会开启`,
});

export const guildCoins = (count: number): GItem => prop(Item.GuildCoin, count);

/** The first and the last rank of each band, and its share of the first rank's reward. */
const BANDS = [
  [1, 1, 1],
  [2, 2, 0.8],
  [3, 3, 0.7],
  [4, 10, 0.5],
  [11, 99, 0.4],
] as const;

export const scaled = (goods: readonly GItem[], share: number): GItem[] =>
  goods.map(item => ({ ...item, num: Math.round(item.num * share) }));

// --- Monsters ----------------------------------------------------------------------------------

/** The five bosses of a chapter, in the colours of the odd and of the even chapters. */
const CHAPTER_BOSSES: Boss[][] = [
  ['boar_brown', 'toad_green', 'treant_green', 'yeti_snow', 'wyvern_green'],
  ['boar_frost', 'toad_violet', 'treant_red', 'yeti_ash', 'wyvern_black'],
];
const bossAt = (number: number): Boss =>
  CHAPTER_BOSSES[Math.floor(number / STAGES_PER_CHAPTER) % 2][number % STAGES_PER_CHAPTER];

// --- Adventure ---------------------------------------------------------------------------------

/** An adventure's box holds one of three kinds. Their names are those of the preview. */
export const RISK_BOXES = [
  { kind: RiskBoxKind.Luxury, name: '豪华奖励', weight: 1 },
  { kind: RiskBoxKind.Middle, name: '中级奖励', weight: 3 },
  { kind: RiskBoxKind.Common, name: '亲民奖励', weight: 6 },
];

const CHAPTERS = 6;
const stages = upTo(CHAPTERS * STAGES_PER_CHAPTER);

const adventure: Seeds = {
  SociatyRiskCfg: stages.map(stage => ({
    riskId: stage,
    bossId: id(100 + stage),
    chapter: Math.ceil(stage / STAGES_PER_CHAPTER),
    endReward: [guildCoins(30 + stage * 5), gold(10_000 * stage)],
    killReward: [diamonds(20 + stage * 2)],
    boxReward1: [diamonds(80 + stage * 10), prop(Item.HighTicket)],
    boxReward2: [guildCoins(150 + stage * 20), prop(Item.BreakStone, 20 * stage)],
    boxReward3: [gold(30_000 * stage), prop(Item.Spirit, 8000 * stage)],
  })),
  SociatyRewardCfg: stages.flatMap(stage =>
    BANDS.map(([minRanking, maxRanking, share], band) => ({
      id: stage * 10 + band,
      risId: stage,
      minRanking,
      maxRanking,
      killerReward: scaled(
        [guildCoins(300 + stage * 50), prop(Item.BreakStone, 50 * stage), gold(50_000 * stage)],
        share,
      ),
    })),
  ),
};

// --- Treasure hunt -----------------------------------------------------------------------------

/** The finder's role levels. Each band has a lesser boss (type 1) and a greater one (type 2). */
const LEVEL_BANDS = [
  [1, 40],
  [41, 60],
  [61, 80],
  [81, 100],
  [101, 150],
];

const things = LEVEL_BANDS.flatMap(([levelMin, levelMax], band) =>
  [1, 2].map(thingType => {
    const thingId = (band + 1) * 10 + thingType;
    const coins = guildCoins(100 * thingType);
    return {
      thingId,
      thingType,
      levelMin,
      levelMax,
      monsterId: id(200 + thingId),
      gradeGet: 5 * (band + thingType),
      reward: [guildCoins(20 + band * 10), gold(300 * levelMax)],
      // The first entry is what all members see at a greater boss, so helpers get it, too.
      endReward: [coins, diamonds((20 + band * 5) * thingType)],
      helpEndReward: [coins],
    };
  }),
);

const hunt: Seeds = {
  SociatyTreasureCfg: things,
  SociatyTreasureRankCfg: BANDS.map(([best, worst, share], band) => ({
    id: band + 1,
    maxRanking: best,
    minRanking: band === BANDS.length - 1 ? LAST_BAND_RANK + 1 : worst,
    killerReward: scaled([diamonds(200), guildCoins(1000), prop(Item.CommonTicket, 10)], share),
    mailId: BossMail.HuntRank,
  })),
};

// --- Mission -----------------------------------------------------------------------------------

/** One boss for each weekday. */
const missions = [1, 2, 3, 4, 5, 6, 7].map(day => ({ id: day, bossId: id(300 + day) }));
const MISSION_BOSS_LEVEL = 100;

const mission: Seeds = {
  SociatyMissionCfg: missions,
  MissionRewardCfg: BANDS.map(([minRanking, maxRanking, share], band) => ({
    id: band + 1,
    minRanking,
    maxRanking,
    killerReward: scaled([diamonds(50), guildCoins(400), prop(Item.Spirit, 60_000)], share),
    mailId: BossMail.MissionRank,
  })),
};

const mails: Seeds = {
  MailCfg: [
    mailRow(BossMail.RiskRank, '公会冒险排名奖励', '公会击败了冒险第{key:%s}关的首领，你的伤害排在第{key:%s}名。'),
    mailRow(BossMail.RiskKiller, '公会冒险最后一击', '你给了冒险第{key:%s}关的首领最后一击，这是公会的谢礼。'),
    mailRow(BossMail.HuntFinder, '寻宝首领已被击败', '你发现的首领倒下了，它看守的宝藏归你所有。'),
    mailRow(BossMail.HuntHelper, '寻宝助战奖励', '你帮助{name:%s}击败了寻宝首领，请收下这份谢礼。'),
    mailRow(BossMail.HuntRank, '公会寻宝排名奖励', '上周你的寻宝积分在公会里排在第{key:%s}名。'),
    mailRow(BossMail.MissionRank, '公会任务排名奖励', '你对任务首领造成的伤害排在第{key:%s}名。'),
  ],
};

export default [
  adventure,
  hunt,
  mission,
  mails,
  bossRefusals.seeds,
  ...stages.map(stage => bossWithYoung(id(100 + stage), bossAt(stage - 1), Math.min(240, 6 + stage * 12))),
  ...things.map(({ monsterId, levelMax }, i) => bossWithYoung(monsterId, bossAt(i), levelMax)),
  ...missions.map(({ id: day, bossId }) => bossWithYoung(bossId, bossAt(day + 1), MISSION_BOSS_LEVEL)),
];
