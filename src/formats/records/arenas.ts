import { items, lan, num, text, unread } from './forms';

/** Arenas and rankings. */
export const arenas = {
  ArenaBoxCfg: { boxId: num, count: num, reward: items },
  ArenaCrossRewardCfg: { id: num, minPoint: num, maxPoint: num, reward: items, mailId: num, wordId: lan },
  ArenaSeasonCfg: { id: num, beginCron: text, endCron: text },
  ArenaTypeRewardCfg: {
    id: num,
    type: num,
    subType: num,
    reward: items,
    mailId: num,
    wordId: lan,
    rewardMailId: num,
    rewardWordId: num,
  },
  ListRewardCfg: {
    id: num,
    listType: num,
    funId: num,
    type: num,
    value: num,
    reward: items,
    order: num,
    showLv: num,
    des: lan,
  },
  PvpCostCfg: { id: num, firstCost: unread, cost: items },
  PvpRewardCfg: { id: num, rewardType: num, rankingMin: num, rankingMax: num, reward: items },
  TeamPvpRewardCfg: { id: num, rewardType: num, rankingMin: num, rankingMax: num, reward: items },
  TimeArenaBoxCfg: { boxId: num, count: num, reward: items },
  TimePvpRewardCfg: { id: num, rewardType: num, rankingMin: num, rankingMax: num, reward: items },
};
