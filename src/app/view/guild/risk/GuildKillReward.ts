import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildKillReward extends Nodes<'guild/risk/GuildKillReward'> {}

/** What an adventure boss pays, by rank. Its data is the stage. */
export class GuildKillReward extends GuildView<number> {
  protected override onCreate(): void {
    const riskId = this.viewInfo?.data ?? 0;
    const stage = C.SociatyRiskCfg[riskId];
    const bands = GuildRiskData.getRankRewardCfgs(riskId);
    if (!stage || !bands.length) return;
    this.rewards.show(stage.endReward);
    this.list.array = bands;
  }
}
