import { RoleData } from '#app/data/RoleData';
import { ItemBox } from '#core/component/ItemBox';
import type { FTreasureRank } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { showMember } from '../comp/ranks';
import { Ink } from '../rows';

export interface GuildExploreRankItem extends Nodes<'guild/explore/GuildExploreRankItem'> {}

export class GuildExploreRankItem extends ItemBox<FTreasureRank> {
  protected override dataChanged(): void {
    const { role, point } = this.item;
    showMember(this, this.item);
    this.lbl_name.color = role.rid === RoleData.rid ? Ink.Green : '#614725';
    this.lbl_point.text = point;
  }
}
