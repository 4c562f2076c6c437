import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { LAST_RANK, RankRewardType } from '#enums/ladder';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import type { Seeds } from './seeds';

const id = idsOf('ladderArena');

/** The parameter of both is the rank. */
export const RANK_MAILS = { [RankRewardType.Daily]: id(1), [RankRewardType.Season]: id(2) };

export const ladderRefusals = defineRefusals('ladderArena', {
  NoDefence: '请先设置防守阵容',
  NoOpponent: '对手已经变化，请重新选择',
  BoxClosed: '本周的挑战次数还不够',
  BoxTaken: '这个宝箱已经领取过了',
});

/** The last rank of each band, and its daily diamonds. */
const BANDS = [
  [1, 200],
  [2, 160],
  [3, 130],
  [10, 100],
  [20, 80],
  [35, 60],
  [50, 45],
  [LAST_RANK, 30],
];

export const bandRows = (rewardType: RankRewardType, times: number, bands = BANDS) =>
  bands.map(([rankingMax, amount], i) => ({
    id: rewardType * 100 + i,
    rewardType,
    rankingMin: i ? bands[i - 1][0] + 1 : 1,
    rankingMax,
    reward: [diamonds(amount * times), prop(Item.ArenaCoin, 3 * amount * times), gold(500 * amount * times)],
  }));

const ladder: Seeds = {
  ArenaBoxCfg: [
    { boxId: 1, count: 5, reward: [prop(Item.ArenaCoin, 200)] },
    { boxId: 2, count: 10, reward: [diamonds(100)] },
    { boxId: 3, count: 15, reward: [prop(Item.ArenaTicket, 5), gold(100_000)] },
    { boxId: 4, count: 20, reward: [prop(Item.HighTicket, 2), prop(Item.ArenaCoin, 500)] },
  ],
  PvpRewardCfg: [...bandRows(RankRewardType.Daily, 1), ...bandRows(RankRewardType.Season, 4)],
  MailCfg: [
    mailRow(RANK_MAILS[RankRewardType.Daily], '天梯赛每日奖励', '今天你在天梯赛中位列{key:第%s名}，奖励随信附上。'),
    mailRow(
      RANK_MAILS[RankRewardType.Season],
      '天梯赛赛季奖励',
      '本赛季结束了，你的最终排名是{key:第%s名}。奖励随信附上，新赛季再见！',
    ),
  ],
};

const guide = guideRows('JJC', { sort: 215, start: 15, funType: EFuncType.JJC }, [
  toCity,
  talk(5, '听见欢呼声了吗？竞技场开门了，各地的旅人都在那里一较高下。'),
  point(10),
  talk(15, '先排好防守阵容，再去天梯赛挑战对手。每天都有免费次数，名次越高，奖励越多！', GuideModelShow.Right),
  point(20),
]);

export default [ladder, ladderRefusals.seeds, guide];
