import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface GuildRiskLvComp extends Nodes<'guild/comp/GuildRiskLvComp'> {}

const TEXT_STAGE = 5000098;

/** The title below an adventure boss. */
export class GuildRiskLvComp extends AComponent {
  setData(riskId: number): void {
    if (!C.SociatyRiskCfg[riskId]) return;
    this.visible = true;
    this.gray = GuildRiskData.isKilled(riskId);
    this.lbl_level.text = L.getLanFM(TEXT_STAGE, riskId);
  }

  hide(): void {
    this.visible = false;
  }
}
