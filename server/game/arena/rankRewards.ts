import type { RankRewardType } from '#enums/ladder';
import { tables } from '../../tables';
import { sendMail } from '../mail';
import type { Player } from '../Player';

export interface RankRewards {
  rewardTable: 'PvpRewardCfg' | 'TimePvpRewardCfg' | 'TeamPvpRewardCfg';
  /** Their parameter is the rank. */
  mails: Record<RankRewardType, number>;
}

/** Mails the reward of the band in which the rank lies, if there is one. */
export function payRank(player: Player, rank: number, type: RankRewardType, { rewardTable, mails }: RankRewards): void {
  const band = [...tables[rewardTable].values()].find(
    ({ rewardType, rankingMin, rankingMax }) => rewardType === type && rankingMin <= rank && rank <= rankingMax,
  );
  if (band) sendMail(player, { tid: mails[type], params: [rank], awards: band.reward });
}
