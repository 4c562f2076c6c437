import { setEnabled } from '#app/components/base/setEnabled';
import type { HeadComp } from '#app/components/extend/HeadComp';
import { MineModel } from '#app/model/MineModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { MineTeamInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { openMember } from '../shared';

export interface MIneTeamHallListItem extends Nodes<'mine/team/MineTeamHallListItem'> {}

export interface HallRow {
  team: MineTeamInfo;
  isApplied: boolean;
}

const TEXT_APPLY = 1820033;

export class MIneTeamHallListItem extends ItemBox<HallRow> {
  private get heads(): HeadComp[] {
    return [this.com_head_0, this.com_head_1];
  }

  protected override onCreate(): void {
    for (const [i, head] of this.heads.entries()) head.on('click', this, () => openMember(this.item.team.members[i]));
    this.btn_apply.on('click', this, () => MineModel.MTApplyTeamReq_1259016(this.item.team.teamId));
  }

  protected override dataChanged(): void {
    const { team, isApplied } = this.item;
    const { members } = team;
    for (const [i, head] of this.heads.entries()) {
      head.visible = i < members.length;
      if (head.visible) head.setHead(members[i].head, members[i].level);
    }
    this.com_empty_1.visible = members.length < 2;
    this.com_empty_2.visible = members.length < 3;
    this.lbl_name.text = team.teamName;
    this.lbl_power.text = AUtils.numberFormat(members.reduce((sum, { power }) => sum + power, 0));
    this.lbl_needPower.text = AUtils.numberFormat(team.power);
    this.btn_apply.text = isApplied ? '已申请' : L.getLan(TEXT_APPLY);
    setEnabled(this.btn_apply, !isApplied);
  }
}
