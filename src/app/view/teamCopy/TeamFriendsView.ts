import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { FriendInfo } from '#formats/messages/teamCopy';
import type { Nodes } from '#generated/nodes';

export interface TeamFriendsView extends Nodes<'teamCopy/TeamFriendsView'> {}

const TICK_MS = 1000;

/** The page that invites friends into the team. */
export class TeamFriendsView extends AView {
  protected override onCreate(): void {
    timers.loop(TICK_MS, this, () => this.list.redraw());
    TeamCopyModel.getPlayerList();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.team_playerList];
  }

  override handleMessage(_name: string, { friends }: { friends: FriendInfo[] }): void {
    this.list.array = [...friends];
  }
}
