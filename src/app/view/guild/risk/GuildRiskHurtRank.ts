import { GuildBossModel } from '#app/model/GuildBossModel';
import type { Reactions } from '#core/notifications';
import { EColor } from '#enums/EColor';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { damageLine, ownRowOf, rankLine } from '../comp/ranks';
import { GuildView } from '../GuildView';
import type { HurtRow } from './GuildHurtRankItem';

export interface GuildRiskHurtRank extends Nodes<'guild/risk/GuildRiskHurtRank'> {}

/** The final damage ranking of a killed boss. Its data is the stage. */
export class GuildRiskHurtRank extends GuildView<number> {
  private riskId = 0;

  protected override onCreate(): void {
    this.riskId = this.viewInfo?.data ?? 0;
    if (this.riskId) GuildBossModel.ReqRiskBossRank(this.riskId);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveRiskBossRank]: ({ member }) => {
        const max = member.find(({ rank }) => rank === 1)?.hurt ?? 0;
        const own = ownRowOf(member);
        this.list.array = member.map((row): HurtRow => ({ member: row, riskId: this.riskId, max }));
        this.lbl_rank.text = rankLine(own?.rank, { colour: EColor.Quality_5_Light });
        this.lbl_hurt.text = damageLine(own?.hurt ?? 0);
      },
    };
  }
}
