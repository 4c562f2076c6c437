import { ItemBox } from '#core/component/ItemBox';
import type { GArenaTeamRank } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { showTeam } from './showTeam';

export interface JJCTeamCOListItem extends Nodes<'jjc/team/JJCTeamCOListItem'> {}

/** A team that can be challenged. */
export class JJCTeamCOListItem extends ItemBox<GArenaTeamRank> {
  protected override dataChanged(): void {
    showTeam(this, this.item);
  }
}
