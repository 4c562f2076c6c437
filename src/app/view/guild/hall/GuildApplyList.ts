import { GuildModel } from '#app/model/GuildModel';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { GFactoinAppyMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildApplyList extends Nodes<'guild/hall/GuildApplyList'> {}

/** The players who wait for an answer. */
export class GuildApplyList extends GuildView {
  private applicants: GFactoinAppyMember[] = [];

  protected override onCreate(): void {
    GuildModel.ReqFactionAppyFor();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveAppyForList]: applicants => {
        this.applicants = applicants;
        this.list.update(this.applicants);
      },
      [EEvent.UpdateApplyList]: reply => {
        this.onAnswered(reply);
        this.list.update(this.applicants);
      },
    };
  }

  private onAnswered({ target, resp }: Reply<ProtoDef.CheckJoinFactionReq>): void {
    if (resp) this.applicants = this.applicants.filter(({ role }) => role.rid !== target);
  }
}
