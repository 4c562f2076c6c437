import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildRiskBoxPreview extends Nodes<'guild/risk/GuildRiskBoxPreview'> {}

/** What one kind of a stage's boxes holds. */
export class GuildRiskBoxPreview extends GuildView<{ riskId: number; boxId: number }> {
  protected override onCreate(): void {
    const { riskId, boxId } = this.data;
    const stage = C.SociatyRiskCfg[riskId];
    if (stage) this.rewards.show(GuildRiskData.getBoxRewards(stage, boxId));
  }
}
