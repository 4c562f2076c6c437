import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { inKnownOrder } from '#app/utils/openLists';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { type Application, idOf } from './JJCTeamApplyListItem';

export interface JJCTeamApply extends Nodes<'jjc/team/JJCTeamApply'> {}

const APPLICANTS = { title: 5000066, empty: 1093008 };
const INVITATIONS = { title: 1093009, empty: 1093010 };

/** A captain's applicants, or the invitations of a player without a team. */
export class JJCTeamApply extends AView<{ isLeader: boolean }> {
  private entries: Application[] = [];

  private get isLeader(): boolean {
    return this.data.isLeader;
  }

  protected override onCreate(): void {
    const { title, empty } = this.isLeader ? APPLICANTS : INVITATIONS;
    this.popUp.title = L.getLan(title);
    this.list.emptyText = empty;
    this.closeWhenDone(ProtoDef.onAgreeArenaTeamInviteReq_1171025);
    this.requestList();
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.jjc_team_hide_apply);
  }

  protected override reactions(): Reactions {
    return {
      [this.isLeader ? EEvent.jjc_1171027 : EEvent.jjc_1171022]: () => this.requestList(),
      [EEvent.jjc_1171011]: ({ members = [] }) => this.merge(members.map(member => ({ isLeader: true, member }))),
      [EEvent.jjc_1171023]: ({ teams = [] }) => this.merge(teams.map(team => ({ isLeader: false, team }))),
      [EEvent.jjc_1171012]: ({ applyId }) => applyId && this.drop(applyId),
      [EEvent.jjc_1171013]: ({ refuseId }) => this.drop(refuseId),
      [EEvent.jjc_1171024]: ({ teamId }) => this.drop(teamId),
      [EEvent.jjc_1171026]: () => ViewMgr.history(this),
    };
  }

  private requestList(): void {
    if (this.isLeader) JJCTeamModel.ArenaTeamApplyListReq_1171011();
    else JJCTeamModel.ArenaTeamInviteListReq_1171023();
  }

  /** New ones come last: a row must not move under the player's finger. */
  private merge(received: Application[]): void {
    this.entries = inKnownOrder(this.entries, received, idOf);
    this.list.update(this.entries);
  }

  private drop(id: number): void {
    this.entries = this.entries.filter(entry => idOf(entry) !== id);
    if (this.entries.length) this.list.update(this.entries);
    else ViewMgr.history(this);
  }
}
