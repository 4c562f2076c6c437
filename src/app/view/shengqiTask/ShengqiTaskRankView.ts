import { entryOfRole } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import type { Nodes } from '#generated/nodes';
import { type RelicRanking, RelicRankPage } from './RelicRankPage';

export interface ShengqiTaskRankView extends Nodes<'shengqiTask/ShengqiTaskRankView'> {}

/** The players by their cleared levels. */
export class ShengqiTaskRankView extends RelicRankPage {
  protected override onCreate(): void {
    this.ranking.list.emptyText = '榜单上还没有玩家';
  }

  protected showRanking({ roleRank, playerRank }: RelicRanking): void {
    const entries = playerRank
      .map(({ roleBase, ranking, clearanceNum }) => entryOfRole(roleBase, ranking, clearanceNum))
      .sort((a, b) => a.rank - b.rank);
    const { rid, nick: name, head, showFrame: headFrame, level } = RoleData;
    const own = {
      rid,
      name,
      head,
      headFrame,
      level,
      rank: roleRank?.ranking ?? 0,
      score: roleRank?.clearanceNum ?? '',
    };
    this.ranking.show({ entries, own });
  }
}
