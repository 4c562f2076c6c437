import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { FMemberRank } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { showMember } from '../comp/ranks';

export interface GuildTaskRankItem extends Nodes<'guild/task/GuildTaskRankItem'> {}

export class GuildTaskRankItem extends ItemBox<FMemberRank> {
  protected override dataChanged(): void {
    const { hurt, power } = this.item;
    showMember(this, this.item);
    this.lbl_power.text = `战力 ${AUtils.numberFormat(power)}`;
    this.lbl_hurt.text = AUtils.numberFormat(hurt);
  }
}
