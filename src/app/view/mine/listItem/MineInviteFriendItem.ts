import { MsgTips } from '#app/components/pop/MsgTips';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ButtonState } from '#enums/ComEnums';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { openMember } from '../shared';

export interface MineInviteFriendItem extends Nodes<'mine/listItem/MineInviteFriendItem'> {}

const TEXT_INVITE = 1140042;
const TEXT_IS_MEMBER = 1151010;

export class MineInviteFriendItem extends ItemBox<MTMemberInfo> {
  /** Of the candidate's cool-down; below 0 without one. */
  private get secondsLeft(): number {
    return MineTeamData.getInviteCool(this.item.rid) - TimeUtils.getServerTime();
  }

  protected override onCreate(): void {
    this.com_head.on('click', this, () => openMember(this.itemData));
    this.btn_invite.on('click', this, this.onInvite);
  }

  protected override dataChanged(): void {
    const { head, level, nick, power, msgMineDefenseRanks: defence } = this.item;
    const { secondsLeft } = this;
    this.com_head.setHead(head, level);
    this.lbl_name.text = nick;
    this.lbl_power.text = defence ? `战力：${power}` : TextUtils.setColorString('未设置阵容', '#e01b06');
    this.btn_invite.text = secondsLeft < 0 ? L.getLan(TEXT_INVITE) : TimeUtils.format(secondsLeft);
    this.btn_invite.currentState = secondsLeft < 0 ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private onInvite(): void {
    const { rid } = this.item;
    const team = MineTeamData.getTeamInfo();
    if (MineTeamData.checkInTeamByRid(rid)) MsgTips.tipsError2Tag(TEXT_IS_MEMBER);
    else if (team && this.secondsLeft <= 0) {
      MineModel.ReqInviteFriendJoin(rid, team.teamId);
      MineTeamData.setInviteCool(rid);
      this.dataChanged();
    }
  }
}
