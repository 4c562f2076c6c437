import { RoleData } from '#app/data/RoleData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { ArenaKing4Proto } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossKingRankMoreView extends Nodes<'jjc/cross/JJCCrossKingRankMore'> {}

const TEXT_RANK = 1091022;
const TEXT_UNRANKED = 1091061;

/** The kings of one season as a list. */
export class JJCCrossKingRankMoreView extends AView<ArenaKing4Proto[]> {
  protected override onCreate(): void {
    const kings = this.data;
    const own = kings.find(({ rid }) => RoleData.checkIsMy(rid));
    this.list.array = kings;
    this.lbl_myRank.text = own ? L.getLanFM(TEXT_RANK, own.rank) : L.getLan(TEXT_UNRANKED);
  }
}
