import { GuildWarData } from '#app/data/guild/GuildWarData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { GuildLevel } from '#enums/guild';
import type { FBattleRank } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';
import { showStanding } from './GuildKingRankItem';

export interface GuildMatchRankItem extends Nodes<'guild/battle/GuildMatchRankItem'> {}

export interface GroupRow {
  standing: FBattleRank;
  league: number;
}

/** A guild in its group, with the mark of where its place leads. */
export class GuildMatchRankItem extends ItemBox<GroupRow> {
  protected override dataChanged(): void {
    const { standing, league } = this.item;
    const rise = GuildWarData.getMatchRiseFlog(league, standing.rank);
    showStanding(this, standing);
    this.img_rise.visible = league !== GuildLevel.King && rise > 0;
    if (this.img_rise.visible) this.img_rise.src = PathMgr.getRes(`guild/battle/battle_uplvflog${rise}.png`);
  }
}
