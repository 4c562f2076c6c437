import { GuildData } from '#app/data/GuildData';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { FBattleRank } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';
import { warNameOf } from '../comp/GuildBattleComp';
import { showRank } from '../comp/ranks';

export interface GuildKingRankItem extends Nodes<'guild/battle/GuildKingRankItem'> {}

export class GuildKingRankItem extends ItemBox<FBattleRank> {
  protected override dataChanged(): void {
    showStanding(this, this.item);
  }
}

/** Draws a guild into a ranking's cell. The own guild is recognised by its id: names can repeat between servers. */
export function showStanding(cell: Nodes<'guild/battle/GuildKingRankItem'>, standing: FBattleRank): void {
  const { faction, rank, power, point } = standing;
  showRank(cell, rank);
  cell.com_flag.setFlogIcon(faction.flagId);
  cell.lbl_name.text = warNameOf(faction);
  cell.lbl_name.color = GuildData.checkIsMyGuild(faction.id) ? '#ec2c18' : '#614725';
  cell.lbl_power.text = `战力 ${AUtils.numberFormat(power)}`;
  cell.lbl_point.text = point;
}
