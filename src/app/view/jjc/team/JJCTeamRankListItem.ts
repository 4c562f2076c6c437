import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeamRank } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { headsOf, showTeam } from './showTeam';

export interface JJCTeamRankListItem extends Nodes<'jjc/team/JJCTeamRankListItem'> {}

/** A team in the ranking. A tap on a head shows the team. */
export class JJCTeamRankListItem extends ItemBox<GArenaTeamRank> {
  protected override onCreate(): void {
    const open = () => R.notifyView(EEvent.jjc_team_tInfo, { type: TeamInfoKind.Look, teamRank: this.item });
    for (const head of headsOf(this.box_heads)) head.on('click', this, open);
  }

  protected override dataChanged(): void {
    this.badge.rank = this.item.rank;
    showTeam(this, this.item);
  }
}
