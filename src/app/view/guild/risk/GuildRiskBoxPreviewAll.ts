import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildRiskBoxPreviewAll extends Nodes<'guild/risk/GuildRiskBoxPreviewAll'> {}

/** What each kind of a stage's boxes holds. */
export class GuildRiskBoxPreviewAll extends GuildView<{ riskId: number }> {
  protected override onCreate(): void {
    const stage = C.SociatyRiskCfg[this.data.riskId];
    if (!stage) return;
    this.rewards1.show(stage.boxReward1);
    this.rewards2.show(stage.boxReward2);
    this.rewards3.show(stage.boxReward3);
    for (const icon of this.rewards1.icons) icon.showAsk(true);
  }
}
