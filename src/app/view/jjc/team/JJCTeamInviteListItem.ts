import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { InviteKind } from '#enums/teamArena';
import type { GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { openMember, showMember } from './showTeam';

export interface JJCTeamInviteListItem extends Nodes<'jjc/team/JJCTeamInviteListItem'> {}

export interface Invitee {
  type: InviteKind;
  member: GArenaTeamMember;
}

export class JJCTeamInviteListItem extends ItemBox<Invitee> {
  protected override onCreate(): void {
    this.head.on('click', this, () => openMember(this.item.member));
    this.btn_invite.on('click', this, this.onInvite);
  }

  protected override dataChanged(): void {
    const { member } = this.item;
    showMember(this.head, member);
    this.lbl_name.text = member.nick;
    this.lbl_power.text = AUtils.numberFormat(member.power);
  }

  private onInvite(): void {
    const { member, type } = this.item;
    JJCTeamModel.InviteJoinTeamReq_1171009(member.rid, type);
  }
}
