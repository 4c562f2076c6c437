import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AComponent } from '#core/component/AComponent';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { askToHandOver } from '../../shared';

export interface MineTeamCfgComp extends Nodes<'mine/comp/team/MineTeamCfgComp'> {}

const SHIFT_ABOVE_BUTTONS = -38;

export class MineTeamCfgComp extends AComponent {
  private rid = 0;

  protected override onCreate(): void {
    this.btn_handOver.on('click', this, () => askToHandOver(() => MineModel.ReqMineTeamCfgSetLeader(this.rid)));
  }

  setTeamInfo(member?: MTMemberInfo): void {
    this.visible = member !== undefined;
    if (!member) return;
    const isLeader = MineTeamData.cheackIsLeader(member.rid);
    this.rid = member.rid;
    this.btn_handOver.visible = MineTeamData.getIsLeader() && !isLeader;
    this.box_role.centerY = this.btn_handOver.visible ? SHIFT_ABOVE_BUTTONS : 0;
    this.img_leader.visible = isLeader;
    this.com_head.setHead(member.head, member.level);
    this.lbl_level.text = `Lv:${member.level}`;
    this.lbl_name.text = member.nick;
  }
}
