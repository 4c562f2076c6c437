import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { GArenaTeam } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { headsOf, openMember, showHeads } from './showTeam';

export interface JJCTeamHallListItem extends Nodes<'jjc/team/JJCTeamHallListItem'> {}

/** A team with room for an applicant. */
export class JJCTeamHallListItem extends ItemBox<GArenaTeam> {
  protected override onCreate(): void {
    this.btn_apply.on('click', this, () => JJCTeamModel.ArenaTeamApplyReq_1171014(this.item.teamId));
    for (const [i, head] of headsOf(this.box_heads).entries())
      head.on('click', this, () => openMember(this.item.members[i]));
  }

  protected override dataChanged(): void {
    const team = this.item;
    showHeads(this.box_heads, team);
    this.img_free_1.visible = !team.members[1];
    this.img_free_2.visible = !team.members[2];
    this.lbl_name.text = team.nick;
    this.lbl_needPower.text = AUtils.numberFormat(team.needPower);
    this.lbl_power.text = AUtils.numberFormat(JJCTeamData.computeTeamPower(team));
  }
}
