import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildExploreReward extends Nodes<'guild/explore/GuildExploreReward'> {}

/** What the ranks of the treasure hunt pay. */
export class GuildExploreReward extends GuildView {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.SociatyTreasureRankCfg);
  }
}
