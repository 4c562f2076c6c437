import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { FMemberRank } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { showMember } from '../comp/ranks';

export interface GuildRiskFightItem extends Nodes<'guild/risk/GuildRiskFightItem'> {}

export class GuildRiskFightItem extends ItemBox<FMemberRank> {
  protected override dataChanged(): void {
    showMember(this, this.item);
    this.lbl_hurt.text = AUtils.numberFormat(this.item.hurt);
  }
}
