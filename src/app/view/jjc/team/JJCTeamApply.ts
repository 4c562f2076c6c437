import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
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
  /** The next list answers a push. */
  private isPushed = false;

  private get isLeader(): boolean {
    return this.data.isLeader;
  }

  protected override onCreate(): void {
    const { title, empty } = this.isLeader ? APPLICANTS : INVITATIONS;
    this.popUp.title = L.getLan(title);
    this.list.emptyText = empty;
    this.closeWhenOwnDone(ProtoDef.onAgreeArenaTeamInviteReq_1171025);
    this.requestList();
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.jjc_team_hide_apply);
  }

  protected override reactions(): Reactions {
    return {
      [this.isLeader ? EEvent.jjc_1171027 : EEvent.jjc_1171022]: () => {
        this.isPushed = true;
        this.requestList();
      },
      [EEvent.jjc_1171011]: ({ members = [] }) => this.merge(members.map(member => ({ isLeader: true, member }))),
      [EEvent.jjc_1171023]: ({ teams = [] }) => this.merge(teams.map(team => ({ isLeader: false, team }))),
      [EEvent.jjc_1171012]: ({ applyId }) => applyId && this.drop(applyId),
      [EEvent.jjc_1171013]: ({ refuseId }) => this.drop(refuseId),
      [EEvent.jjc_1171024]: ({ teamId }) => this.drop(teamId),
      [EEvent.jjc_1171026]: () => this.close(),
    };
  }

  private requestList(): void {
    if (this.isLeader) JJCTeamModel.ArenaTeamApplyListReq_1171011();
    else JJCTeamModel.ArenaTeamInviteListReq_1171023();
  }

  /** What a push has brought goes to the top, the newest first. */
  private merge(received: Application[]): void {
    const known = this.entries.map(idOf);
    const added = received.filter(entry => !known.includes(idOf(entry)));
    this.entries = this.isPushed ? [...added.reverse(), ...this.entries] : received;
    this.list.update(this.entries);
    if (this.isPushed) this.list.scrollTo(0);
    this.isPushed = false;
  }

  private drop(id: number): void {
    // The answer is to a window that was closed meanwhile, and this one has no list yet.
    if (!this.entries.length) return;
    this.entries = this.entries.filter(entry => idOf(entry) !== id);
    if (this.entries.length) this.list.update(this.entries);
    else this.close();
  }
}
