import { showHead } from '#app/components/extend/playerRow';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ButtonState } from '#enums/ComEnums';
import type { FriendInfo } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamFriendItem extends Nodes<'teamCopy/TeamFriendItem'> {}

const TEXT_INVITE = 1140042;

export class TeamFriendItem extends ItemBox<FriendInfo> {
  /** Of the friend's cool-down; below 0 without one. */
  private get secondsLeft(): number {
    return (TeamCopyData.inviteCool[this.item.friendRid] ?? 0) - TimeUtils.getServerTime();
  }

  protected override onCreate(): void {
    this.btn_invite.on('click', this, this.onInvite);
  }

  protected override dataChanged(): void {
    const { friendRid: rid, nick: name, head, level, headFrame, power } = this.item;
    const { secondsLeft } = this;
    showHead(this.com_head, { rid, name, head, level, headFrame });
    this.lbl_name.text = name;
    this.lbl_power.text = AUtils.numberFormat(power);
    this.btn_invite.text = secondsLeft < 0 ? L.getLan(TEXT_INVITE) : TimeUtils.format(secondsLeft);
    this.btn_invite.currentState = secondsLeft < 0 ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private onInvite(): void {
    const { friendRid } = this.item;
    if (!TeamCopyData.isInTeam || this.secondsLeft > 0) return;
    TeamCopyModel.inviteJoin(friendRid);
    TeamCopyData.setInviteCool(friendRid);
    this.dataChanged();
  }
}
