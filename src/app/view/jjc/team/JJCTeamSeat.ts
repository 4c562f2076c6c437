import { JJCTeamData } from '#app/data/JJCTeamData';
import { RoleData } from '#app/data/RoleData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { openMember, showMember } from './showTeam';

export interface JJCTeamSeat extends Nodes<'jjc/team/JJCTeamSeat'> {}

/** One of the three places of the player's team, with the captain's controls for it. */
export class JJCTeamSeat extends AComponent {
  private member?: GArenaTeamMember;

  protected override onCreate(): void {
    this.head.on('click', this, () => RoleData.checkIsMy(this.head.rid) || openMember(this.member));
    this.img_add.on('click', this, () => JJCTeamData.checkIsLeader() && R.notifyView(EEvent.jjc_team_invite));
    this.btn_kick.on('click', this, () => JJCTeamModel.KickOutTeamMemberReq_1171010(this.member!.rid));
    this.btn_handOver.on('click', this, () => JJCTeamModel.TransferArenaTeamReq_1171015(this.member!.rid));
  }

  show(member: GArenaTeamMember | undefined, isCaptain: boolean): void {
    this.member = member;
    subjects.set(this, member?.rid);
    const { box_member, box_controls, img_add } = this;
    box_member.visible = member !== undefined;
    img_add.visible = !member;
    box_controls.visible = member !== undefined && !isCaptain && JJCTeamData.checkIsLeader();
    if (!member) return;
    showMember(this.head, member);
    this.lbl_name.text = member.nick;
    this.lbl_power.text = AUtils.numberFormat(member.power);
    const readyMark = member.ready ? 'ready' : 'waiting';
    this.img_mark.src = PathMgr.getRes(`teamArena/${isCaptain ? 'captain' : readyMark}.png`);
  }
}
