import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import type { ArenaKing4Proto } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { showAthlete } from './showAthlete';

export interface JJCCrossKingRankMoreListItemView extends Nodes<'jjc/cross/JJCCrossKingRankMoreListItem'> {}

export class JJCCrossKingRankMoreListItemView extends ItemBox<ArenaKing4Proto> {
  protected override dataChanged(): void {
    const king = this.item;
    showAthlete(this, king);
    showMedalTint(this.img_tint, king.rank);
    this.badge.rank = king.rank;
  }
}
