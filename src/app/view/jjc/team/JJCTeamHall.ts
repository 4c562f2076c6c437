import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GArenaTeam } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamHall extends Nodes<'jjc/team/JJCTeamHall'> {}

/** The teams that look for members. */
export class JJCTeamHall extends AView {
  private teams: GArenaTeam[] = [];
  /** The team to which the search has applied. */
  private searchedId = 0;

  protected override onCreate(): void {
    this.btn_search.on('click', this, this.onSearch);
    this.btn_create.on('click', this, () => R.notifyView(EEvent.jjc_team_create));
    this.btn_invitations.on('click', this, () => R.notifyView(EEvent.jjc_team_apply, { isLeader: false }));
    this.btn_refresh.on('click', this, () => JJCTeamModel.ArenaTeamListReq_1171003());
    this.showRedPoint(JJCTeamData.haveInvite);
    JJCTeamModel.ArenaTeamListReq_1171003();
  }

  /** The news of a team may have been lost with the connection. */
  override onRefresh(): void {
    if (JJCTeamData.checkHaveTeam()) this.close();
  }

  protected override doDestroy(): void {
    JJCTeamData.haveInvite = false;
    R.notifyView(EEvent.jjc_team_hide_hall);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171003]: ({ teams = [] }) => this.showTeams(teams),
      [EEvent.jjc_1171014]: ({ teamId }) => this.onApplied(teamId),
      [EEvent.jjc_1171004]: () => this.close(),
      [EEvent.jjc_1171026]: () => this.close(),
      [EEvent.jjc_1171022]: () => this.showRedPoint(true),
      [EEvent.jjc_team_hide_apply]: () => this.showRedPoint(false),
    };
  }

  private showRedPoint(isShown: boolean): void {
    this.btn_invitations.img_redpoint.visible = isShown;
  }

  private showTeams(teams: GArenaTeam[]): void {
    this.teams = teams;
    this.list.update(teams);
  }

  private onSearch(): void {
    const { text } = this.input_search;
    const team = this.teams.find(({ nick, teamId }) => nick === text || teamId === Number(text));
    if (!text || !team) {
      MsgTips.tipsError(text ? '队伍不存在' : 'id不能为空');
      return;
    }
    this.searchedId = team.teamId;
    JJCTeamModel.ArenaTeamApplyReq_1171014(team.teamId);
  }

  private onApplied(teamId: number): void {
    this.showTeams(this.teams.filter(team => team.teamId !== teamId));
    if (teamId === this.searchedId) this.input_search.text = '';
  }
}
