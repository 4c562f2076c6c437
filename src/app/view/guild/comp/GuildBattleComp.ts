import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { GFactionBase } from '#formats/messages/guild';
import type { FBattleRank } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';

export interface GuildBattleComp extends Nodes<'guild/comp/GuildBattleComp'> {}

const TEXT_RANK = 5000126;

export const warNameOf = ({ serverId, factionName }: GFactionBase): string => `[S${serverId}]${factionName}`;

/** One guild of a match. It hides without one. */
export class GuildBattleComp extends AComponent {
  setTeamInfo(team?: FBattleRank): void {
    this.visible = team !== undefined;
    if (!team) return;
    this.com_flag.setFlog(team.faction.flagId);
    this.lbl_rank.text = L.getLanFM(TEXT_RANK, team.rank);
    this.lbl_name.text = warNameOf(team.faction);
    this.lbl_point.text = AUtils.numberFormat(team.point);
    this.lbl_power.text = AUtils.numberFormat(team.power);
  }
}
