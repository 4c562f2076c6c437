import { GuildModel } from '#app/model/GuildModel';
import { inKnownOrder, keepUpdated } from '#app/utils/openLists';
import type { NotificationName } from '#core/notifications';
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
    keepUpdated(this, () => GuildModel.ReqFactionAppyFor());
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveAppyForList, EEvent.UpdateApplyList];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name === EEvent.ReceiveAppyForList)
      this.applicants = inKnownOrder(this.applicants, body as GFactoinAppyMember[], ({ role }) => role.rid);
    else this.onAnswered(body as Reply<ProtoDef.CheckJoinFactionReq>);
    this.list.update(this.applicants);
  }

  private onAnswered({ target, resp }: Reply<ProtoDef.CheckJoinFactionReq>): void {
    if (resp) this.applicants = this.applicants.filter(({ role }) => role.rid !== target);
  }
}
