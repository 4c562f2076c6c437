import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface TeamFriendsView extends Nodes<'teamCopy/TeamFriendsView'> {}

const TICK_MS = 1000;

/** The page that invites friends into the team. */
export class TeamFriendsView extends AView {
  protected override onCreate(): void {
    timers.loop(TICK_MS, this, () => this.list.redraw());
    TeamCopyModel.getPlayerList();
  }

  protected override reactions(): Reactions {
    return { [EEvent.team_playerList]: ({ friends }) => (this.list.array = [...friends]) };
  }
}
