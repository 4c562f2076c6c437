import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeam, GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { openMember, showMember } from './showTeam';

export interface JJCTeamApplyListItem extends Nodes<'jjc/team/JJCTeamApplyListItem'> {}

/** An applicant to the captain's team, or a team that invites the player. */
export type Application = { isLeader: true; member: GArenaTeamMember } | { isLeader: false; team: GArenaTeam };

export const idOf = (entry: Application): number => (entry.isLeader ? entry.member.rid : entry.team.teamId);

export class JJCTeamApplyListItem extends ItemBox<Application> {
  protected override onCreate(): void {
    this.head.on('click', this, this.onHead);
    this.btn_accept.on('click', this, this.onAccept);
    this.btn_refuse.on('click', this, this.onRefuse);
  }

  protected override dataChanged(): void {
    const entry = this.item;
    const power = entry.isLeader ? entry.member.power : JJCTeamData.computeTeamPower(entry.team);
    showMember(this.head, entry.isLeader ? entry.member : entry.team.members[0]);
    this.lbl_name.text = (entry.isLeader ? entry.member : entry.team).nick;
    this.lbl_power.text = AUtils.numberFormat(power);
  }

  private onHead(): void {
    const entry = this.item;
    if (entry.isLeader) openMember(entry.member);
    else R.notifyView(EEvent.jjc_team_tInfo, { type: TeamInfoKind.Inviter, teamRank: { team: entry.team } });
  }

  private onAccept(): void {
    const entry = this.item;
    if (entry.isLeader) JJCTeamModel.ArenaTeamAgreeApplyReq_1171012(idOf(entry));
    else JJCTeamModel.AgreeArenaTeamInviteReq_1171025(idOf(entry));
  }

  private onRefuse(): void {
    const entry = this.item;
    if (entry.isLeader) JJCTeamModel.ArenaTeamRefuseApplyReq_1171013(idOf(entry));
    else JJCTeamModel.RefuseArenaTeamInviteReq_1171024(idOf(entry));
  }
}
