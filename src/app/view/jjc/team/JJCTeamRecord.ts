import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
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

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171019]: ({ teams }) => this.visible && this.list.update([...teams].sort((a, b) => b.time - a.time)),
      [EEvent.jjc_1171026]: () => this.visible && this.close(),
    };
  }
}
