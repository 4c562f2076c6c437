import { showHead } from '#app/components/extend/playerRow';
import { GuildModel } from '#app/model/GuildModel';
import { numberFormat } from '#app/utils/numbers';
import { ItemBox } from '#core/component/ItemBox';
import { GuildAnswer } from '#enums/guild';
import type { GFactoinAppyMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildApplyItem extends Nodes<'guild/hall/GuildApplyItem'> {}

/** An applicant, with the two answers. */
export class GuildApplyItem extends ItemBox<GFactoinAppyMember> {
  protected override onCreate(): void {
    const answer = (type: GuildAnswer) => GuildModel.ReqCheckJoinFaction(this.item.role.rid, type);
    this.btn_refuse.on('click', this, () => answer(GuildAnswer.Refuse));
    this.btn_accept.on('click', this, () => answer(GuildAnswer.Accept));
  }

  protected override dataChanged(): void {
    const { role, power } = this.item;
    showHead(this.com_head, role);
    this.lbl_name.text = role.name;
    this.lbl_power.text = numberFormat(power);
  }
}
