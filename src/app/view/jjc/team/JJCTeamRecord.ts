import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamRecord extends Nodes<'jjc/team/JJCTeamRecord'> {}

/** The team's recent series, the newest first. */
export class JJCTeamRecord extends AView {
  protected override onCreate(): void {
    JJCTeamModel.ArenaTeamReportReq_1171019();
  }

  /** A revenge may have added a record. */
  override onRefresh(): void {
    if (JJCTeamData.checkSignUp()) JJCTeamModel.ArenaTeamReportReq_1171019();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_1171019, EEvent.jjc_1171026];
  }

  override handleMessage(name: string, { teams }: Reply<ProtoDef.onArenaTeamReportReq_1171019>): void {
    if (!this.visible) return;
    if (name === EEvent.jjc_1171026) ViewMgr.history(this);
    else this.list.update([...teams].sort((a, b) => b.time - a.time));
  }
}
