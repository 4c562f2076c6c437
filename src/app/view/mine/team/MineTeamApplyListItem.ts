import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { ItemBox } from '#core/component/ItemBox';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { openMember } from '../shared';

export interface MineTeamApplyListItem extends Nodes<'mine/team/MineTeamApplyListItem'> {}

export class MineTeamApplyListItem extends ItemBox<MTMemberInfo> {
  protected override onCreate(): void {
    this.com_head.on('click', this, () => openMember(this.itemData));
    this.btn_accept.on('click', this, this.answer, [true]);
    this.btn_refuse.on('click', this, this.answer, [false]);
  }

  protected override dataChanged(): void {
    const { head, level, nick, power } = this.item;
    this.com_head.setHead(head, level);
    this.lbl_name.text = nick;
    this.lbl_power.text = power;
  }

  private answer(isJoin: boolean): void {
    if (isJoin && MineTeamData.memberList.length >= MineConfig.T_TeamMemberCount) MsgTips.tipsError('队伍已满人');
    else MineModel.MTApplyTeamDisposeReq_1259017(this.item.rid, isJoin);
  }
}
