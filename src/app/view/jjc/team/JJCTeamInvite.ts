import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { InviteKind } from '#enums/teamArena';
import type { Nodes } from '#generated/nodes';
import type { Invitee } from './JJCTeamInviteListItem';

export interface JJCTeamInvite extends Nodes<'jjc/team/JJCTeamInvite'> {}

/** By `InviteKind`. */
const TAB_TITLES = [1820021, 1830005];

/** The friends and guild members whom a captain can invite. */
export class JJCTeamInvite extends AView {
  private readonly lists = new Map<InviteKind, Invitee[]>();

  protected override onCreate(): void {
    this.list_tab.array = TAB_TITLES.map(title => ({ text: L.getLan(title) }));
    this.list_tab.selectHandler = kind => this.onTab(kind);
    this.list_tab.selectQuietly(InviteKind.Friends);
    this.onTab(InviteKind.Friends);
  }

  private onTab(kind: InviteKind): void {
    const entries = this.lists.get(kind);
    this.list.visible = entries !== undefined;
    if (entries) this.list.array = entries;
    else JJCTeamModel.InviteFriendListReq_1171008(kind);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171008]: ({ type, members }) =>
        this.store(
          type,
          members.map(member => ({ type, member })),
        ),
      [EEvent.jjc_1171009]: ({ type, friendId }) => {
        const left = this.lists.get(type)?.filter(({ member }) => member.rid !== friendId);
        // None yet: the invitation went out from a window that was closed meanwhile.
        if (left) this.store(type, left);
      },
    };
  }

  private store(kind: InviteKind, entries: Invitee[]): void {
    this.lists.set(kind, entries);
    if (kind !== this.list_tab.selectedIndex) return;
    this.list.visible = true;
    this.list.update(entries);
  }
}
