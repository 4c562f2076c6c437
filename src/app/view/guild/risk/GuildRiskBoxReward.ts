import { GuildData } from '#app/data/GuildData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RiskBoxState } from '#enums/guildModes';
import type { FBBodBox } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';
import type { BoxRow } from './GuildRiskBoxListItem';

export interface GuildRiskBoxReward extends Nodes<'guild/risk/GuildRiskBoxReward'> {}

/** The boxes of one stage: the closed ones first, then who opened what. */
export class GuildRiskBoxReward extends GuildView<{ riskId: number }> {
  private riskId = 0;
  /** As it was when the window opened. */
  private boxType = RiskBoxState.Locked;

  protected override onCreate(): void {
    const { riskId } = this.data;
    this.riskId = riskId;
    this.boxType = GuildRiskData.getBoxState(riskId);
    this.btn_preview.on('click', this, () => R.notifyView(EEvent.GuildRiskBoxPreviewAll, { riskId }));
    if (this.boxType === RiskBoxState.Locked) this.showBoxes(GuildData.getGuildDetail()?.people ?? 0, []);
    else GuildBossModel.RiskBossBoxReq_128054(riskId);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.GuildCtrl_128054]: reply => {
        if (reply.riskId === this.riskId) this.showBoxes(reply.showOpenBox, reply.boxs);
      },
    };
  }

  private showBoxes(closedCount: number, opened: readonly FBBodBox[]): void {
    const { riskId, boxType } = this;
    const stage = C.SociatyRiskCfg[riskId];
    this.list.visible = stage !== undefined;
    if (!stage) return;
    const closedRows = Array.from({ length: closedCount }, (): BoxRow => ({ riskId, boxType, boxId: 0, nick: '' }));
    const openedRows = opened.flatMap(({ rname: nick, boxId }): BoxRow[] => {
      const [reward] = GuildRiskData.getBoxRewards(stage, boxId);
      return reward ? [{ riskId, boxType, boxId, nick, reward }] : [];
    });
    this.list.update([...closedRows, ...openedRows]);
  }
}
