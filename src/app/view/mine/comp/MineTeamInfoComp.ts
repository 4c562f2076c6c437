import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MineTeamData } from '#app/data/MineTeamData';
import { RoleData } from '#app/data/RoleData';
import { MineModel } from '#app/model/MineModel';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { askToHandOver } from '../shared';

export interface MineTeamInfoComp extends Nodes<'mine/comp/MineTeamInfoComp'> {}

/** The role box rises by this much over the leader's buttons. */
const RAISED = -40;

/** A place in the team room: a member, or an invitation to fill it. */
export class MineTeamInfoComp extends AComponent {
  private rid = 0;

  protected override onCreate(): void {
    for (const node of [this.btn_invite, this.img_add]) node.on('click', this, openInvitations);
    this.btn_handOver.on('click', this, () => {
      const { rid } = this;
      askToHandOver(() => MineModel.ReqTeamSetLeader(rid));
    });
    this.btn_kick.on('click', this, () => {
      const { rid } = this;
      askToConfirm('是否踢出队伍?', () => MineModel.ReqKickOutTeam(rid));
    });
  }

  setTeamInfo(member?: MTMemberInfo): void {
    const isViewerLeader = MineTeamData.getIsLeader();
    const isLeader = member !== undefined && MineTeamData.cheackIsLeader(member.rid);
    this.rid = member?.rid ?? 0;
    subjects.set(this, this.rid);
    this.box_role.visible = member !== undefined;
    this.box_invite.visible = !member && isViewerLeader;
    this.lbl_tips.visible = !member && !isViewerLeader;
    this.box_controls.visible = member !== undefined && isViewerLeader && !isLeader;
    if (!member) return;
    const { rid, head, level, nick, serverId, power, isReady } = member;
    this.box_role.centerY = this.box_controls.visible ? RAISED : 0;
    this.com_head.setHead(head, level, nick, rid);
    this.img_leader.visible = isLeader;
    this.img_ready.visible = isReady;
    this.lbl_server.text = `S.${serverId}`;
    this.lbl_power.text = `战力: ${power}`;
    this.lbl_name.text = nick;
    this.lbl_name.color = RoleData.checkIsMy(rid) ? '#008409' : '#362d22';
  }
}

function openInvitations(): void {
  R.notifyView(EEvent.Mine_TeamInviteViewOpen);
}
