import { MineConfig } from '#app/data/MineConfig';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import type { Nodes } from '#generated/nodes';
import { editOffer } from '../../shared';

export interface MineInviteDiaComp extends Nodes<'mine/comp/team/MineInviteDiaComp'> {}

export interface MineInvitation {
  /** The inviter. */
  rid: number;
  nick: string;
  teamId: number;
}

const TEXT_INVITES = 1150085;

/** One invitation. It goes when it is answered, or after some seconds. */
export class MineInviteDiaComp extends AComponent {
  show(invitation: MineInvitation): void {
    const expiry = TimeUtils.getServerTime() + MineConfig.T_InvitePopRemoveCD;
    this.lbl_text.text = invitation.nick + L.getLan(TEXT_INVITES);
    this.btn_refuse.on('click', this, () => this.destroy());
    this.btn_agree.on('click', this, () => {
      accept(invitation);
      this.destroy();
    });
    timers.loop(1000, this, () => {
      if (TimeUtils.getServerTime() > expiry) this.destroy();
    });
  }
}

/** A player without a line-up saves one first; the controller then joins. */
function accept({ rid, teamId }: MineInvitation): void {
  if (MineTeamData.IData_1259006?.isSave === false) {
    MineTeamData.isInviteJoin = true;
    MineTeamData.invitedTeamId = teamId;
    editOffer();
  } else if (!MineTeamData.checkInTeamByRid(rid)) MineModel.ReqJoinTeam(teamId);
}
